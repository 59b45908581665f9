import '../texts';

export { AccessPermissionScreen } from '../company-access/AccessPermissionScreen';
export { ChangeDataVerificationOtpCode } from '../contacts/ChangeDataVerificationOtpCode';
export { MyProfileV2Navigator } from './MyProfileV2Navigator';
