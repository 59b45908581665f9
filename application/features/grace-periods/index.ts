import './texts';

export { AwaitPeriodScreen, type AwaitPeriodParams } from './AwaitPeriodScreen';
