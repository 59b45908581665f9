import type { TextKey } from '@/core/translations';

import { MyReferralsTaggingEnum as events } from '../events';
import { ReferalTypeEnum, ReferralHistoryStatusEnum, ReferralOnGoingStatusEnum } from '../services/records';

export const ALL = 'todos';

/** The chosen values; `ALL` restricts nothing. */
export interface ReferralFilterValues {
  procedimentType: string;
  status: string;
}
export const noFilters: ReferralFilterValues = { procedimentType: ALL, status: ALL };
export const hasFilterApplied = ({ procedimentType, status }: ReferralFilterValues) =>
  procedimentType !== ALL || status !== ALL;

interface ReferralFilterOption {
  value: string;
  label: TextKey;
  /** Counted when it is touched. */
  event?: string;
}
export type FilterOptions = Record<keyof ReferralFilterValues, ReferralFilterOption[]>;

const types: ReferralFilterOption[] = [
  { value: ALL, label: 'COMMON.ALL', event: events.CLICK_FILTER_ALL_PROCEDURE_TYPE },
  { value: ReferalTypeEnum.EXAM, label: 'COMMON.EXAM', event: events.CLICK_FILTER_EXAM_PROCEDURE_TYPE },
  { value: ReferalTypeEnum.CIRURGY, label: 'COMMON.SURGERY', event: events.CLICK_FILTER_SURGERY_PROCEDURE_TYPE },
  {
    value: ReferalTypeEnum.CONSULT,
    label: 'COMMON.APPOINTMENT',
    event: events.CLICK_FILTER_APPOINTMENT_PROCEDURE_TYPE,
  },
];

export const ON_GOING_OPTIONS: FilterOptions = {
  procedimentType: types,
  status: [
    { value: ALL, label: 'COMMON.ALL', event: events.CLICK_FILTER_ALL_PROCEDURE_STATUS },
    {
      value: ReferralOnGoingStatusEnum.AUTHORIZED,
      label: 'COMMON.RELEASED',
      event: events.CLICK_FILTER_APPROVED_PROCEDURE_STATUS,
    },
    {
      value: ReferralOnGoingStatusEnum.PENDING,
      label: 'COMMON.PENDING',
      event: events.CLICK_FILTER_PENDING_PROCEDURE_STATUS,
    },
  ],
};

export const HISTORY_OPTIONS: FilterOptions = {
  procedimentType: types.map(({ value, label }) => ({ value, label })),
  status: [
    { value: ALL, label: 'COMMON.ALL' },
    {
      value: ReferralHistoryStatusEnum.CONCLUDED,
      label: 'COMMON.CONCLUDE',
      event: events.CLICK_FILTER_COMPLETED_PROCEDURE_STATUS,
    },
    {
      value: ReferralHistoryStatusEnum.REJECTED,
      label: 'MY_REFERRALS.DENIED',
      event: events.CLICK_FILTER_REJECTED_PROCEDURE_STATUS,
    },
  ],
};

interface Situation {
  isEmpty: boolean;
  isSearching: boolean;
  hasFilter: boolean;
}

/** What narrows the list shows while there is something to narrow, and while it is in use. */
export const controlsFor = ({ isEmpty, isSearching, hasFilter }: Situation) => ({
  filter: hasFilter || !isEmpty,
  search: isSearching || !isEmpty,
});
