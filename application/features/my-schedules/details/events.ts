/** Counted around a cancellation. */
export const cancelEvents = {
  CLICK_CANCEL_SCHEDULE: 'click_cancelar_consulta',
  SHOW_CANCEL_APPOINTMENT_MODAL: 'visualizou_modal_cancelar_consulta',
  CLICK_CONFIRM_CANCEL_APPOINTMENT: 'click_confirmar_cancelar_consulta',
  CLOSE_CANCEL_APPOINTMENT_MODAL: 'fechar_modal_cancelar_consulta',
} as const;
