/** What members do in the list of bills, as the analytics service knows it. */
export const InvoiceHistoryTaggingEnum = {
  CLICK_SEE_PAID_INVOICES: 'click_ver_boletos_pagos',
  CLICK_JOIN_DIGITAL_INVOICE: 'click_faca_adesao',
  CLICK_COPY_PASTE_PAYMENT_CODE: 'click_copiar_codigo',
  CLICK_INVOICE_DETAILS: 'click_ver_detalhes_boleto',
  CLICK_GO_BACK: 'click_voltar_boletos',
  CLICK_KNOW_MORE_INDICATE: 'click_saiba_mais_indicar',
} as const;

export const InvoiceDetailsTaggingEnum = {
  CLICK_DOWNLOAD_PDF: 'click_baixar_pdf_boleto',
  CLICK_COPY_PASTE_CODE: 'click_copiar_codigo_detalhes_boleto',
  CLICK_START_CHAT_ONLINE: 'click_iniciar_chat_online',
  VIEW_INVOICE_WARNING_SCREEN: 'view_alerta_detalhes_cobranca',
} as const;

export const IncomeTaxTaggingEnum = {
  CLICK_DOWNLOAD_PDF: 'click_baixar_demostrativo_ir',
  CLICK_SELECT_YEAR: 'click_selecionar_ano_ir',
  CLICK_APPLY_FILTER: 'click_aplicar_filtro_ir',
  CLICK_CLEAR_FILTER: 'click_limpar_filtro_ir',
} as const;

/** What the member began with a bill while an older one is overdue. */
export const PendingActionEnum = {
  COPY: 'copy',
  DOWNLOAD: 'download',
  SHARE: 'share',
  DETAILS: 'details',
} as const;
export type PendingActionEnum = (typeof PendingActionEnum)[keyof typeof PendingActionEnum];
