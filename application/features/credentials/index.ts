import './texts';

export { ChangePasswordNavigator } from './change-password/ChangePasswordNavigator';
export { ChangePasswordScreens } from './change-password/ChangePasswordScreens';
export { FirstAccessNavigator } from './first-access/FirstAccessNavigator';
export { ForgotPasswordNavigator } from './forgot-password/ForgotPasswordNavigator';
export { CodeInput, VerificationCodeStates } from './kit/CodeInput';
export { BaseRecoverPasswordNavigator } from './recover-password/BaseRecoverPasswordNavigator';
export { CustomForgotPasswordNavigator } from './recover-password/CustomForgotPasswordNavigator';
export { RecoverPasswordNavigator } from './recover-password/RecoverPasswordNavigator';
export { ChangePasswordService } from './services/ChangePasswordService';
export { useMyProfile } from './services/useMyProfile';
export { RegisterNavigator } from './sign-up/RegisterNavigator';
