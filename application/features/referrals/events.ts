/** What the analytics count of the referrals. */
export const MyReferralsTaggingEnum = {
  CLICK_IN_PROGRESS_TAB: 'click_aba_andamento',
  CLICK_HISTORY_TAB: 'click_aba_historico',
  CLICK_BACK_REFERRALS: 'click_voltar_encaminhamentos',
  CLICK_SCHEDULE_MY_REFERRALS: 'click_agendar_meus_encaminhamentos',
  CLICK_GO_TO_HEALTH_AUTHORIZATION: 'click_ir_para_autorizacao_saude',
  CLICK_CALL_REFERRAL: 'click_ligar_encaminhamento',
} as const;
