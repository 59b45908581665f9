import { useQuery } from '@tanstack/react-query';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { useToday } from '@/core/device';
import { readAnswer } from '@/core/http';
import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import type { BottomDrawerHandle, CalendarPeriod } from '@/design-system';

import { ConsultingProtocolsService, protocolsAnswer, type ConsultedProtocol } from './ConsultingProtocolsService';
import { applyFilter, countChanges, filterDefaultValues, optionsOf, type ProtocolFilter } from './rules/filter';
import { periodOf } from './rules/period';

const ConsultingProtocolsTaggingEnum = {
  CLICK_EDIT_DATA_CONSULTING_PROTOCOL: 'click_mudar_data_consulta_protocolo',
} as const;

/**
 * Milliseconds. After another filter the loading sign shows for so long, so that the member sees that the list has
 * changed.
 */
const FILTERING_TIME = 450;

async function getProtocols(period: ReturnType<typeof periodOf>): Promise<ConsultedProtocol[]> {
  const answer = await new ConsultingProtocolsService().getProtocols(period);
  return readAnswer(answer, protocolsAnswer, 'protocols')?.protocolos ?? [];
}

export function useConsultingProtocolsController() {
  const { selectedBeneficiary } = useAuth();
  const trails = useFeatureFlagQuery(FeatureNameEnum.TIMELINE_CONSULT_PROTOCOL);

  const [dates, setDates] = useState<CalendarPeriod>({});
  const [isChoosingDates, setIsChoosingDates] = useState(false);
  useToday();
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: ['consultingProtocols', selectedBeneficiary?.cdUsuarioC, dates],
    queryFn: () => getProtocols(periodOf(dates)),
    // Asked for once at each visit.
    staleTime: Infinity,
    gcTime: 0,
  });

  const [filter, setFilter] = useState(filterDefaultValues);
  const [isFiltering, setIsFiltering] = useState(false);
  useEffect(() => {
    if (!isFiltering) return;
    const timer = setTimeout(() => setIsFiltering(false), FILTERING_TIME);
    return () => clearTimeout(timer);
  }, [isFiltering]);
  const protocols = useMemo(() => applyFilter(data ?? [], filter), [data, filter]);

  // In a period without protocols, the filter still offers the choices of the last period that had some.
  const [known, setKnown] = useState<ConsultedProtocol[]>([]);
  if (data && data.length > 0 && data !== known) setKnown(data);
  const options = useMemo(() => optionsOf(known), [known]);

  const filterDrawerRef = useRef<BottomDrawerHandle>(null);
  const detailsDrawerRef = useRef<BottomDrawerHandle>(null);
  const [selectedProtocol, setSelectedProtocol] = useState<ConsultedProtocol>();
  const openDetails = useCallback((protocol: ConsultedProtocol) => {
    setSelectedProtocol(protocol);
    detailsDrawerRef.current?.open();
  }, []);

  const changeDates = (next: CalendarPeriod) => {
    setDates(next);
    setIsChoosingDates(false);
  };

  return {
    hasTrails: trails.data === true,
    isLoading: isFetching || isFiltering,
    isError,
    refetch: () => void refetch(),

    protocols,
    isEmptyByFilter: protocols.length === 0 && data !== undefined && data.length > 0,
    options,
    appliedFilters: countChanges(filter),
    filterDrawerRef,
    openFilter: () => filterDrawerRef.current?.open(),
    handleApplyFilter: (next: ProtocolFilter) => {
      filterDrawerRef.current?.close();
      setFilter(next);
      setIsFiltering(true);
    },

    period: periodOf(dates),
    dates,
    isChoosingDates,
    openDates: () => {
      void RegisterEvent(ConsultingProtocolsTaggingEnum.CLICK_EDIT_DATA_CONSULTING_PROTOCOL);
      setIsChoosingDates(true);
    },
    closeDates: () => setIsChoosingDates(false),
    changeDates,
    clearDates: () => changeDates({}),

    selectedProtocol,
    detailsDrawerRef,
    openDetails,
  };
}
