/** Any value under this key says that the terms of use were accepted on this phone. */
export const TermsStorage = '@Storage:accept_terms';

/** The screens inside the route that leads to a new password. */
export const ForgotPasswordScreens = {
  CHECK_USER: 'ForgotPasswordCheckUser',
  VERIFICATION_CODE: 'ForgotPasswordVerificationCodeNavigator',
  SET_PASSWORD: 'ForgotPasswordSetPassword',
  NEED_HELP: 'ForgotPasswordNeedHelp',
} as const;

export const LoginTaggingEnum = {
  LOGIN_SUCCESS: 'login_success',
  ERROR_LOGIN: 'erro_login',
  CLICK_ACCESS_ACCOUNT: 'click_acessar_conta',
  CLICK_SIMULATE_YOUR_PLAN: 'click_simule_seu_plano',
} as const;

export const ResetPasswordTaggingEnum = {
  CLICK_FORGOT_PASSWORD: 'clique_esqueci_minha_senha',
  FILL_IDENTIFICATION_DATA: 'preencher_dados_identificacao_reset_senha',
  CLICK_RECOVER_PASSWORD: 'clique_recuperar_senha',
  SEND_VERIFICATION_TOKEN: 'envio_token_verificacao',
  CLICK_UNDERSTOOD_MODAL_TOKEN: 'clique_entendi_modal_codigo_enviado',
  FILL_VERIFICATION_TOKEN: 'preencher_token_verificacao',
  CLICK_VALIDATE_TOKEN: 'clique_validar_token_reset_senha',
  CLICK_RESEND_TOKEN: 'clique_reenviar_token_reset_senha',
  CLICK_NEED_HELP: 'clique_preciso_ajuda_reset_senha',
  FILL_NEW_PASSWORD: 'preencher_nova_senha_reset',
  CONFIRM_NEW_PASSWORD: 'clique_finalizar',
  RESET_PASSWORD_SUCCESS: 'reset_senha_concluido_com_sucesso',
} as const;
