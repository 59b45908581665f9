export const RemindersConsultTypeEnum = {
  HEALTH: 'health',
  DENTAL: 'dental',
  EXAM: 'exam',
  REMOTE: 'remote',
} as const;
export type RemindersConsultTypeEnum = (typeof RemindersConsultTypeEnum)[keyof typeof RemindersConsultTypeEnum];

export const RemindersPlanType = {
  AWAIT_PERIOD: 'await-period',
  PRESCRIPTIONS: 'prescriptions',
  SUSPENDED_CONTRACT: 'suspended-contract',
  DIGITAL_BOLETO_SUBSCRIPTION: 'digital-boleto-subscription',
  ACCESS_PERMISSION_B2B: 'access-permission-b2b',
  CANCELLED_CONTRACT: 'cancelled-contratact',
  WITHOUT_RIGHT: 'without-right',
  WITHOUT_RIGHT_AND_CACELLED: 'without-right-and-cancelled',
  WITH_RIGHT_AND_CANCELLED: 'with-right-and-cancelled',
  MY_REFERRALS: 'my-referrals',
} as const;
export type RemindersPlanType = (typeof RemindersPlanType)[keyof typeof RemindersPlanType];

export type ReminderType = RemindersConsultTypeEnum | RemindersPlanType;

/** One card under the home's search field. */
export interface Reminder {
  type: ReminderType;
  /** Days until the appointment; 0 is today. */
  days?: number;
  /** "HH:mm", of the appointment. */
  hour?: string;
  /** The appointment's number, or a prescription's link. */
  code?: number | string;
  /** The member missed their last appointment of this kind. */
  noShow?: boolean;
  /** What a prescription's card says. */
  name?: string;
  /** What the card's button does, in place of the usual. */
  onCustomClick?: () => void;
}
