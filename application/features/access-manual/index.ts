export { AccessManualBanner } from './AccessManualBanner';
