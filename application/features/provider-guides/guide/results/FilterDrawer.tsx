import { useState, type RefObject } from 'react';
import { useForm } from 'react-hook-form';

import { t } from '@/core/translations';
import { OrdersEnum } from '@/core/vocabulary/providers';
import {
  RadioButtonChip,
  RadioChipGroup,
  SearchFilter,
  SelectButton,
  Text,
  type BottomDrawerHandle,
} from '@/design-system';

import type { Search } from '../definition';
import { useGuide } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { neighborhoodLabel, type Filter } from './visibleUnits';

interface Props {
  modalizeRef: RefObject<BottomDrawerHandle | null>;
  search: Search;
  /** What the results begin with. */
  initial: Filter;
  onApply: (filter: Filter) => void;
}

/** Order and neighbourhood of the results. */
export function FilterDrawer({ modalizeRef, search, initial, onApply }: Props) {
  const { name, texts } = useGuide();
  const [sort, setSort] = useState(initial.sort);
  const form = useForm<{ neighborhood?: { text: string; value: string } }>();
  const close = (filter: Filter) => {
    onApply(filter);
    modalizeRef.current?.close();
  };
  return (
    <SearchFilter.BottomDrawerFilter
      ref={modalizeRef}
      headerTitle={t(name === 'dental' ? 'COMMON.FILTER_TITLE' : 'COMMON.FILTER')}
      onApplyFilters={() => close({ sort, neighborhood: form.getValues('neighborhood')?.value })}
      onClearFilters={() => {
        form.reset({ neighborhood: undefined });
        setSort(initial.sort);
        close({});
      }}
    >
      <Text size={16} weight={600} color="GRAY_SECONDARY">
        {t('COMMON.ORDINATION')}
      </Text>
      <RadioChipGroup aria-label={t('COMMON.ORDINATION')}>
        <RadioButtonChip
          value={OrdersEnum.ASC}
          label={t('COMPONENTS.GUIDE_FLOW.ALPHABETICAL_ORDER_A_Z')}
          selected={sort === OrdersEnum.ASC}
          onChange={() => setSort(OrdersEnum.ASC)}
        />
        <RadioButtonChip
          value={OrdersEnum.DESC}
          label={t('COMPONENTS.GUIDE_FLOW.ALPHABETICAL_ORDER_Z_A')}
          selected={sort === OrdersEnum.DESC}
          onChange={() => setSort(OrdersEnum.DESC)}
        />
      </RadioChipGroup>
      <Text size={16} weight={600} color="GRAY_SECONDARY">
        {t(texts.specificNeighborhood)}
      </Text>
      <Text color="GRAY_TEXT">{t(texts.specificNeighborhoodDescription)}</Text>
      <NeighborhoodField search={search} control={form.control} />
    </SearchFilter.BottomDrawerFilter>
  );
}

type Control = ReturnType<typeof useForm<{ neighborhood?: { text: string; value: string } }>>['control'];

/** A part of its own, so that the neighbourhoods are only loaded once the drawer is open. */
function NeighborhoodField({ search, control }: { search: Search; control: Control }) {
  const guide = useGuide();
  const { place } = search;
  const query = useGuideQuery('neighborhoods', [search.place, search.service], (_, registration) =>
    guide.getNeighborhoods(search, registration),
  );
  const names = query.data?.filter(({ city }) => city).map((one) => neighborhoodLabel(one, place));
  return (
    <SelectButton
      control={control}
      name="neighborhood"
      placeholder={t('SCHEDULE.RADIUS_DRAWER.SELECT_NEIGHBORHOOD')}
      listData={[...new Set(names)].map((name) => ({ text: name, value: name }))}
      loading={query.isFetching}
      onRetry={query.isError ? () => void query.refetch() : undefined}
      internalSearch
    />
  );
}
