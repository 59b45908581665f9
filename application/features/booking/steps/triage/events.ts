/** The analytics events of the questions and the chat before a booking. */
export const ScheduleScriptTaggingEnum = {
  QUESTION_ANSWER: 'perguntas_respostas_script',
  ENTERED_SCHEDULING_SCRIPT: 'entrou_script_agendamento',
  CLICK_CLOSE_SCRIPT: 'click_fechar_script',
  CLICK_GO_BACK_SCRIPT: 'click_voltar_script',
  SCHEDULING_SCRIPT: 'script_agendamento',
  CLICK_CONFIRM_DISCARD_SCRIPT: 'click_confirmar_descarte_script',
  CLICK_CLOSE_DISCARD_MODAL_SCRIPT: 'click_fechar_modal_descarte_script',
  CLICK_BACK_DISCARD_SCRIPT: 'click_voltar_descarte_script',
  SCRIPT_VISUALIZED_DISCARD_MODAL: 'script_visualizou_modal_descarte',
  CLICK_CANCEL_DISCARD_SCRIPT: 'click_cancelar_descarte_script',
  CLICK_CLOSE_MODAL_RETURN_SCRIPT: 'click_fechar_modal_retorno_script',
  SCRIPT_VISUALIZED_MODAL_RETURN: 'script_visualizou_modal_retorno',
  CLICK_CONFIRM_RETURN_SCRIPT: 'click_confirmar_retorno_script',
} as const;

export const ScheduleScriptTaggingVariables = {
  BENEFICIARY_CARD: 'beneficiary_card',
  SELECTED_SPECIALTY: 'especialidade_selecionada',
  DIALOGUE_SCRIPT: 'dialogo_script',
  SELECTED_OPTION: 'opcao_selecionada',
  NEXT_SELECTED_OPTION: 'proxima_opcao_selecionada',
} as const;
