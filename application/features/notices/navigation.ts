import './texts';

export { NoticesScreen } from './NoticesScreen';
