import { RegisterEvent } from '@/core/reporting';

export const ConsultReimbursementTaggingEnum = {
  SEARCH_REIMBURSEMENT_CLICK: 'clique_pesquisar_reembolso',
  SEE_REIMBURSEMENT_SOLICITATION_CLICK: 'clique_ver_solicitacao_reembolso',
  CLICK_SEE_MORE_CHECK_REFUND: 'click_ver_mais_consultar_reembolso',
  CLICK_DOWNLOAD_CONSULT_REEMBOLSO: 'click_download_consultar_reembolso',
  CLOSE_SEE_MORE_CHECK_REFUND: 'fechar_ver_mais_consultar_reembolso',
  CLICK_CLOSE_REFUND_INQUIRY: 'click_fechar_consulta_reembolso',
  CLICK_BACK_REFUND_CONSULTATION: 'click_voltar_consulta_reembolso',
  CLOSE_DETAILS_REFUND_INQUIRY: 'fechar_detalhes_consulta_reembolso',
} as const;

export const PreviewConsultReimbursementTaggingEnum = {
  SEARCH_PREVIEW_REIMBURSEMENT_CLICK: 'click_pesquisar_previa_reembolso',
} as const;

export const tell = (event: keyof typeof ConsultReimbursementTaggingEnum) =>
  void RegisterEvent(ConsultReimbursementTaggingEnum[event]);
