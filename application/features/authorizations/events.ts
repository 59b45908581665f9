/** What the analytics count of the authorizations. */
export const SolicitationAuthorizationTaggingEnum = {
  CLICK_GO_BACK_HOME_AUTOSOL: 'as_click_home_autosol',
  CHANGE_PLAN: 'as_click_alterar_plano',
  HISTORY_TAB: 'as_click_aba_historico',
  IN_PROGRESS_TAB: 'as_click_aba_em_andamento',
  SEE_DETAILS: 'as_click_ver_detalhes',
  SEE_TRAIL: 'as_click_ver_detalhes_autosol',
  COPY_PASSWORD: 'as_click_copiar_senha',
  COPY_PROTOCOL: 'as_click_copiar_protocolo',
  SEE_MORE: 'as_click_ver_mais',
  OPEN_ATTACHMENT: 'as_click_abrir_anexo',
  DOWNLOAD: 'as_click_download',
  FILTER_ALL: 'as_click_filtro_todos',
  FILTER_RELEASED: 'as_click_filtro_liberado',
  FILTER_PENDING: 'as_click_filtro_pendente',
  FILTER_REJECTED: 'as_click_filtro_indeferido',
} as const;
