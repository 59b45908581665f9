import { RegisterEvent } from '@/core/reporting';

export const SendCompDocsReimbursementTaggingEnum = {
  OPEN_SEND_DOC_COMP: 'envio_doc_comp_abertura_exibida',
  CHECK_READ_AND_AGREED_TERMS: 'envio_doc_comp_checkbox_termo_marcado',
  UNCHECK_READ_AND_AGREED_TERMS: 'envio_doc_comp_checkbox_termo_desmarcado',
  CLICK_CONTINUE_READ_AND_AGREED_TERMS: 'envio_doc_comp_botao_continuar_click',
  SHOW_BENEFICIARY_DATA_SCREEN: 'envio_doc_comp_dados_beneficiario_exibida',
  CLICK_GO_TO_PROFILE: 'envio_doc_comp_ir_para_meu_perfil_click',
  CLICK_CONTINUE_INFO_CONTACT: 'envio_doc_comp_dados_confirmados_click',
  SHOW_PROTOCOL_FORM_SCREEN: 'envio_doc_comp_protocolo_observacoes_exibida',
  PROTOCOL_NUMBER_FILLED: 'envio_doc_comp_numero_reembolso_preenchido',
  DESCRIPTION_FIELD_FILLED: 'envio_doc_comp_descricao_preenchida',
  VIEW_PROTOCOL_FOUNDED: 'envio_doc_comp_visualizar_protocolo_encontrado',
  MODAL_PROTOCOL_CANNOT_SEND_DOCS: 'envio_doc_comp_modal_protocolo_nao_pode_enviar_docs',
  CLICK_CLOSE_MODAL_CANNOT_SEND_DOCS: 'envio_doc_comp_botao_fechar_modal_nao_pode_enviar_docs_click',
  CLICK_BUTTON_BACK_TO_INITIAL: 'envio_doc_comp_botao_voltar_para_inicio_click',
  CLICK_BUTTON_BACK_TO_SEND_DOCS: 'envio_doc_comp_botao_voltar_para_envio_docs_click',
  CLICK_BUTTON_PROCEED_TO_ATTACHMENTS: 'envio_doc_comp_clique_continuar_para_anexos',
  VIEW_ADD_ATTACHMENTS: 'envio_doc_comp_visualizar_adicionar_anexos',
  VIEW_ERROR_FILE_ADD_ATLEAST_ONE_FILE: 'envio_doc_comp_visualizar_erro_anexar_pelo_menos_um_arquivo',
  CLICK_BUTTON_PROCEED_TO_REVIEW: 'envio_doc_comp_continuar_para_revisao_click',
  CLICK_FINISH_SEND_DOCS: 'envio_doc_comp_finalizar_envio_docs_click',
} as const;

export const tell = (event: keyof typeof SendCompDocsReimbursementTaggingEnum) =>
  void RegisterEvent(SendCompDocsReimbursementTaggingEnum[event]);
