import { PlanTypes } from '@/core/vocabulary';

import { Navigators } from '../names';

export interface Contract {
  isCancelled: boolean;
  isSuspended: boolean;
  isWithoutRight: boolean;
  /** Undefined until the details of the chosen beneficiary are known. */
  isHospitalOnly?: boolean;
  planType?: string;
  hasDentalBooking: boolean;
}

/** The tabs that a member has with this contract, in their order. */
export function visibleTabs(contract: Contract): string[] {
  const { isCancelled, isSuspended, isWithoutRight, isHospitalOnly, planType, hasDentalBooking } = contract;
  const canBook =
    !isSuspended &&
    !isCancelled &&
    !isWithoutRight &&
    isHospitalOnly === false &&
    (hasDentalBooking || planType !== PlanTypes.ODONTO);
  return [
    Navigators.START_NAVIGATOR,
    ...(isCancelled ? [] : [Navigators.SERVICES_NAVIGATOR]),
    ...(canBook ? [Navigators.TAB_SCHEDULE_NAVIGATOR] : []),
    ...(isWithoutRight ? [] : [Navigators.USER_CARD_NAVIGATOR]),
    ...(isCancelled || isWithoutRight ? [] : [Navigators.BENEFITS_NAVIGATOR]),
  ];
}
