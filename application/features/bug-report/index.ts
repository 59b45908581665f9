import './texts';

export { ReportBugScreen } from './ReportBugScreen';
