import './texts';

export { ChangePasswordNavigator } from './change-password/ChangePasswordNavigator';
export { FirstAccessNavigator } from './first-access/FirstAccessNavigator';
export { ForgotPasswordNavigator } from './forgot-password/ForgotPasswordNavigator';
export { BaseRecoverPasswordNavigator } from './recover-password/BaseRecoverPasswordNavigator';
export { CustomForgotPasswordNavigator } from './recover-password/CustomForgotPasswordNavigator';
export { RecoverPasswordNavigator } from './recover-password/RecoverPasswordNavigator';
export { RegisterNavigator } from './sign-up/RegisterNavigator';
