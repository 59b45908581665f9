import { useState } from 'react';

import { useToday } from '@/core/device';
import { useDebouncedSearch } from '@/core/query';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';

import { ALL, controlsFor, hasFilterApplied, noFilters } from './rules/filters';
import { lastThreeMonths, type ReferralPeriod } from './rules/period';
import { useReferrals, type ReferralListName } from './services/queries';

const unlessAll = (value: string) => (value === ALL ? undefined : value);

/** A list of referrals with all that narrows it. */
export function useReferralList(name: ReferralListName) {
  const { search, setSearch, debouncedSearch } = useDebouncedSearch();
  useToday();
  const [chosen, setPeriod] = useState<ReferralPeriod>();
  const period = chosen ?? lastThreeMonths();
  // What is touched in the drawer counts once it is applied.
  const [filters, setFilters] = useState({ applied: noFilters, touched: noFilters });
  const { data: canSearch, isPlaceholderData: isToggleLoading } = useFeatureFlagQuery(
    FeatureNameEnum.MY_REFERRALS_SEARCH_ENABLED,
  );
  const referrals = useReferrals(name, {
    ...chosen,
    tipoProcedimento: unlessAll(filters.applied.procedimentType),
    status: unlessAll(filters.applied.status),
    nomeProcedimento: debouncedSearch || undefined,
  });
  const isLoading = referrals.isLoading || isToggleLoading;

  // The last answer decides what stands above the cards, also while the next one is on its way.
  const [isEmpty, setIsEmpty] = useState<boolean>();
  const isEmptyNow = referrals.items.length === 0;
  if (!isLoading && !referrals.isError && isEmpty !== isEmptyNow) setIsEmpty(isEmptyNow);

  const isSearching = debouncedSearch !== '';
  const hasFilter = hasFilterApplied(filters.applied);
  const controls = controlsFor({ isEmpty: isEmpty ?? true, isSearching, hasFilter });
  return {
    ...referrals,
    isLoading,
    hasAnswered: isEmpty !== undefined,
    search,
    setSearch,
    isSearching,
    showsSearch: Boolean(canSearch) && controls.search,
    period,
    setPeriod,
    showsFilter: controls.filter,
    hasFilter,
    touched: filters.touched,
    touch: (value: Partial<typeof noFilters>) => setFilters({ ...filters, touched: { ...filters.touched, ...value } }),
    applyFilters: () => setFilters({ ...filters, applied: filters.touched }),
    clearFilters: () => setFilters({ applied: noFilters, touched: noFilters }),
  };
}
export type ReferralListState = ReturnType<typeof useReferralList>;
