export { AccessManualBanner } from './AccessManualBanner';
export { AccessManualService } from './AccessManualService';
