import type { RefObject } from 'react';
import { StyleSheet } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { capitalizeFirstLetters } from '@/core/utils';
import { SearchFilter, Spacer, type BottomDrawerHandle } from '@/design-system';
import {
  DistanceFilterEnum,
  isAroundPhone,
  ScheduleStepsNames,
  ScheduleTaggingEnum,
  ScheduleTaggingVariables,
  TypeLocalEnum,
} from '@/features/booking-core';
import { RadiusDrawer, type RadiusFilter } from '@/features/location';

import { usePlaceChange } from '../../components/usePlaceChange';
import { useBooking, useBookingOperations, useBookingQuery } from '../../flow';
import { DISTANCES } from './search';

interface Props {
  search: string;
  onSearch: (text: string) => void;
  /** Opens the filter. Undefined if there is nothing to filter. */
  onFilter?: () => void;
  isFiltered: boolean;
}

/** Lets the member search a unit by its name and filter the units. Also shows the place in which they are searched. */
export function UnitsBar({ search, onSearch, onFilter, isFiltered }: Props) {
  const { flow, schedulingType: kind, scheduleData } = useBooking((booking) => booking);
  const { nmCidade = '', cdUf = '' } = scheduleData.district ?? {};
  const changePlace = usePlaceChange();
  const isCounted = flow.rules.isCountedInFull('units');
  const leaveForPlace = () => {
    if (isCounted) {
      void RegisterEvent(ScheduleTaggingEnum.CHANGE_LOCATION, {
        [ScheduleTaggingVariables.CURRENT_STEP]: ScheduleStepsNames.PROVIDER,
      });
    }
    changePlace();
  };
  return (
    <SearchFilter.Container style={styles.bar}>
      <SearchFilter.Actions>
        <SearchFilter.SearchInput placeholder={t('COMMON.SEARCH_UNIT')} value={search} onChangeText={onSearch} />
        {onFilter && (
          <>
            <Spacer size={8} />
            <SearchFilter.FiltersButton text={t('COMMON.FILTER')} badge={isFiltered ? 1 : 0} onPress={onFilter} />
          </>
        )}
      </SearchFilter.Actions>
      {kind !== 'TELECONSULTATION' && (
        <SearchFilter.CurrentLocation
          label={isAroundPhone(scheduleData.district) ? undefined : t('COMMON.SELECTED_LOCATION')}
          address={`${capitalizeFirstLetters(nmCidade)}/${cdUf}`}
          onPress={leaveForPlace}
        />
      )}
    </SearchFilter.Container>
  );
}

interface FilterProps {
  modalRef: RefObject<BottomDrawerHandle | null>;
  applied: RadiusFilter;
  onApply: (filter: RadiusFilter) => void;
}

/** Lets the member choose how far away units may be, or in which neighbourhood. */
export function UnitsFilter({ modalRef, applied, onApply }: FilterProps) {
  const { flow, schedulingType: kind, scheduleData } = useBooking((booking) => booking);
  const { setFilteredDistance } = useBookingOperations();
  const { district, specialty, exam } = scheduleData;
  const { nmCidade, nmBairro, nmTipoLocal, byManual = false } = district ?? {};
  // For visits in the first flow, members can only choose a distance. If they have chosen the place from a list, they
  // have already chosen its neighbourhoods.
  const isDistanceOnly = kind === 'HEALTH' && !flow.sources[kind].getPartners;
  const hasNeighborhoods = !byManual && !isDistanceOnly;
  const { data } = useBookingQuery(
    'neighborhoodsAround',
    [hasNeighborhoods, district?.cdUf, nmCidade, specialty?.cdEspecialidade, exam?.cdTipoExame],
    async (source, booking, signal) => (hasNeighborhoods ? (await source.getNeighborhoods(booking, signal)).list : []),
    true,
  );
  const log = ({ distance, neighborhood }: RadiusFilter, isCleared: boolean) => {
    if (isDistanceOnly) {
      setFilteredDistance(distance);
      if (isCleared) return;
      void RegisterEvent(ScheduleTaggingEnum.CLICK_APPLY_FILTER_DISTANCE);
      void RegisterEvent(DistanceFilterEnum.DISTANCE_FILTERED, {
        [ScheduleTaggingVariables.FILTERED_DISTANCE]: distance,
      });
    } else if (isCleared) void RegisterEvent(DistanceFilterEnum.CLICK_CLEAR_RANGE);
    else if (!neighborhood) void RegisterEvent(DistanceFilterEnum.CLICK_APPLY_DISTANCE_FILTER);
  };
  return (
    <RadiusDrawer
      modalRef={modalRef}
      points={DISTANCES}
      applied={applied}
      origin={{
        isPhone: isAroundPhone(district),
        city: nmCidade,
        neighborhood: nmTipoLocal === TypeLocalEnum.ZONE ? nmBairro : undefined,
      }}
      neighborhoods={hasNeighborhoods ? (data ?? []) : undefined}
      hasDistance={kind !== 'ODONTO' || !byManual}
      hasAdapted={kind === 'ODONTO'}
      onApply={(filter, isCleared) => {
        onApply(filter);
        log(filter, isCleared);
      }}
    />
  );
}

const styles = StyleSheet.create({ bar: { marginHorizontal: -16 } });
