import '../texts';

export { ChangeDataVerificationOtpCode } from '../contacts/ChangeDataVerificationOtpCode';
export { MyProfileV2Navigator } from './MyProfileV2Navigator';
