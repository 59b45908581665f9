export const RegisterScreens = {
  REGISTER_USER: 'RegisterUser',
  REGISTER_CONTACT: 'RegisterContact',
  VERIFICATION_CODE: 'RegisterVerificationCode',
  SET_PASSWORD: 'RegisterSetPassword',
  SET_PASSWORD_SUCCESS: 'RegisterSetPasswordSuccess',
  RESEND_VERIFICATION_CODE: 'RegisterResendVerificationCode',
} as const;
