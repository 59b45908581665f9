import './texts';

export { QAMode } from './QAMode';
