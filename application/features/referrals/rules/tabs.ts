import { MyReferralsTaggingEnum as events } from '../events';
import type { ReferralListName } from '../services/queries';
import { HISTORY_OPTIONS, ON_GOING_OPTIONS, type FilterOptions } from './filters';

/** What the two lists of referrals differ in, besides their cards. */
export interface ReferralTab {
  name: ReferralListName;
  options: FilterOptions;
  /** Only the list of what is on its way counts these presses. */
  events?: Record<'openPeriod' | 'openFilters' | 'closeFilters' | 'clearFilters' | 'applyFilters', string>;
}

export const onGoing: ReferralTab = {
  name: 'onGoing',
  options: ON_GOING_OPTIONS,
  events: {
    openPeriod: events.CLICK_DATE_REFERRALS,
    openFilters: events.CLICK_FILTER_REFERRALS,
    closeFilters: events.CLICK_CLOSE_FILTER_REFERRALS,
    clearFilters: events.CLICK_CLEAR_FILTER_REFERRALS,
    applyFilters: events.CLICK_APPLY_FILTER_REFERRALS,
  },
};

export const history: ReferralTab = { name: 'history', options: HISTORY_OPTIONS };
