export const presenceEvents = {
  CLICK_CONFIRM_SCHEDULE: 'click_confirmar_presenca',
  CONFIRM_PRESENTATION: 'confirmou_presenca_com_sucesso',
} as const;
