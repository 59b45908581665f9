import { sharedNow } from '@/core/http';
import { PlanTypes } from '@/core/vocabulary';

import { RemindersPlanType, type Reminder } from '../vocabulary';
import { readReminderDate } from './readReminderDate';

export interface GracePeriod {
  planType: PlanTypes;
  /** "dd/MM/yyyy": the day on which the waiting is over. */
  dtCarenciaC?: string;
  dtCarenciaOdontoC?: string;
}

export interface ReminderState extends GracePeriod {
  hasReferrals: boolean;
  isSuspended: boolean;
  cancellationDate: string;
  isWithoutRight: boolean;
  /** The member may subscribe to the digital invoice. */
  hasInvoiceOffer: boolean;
  openInvoiceOffer: () => void;
  /** The bell tells of the suspension, of referrals and of the digital invoice instead. */
  hasBell: boolean;
}

const plain = { days: 0, code: 0, hour: '00:00' };

function isInGracePeriod({ planType, dtCarenciaC, dtCarenciaOdontoC }: GracePeriod): boolean {
  const isAhead = (date?: string) => (readReminderDate(date)?.getTime() ?? 0) > sharedNow();
  const health = planType !== PlanTypes.ODONTO && isAhead(dtCarenciaC);
  return health || (planType !== PlanTypes.HEALTH && isAhead(dtCarenciaOdontoC));
}

/** What the member is reminded of, in the order in which it is shown. */
export function listReminders(state: ReminderState): Reminder[] {
  const { hasBell, isWithoutRight } = state;
  const isCancelled = state.cancellationDate !== '';
  const all: [applies: boolean, reminder: Reminder][] = [
    [!hasBell && state.hasReferrals, { type: RemindersPlanType.MY_REFERRALS }],
    [!hasBell && state.isSuspended, { type: RemindersPlanType.SUSPENDED_CONTRACT, ...plain }],
    [isInGracePeriod(state), { type: RemindersPlanType.AWAIT_PERIOD, ...plain }],
    [isCancelled && isWithoutRight, { type: RemindersPlanType.WITHOUT_RIGHT_AND_CACELLED }],
    [isCancelled && !isWithoutRight, { type: RemindersPlanType.WITH_RIGHT_AND_CANCELLED }],
    [!isCancelled && isWithoutRight, { type: RemindersPlanType.WITHOUT_RIGHT }],
    [
      !isCancelled && !hasBell && state.hasInvoiceOffer,
      { type: RemindersPlanType.DIGITAL_BOLETO_SUBSCRIPTION, ...plain, onCustomClick: state.openInvoiceOffer },
    ],
  ];
  return all.filter(([applies]) => applies).map(([, reminder]) => reminder);
}
