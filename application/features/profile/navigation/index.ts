import '../texts';

export { AccessPermissionScreen } from '../company-access/AccessPermissionScreen';
export { ChangeDataVerificationOtpCode } from '../contacts/ChangeDataVerificationOtpCode';
export { MyProfileV2Navigator } from './MyProfileV2Navigator';
export { AccountOptions } from '../older/AccountOptions';
export { InitialProfile } from '../older/InitialProfile';
