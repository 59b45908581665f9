// Where members call, as they read it. All of them stand in until the operator supplies its own.

/** Free to call, day and night. */
export const CUSTOMER_SERVICE_PHONE = '0800 000 0000';

/** Day and night, for everything. */
export const CALL_CENTRE_PHONES = {
  CAPITALS: '0000 0001',
  OTHER_REGIONS: '0800 000 0001',
  VELMIRIA: '0800 000 0002',
  HEARING_IMPAIRED: '0800 000 0003',
} as const;

/** For appointments and exams. */
export const BOOKING_PHONES = {
  CAPITALS: '0000 0002',
  OTHER_REGIONS: '0800 000 0004',
  OTHER_PLANS: '0000 0003',
} as const;

/** What the booking screens offer when no time or place suits. */
export const CAPITAL_AND_METROPOLITAN_REGION_PHONE_NUMBER = BOOKING_PHONES.CAPITALS;
export const BRAND_NUMBER = BOOKING_PHONES.CAPITALS;
export const OTHER_LOCALITIES_PHONE_NUMBER = CALL_CENTRE_PHONES.OTHER_REGIONS;

/** Of the programme for newborns. */
export const ALBENIRA_ONLINE_CHAT = '0800 000 0006';
/** Its chat room, as the back end names it; without one its screens offer no chat. */
export const ALBENIRA_CHAT_ROOM = 'C_DODIROV_APP_CONSULTAS';

/** For bills that can no longer be paid by their code. */
export const FINANCIAL_CONTACTS = {
  /** From capitals and their regions. */
  BILLING_CENTER: '0000-0004',
  MY_FINANCIAL_SAC_24H: '0800-000-0005',
} as const;
