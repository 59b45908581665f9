import { RegisterEvent } from '@/core/reporting';

export const ReimbursementMenuTaggingEnum = {
  ACCESS_SOLICITATION_REIMBURSEMENT: 'click_solicitar_reembolso',
  ACESS_CONSULT_REIMBURSEMENT: 'click_consultar_reembolso',
  ACESS_PREVIEW_CONSULT_REIMBURSEMENT: 'consultar_previa_reembolso',
  ACESS_SEND_COMPLEMENTARY_DOCUMENTS_REIMBURSEMENT: 'documentos_complementares_reembolso',
} as const;

export const RequestReimbursementTaggingEnum = {
  CLICK_SEE_DOCUMENTS_LIST: 'click_lista_de_documentos',
  CLICK_SEE_ANS_STATEMENT: 'click_ver_comunicado_ans',
  CLICK_INFO_WHAT_COULD_BE_REFUNDED: 'click_info_reembolso',
  CLICK_ACCESS_REFUND_TABLE: 'click_tabela_reembolso',
  CLICK_CONTINUE_DIGITAL_REFUND_BTN: 'click_continuar',
  CLICK_GO_TO_PROFILE_INFO_DATA: 'click_ir_perfil_sol_reembolso',
  CLICK_SEE_MORE_SOLICITATION_INFO: 'click_ler_mais',
  CLICK_BUTTON_PROCEED_TO_SERVICE_SELECTION: 'click_continuar_solicitacao_reembolso',
  CLICK_SEARCH_PROVIDER: 'click_pesquisar_prestador',
  CLICK_SELECT_PROVIDER: 'click_selecionou_prestador',
  CLICK_ABANDON_REFUND_REQUEST_FLOW: 'click_x_sol_reembolso',
  CLICK_STEP_BACK: 'click_voltar_sol_reembolso',
  CLICK_BUTTON_PROCEED_TO_ATTACHMENTS: 'click_prosseguir_para_anexos',
  CLICK_ADD_FILES_ATTACHMENT: 'click_adicionar_arquivos_reembolso',
  CLICK_BUTTON_PROCEED_TO_REVIEW: 'click_revisao_reembolso',
  CLICK_CHANGE_PROVIDER_DATA: 'click_alterar_dados_prestador',
  CLICK_CHANGE_PATIENT_DATA: 'click_alterar_dados_paciente',
  CLICK_CHANGE_FISCAL_DOCUMENT_DATA: 'click_alterar_documento_fiscal',
  CLICK_CHANGE_ATTACHMENTS: 'click_alterar_anexos_reembolso',
  CLICK_BUTTON_FINISH_REQUEST: 'click_finalizar_sol_reembolso',
  CLICK_BUTTON_REGISTERED_ANOTHER_REQUEST_IN_THIS_PROTOCOL: 'click_cadastrar_outra_sol',
  CURRENT_STEP: 'etapa_solicitar_reembolso',
  CLICK_CLOSE_DISCARD_MODAL: 'click_fechar_reembolso',
  CLICK_CONFIRM_DISCARD_MODAL: 'click_confirmar_abandono_reembolso',
  CLICK_CANCEL_DISCARD_MODAL: 'click_voltar_abandono_reembolso',
  ERROR_ATTACHING_FILES: 'erro_adicione_arquivo',
  CLOSE_NEW_SOLICITATION_MODAL: 'click_fechar_tipo_atendimento',
  BACK_TO_REVIEW_SOLICITATION_MODAL: 'click_voltar_revisao_reembolso',
  PROCEED_TO_NEW_SOLICITATION_MODAL: 'click_prosseguir_solicitacao',
  ERROR_PROCEED_REQUEST: 'erro_prosseguir_com_solicitacao',
  ERROR_LOADING_PAGE: 'erro_carregar_pagina',
} as const;

/** The events for each service, by the name that the back end gives it. */
export const ServicesTaggingEnum: Record<string, string | undefined> = {
  CONSULTA: 'click_consulta_sol_reembolso',
  'EXAMES ESPECIAIS': 'click_exames_especiais_reembolso',
  'EXAMES SIMPLES': 'click_exame_simples_reembolso',
  INTERNACAO: 'click_internacao_reembolso',
  'PRONTO SOCORRO': 'click_pronto_socorro',
  TERAPIAS: 'click_terapias_reembolso',
};

type Event = keyof typeof RequestReimbursementTaggingEnum;

export const tell = (event: Event) => void RegisterEvent(RequestReimbursementTaggingEnum[event]);

/** Tells analytics about the dialog that opens before the member leaves a request. */
export const abandonModalCallbacks = {
  openCallback: () => tell('CLICK_ABANDON_REFUND_REQUEST_FLOW'),
  closeCallback: () => tell('CLICK_CANCEL_DISCARD_MODAL'),
  dismissCallback: () => tell('CLICK_CLOSE_DISCARD_MODAL'),
  confirmCallBack: () => tell('CLICK_CONFIRM_DISCARD_MODAL'),
};
