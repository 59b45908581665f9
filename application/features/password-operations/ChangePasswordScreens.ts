export const ChangePasswordScreens = {
  /** Opened with `cdPessoa`, once a code was sent to that person. */
  VERIFICATION_CODE: 'VerificationCodeNavigator',
  RESEND_VERIFICATION_CODE: 'ResendVerificationCode',
  CHANGE_PASSWORD: 'ChangePassword',
  CHANGE_PASSWORD_SUCCESS: 'ChangePasswordSuccess',
} as const;
