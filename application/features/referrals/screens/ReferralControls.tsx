import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t, type TextKey } from '@/core/translations';
import {
  Button,
  PeriodDialog,
  RadioButtonChip,
  RadioChipGroup,
  Row,
  SearchFilter,
  Text,
  toCalendarDay,
  type BottomDrawerHandle,
} from '@/design-system';

import type { ReferralTab } from '../rules/tabs';
import { lastThreeMonths, periodText, type ReferralPeriod } from '../rules/period';
import type { ReferralListState } from '../useReferralList';

interface Props {
  tab: ReferralTab;
  list: ReferralListState;
}

export const log = (event?: string) => {
  if (event) void RegisterEvent(event);
};

/** Narrows a list of referrals: by name, by period, by kind and status. */
export function ReferralControls({ tab, list }: Props) {
  const drawer = useRef<BottomDrawerHandle>(null);
  const openFilters = () => {
    drawer.current?.open();
    log(tab.events?.openFilters);
  };
  return (
    <View style={styles.controls}>
      {list.showsSearch && (
        <SearchFilter.SearchInput
          placeholder={t('MY_REFERRALS.SEARCH_REFERRALS')}
          value={list.search}
          onChangeText={list.setSearch}
        />
      )}
      <Row contentPosition="space-between" gap={8} style={styles.row}>
        <Period tab={tab} list={list} />
        {list.showsFilter && (
          <SearchFilter.FiltersButton
            text={t('COMMON.FILTER')}
            badge={list.hasFilter ? 1 : undefined}
            onPress={openFilters}
          />
        )}
      </Row>
      <FilterDrawer tab={tab} list={list} drawer={drawer} />
    </View>
  );
}

/** Which days the list tells of. Referrals from before the last three months cannot be seen. */
function Period({ tab, list: { period, setPeriod } }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const widest = lastThreeMonths();
  const take = (chosen?: ReferralPeriod) => {
    setIsOpen(false);
    setPeriod(chosen);
  };
  const open = () => {
    setIsOpen(true);
    log(tab.events?.openPeriod);
  };
  return (
    <>
      <Button compact edge="left" icon="edit" onPress={open} style={styles.period}>
        {periodText(period)}
      </Button>
      {isOpen && (
        <PeriodDialog
          period={{ initialDate: toCalendarDay(period.dtInicio), finalDate: toCalendarDay(period.dtFim) }}
          minDate={widest.dtInicio}
          maxDate={widest.dtFim}
          isBlank
          confirm={{ text: t('COMMON.APPLY') }}
          onDismiss={() => setIsOpen(false)}
          onClear={() => take()}
          onConfirm={({ initialDate, finalDate }) =>
            initialDate && finalDate && take({ dtInicio: initialDate.dateString, dtFim: finalDate.dateString })
          }
        />
      )}
    </>
  );
}

const groups = {
  procedimentType: 'MY_REFERRALS.FILTERS.PROCEDURE_TYPE',
  status: 'MY_REFERRALS.FILTERS.STATUS',
} as const satisfies Record<string, TextKey>;
const groupNames = ['procedimentType', 'status'] as const;

function FilterDrawer({ tab, list, drawer }: Props & { drawer: React.RefObject<BottomDrawerHandle | null> }) {
  const end = (change: () => void, event?: string) => () => {
    log(event);
    drawer.current?.close();
    change();
  };
  return (
    <SearchFilter.BottomDrawerFilter
      ref={drawer}
      headerTitle={t('COMMON.FILTERS')}
      onApplyFilters={end(list.applyFilters, tab.events?.applyFilters)}
      onClearFilters={end(list.clearFilters, tab.events?.clearFilters)}
      onClose={() => log(tab.events?.closeFilters)}
    >
      {groupNames.map((group) => (
        <View key={group} style={styles.group}>
          <Text size={16} weight={600} color="GRAY_PLACEHOLDER">
            {t(groups[group])}
          </Text>
          <RadioChipGroup aria-label={t(groups[group])}>
            {tab.options[group].map(({ value, label, event }) => (
              <RadioButtonChip
                key={value}
                value={value}
                label={t(label)}
                selected={list.touched[group] === value}
                onChange={() => {
                  list.touch({ [group]: value });
                  log(event);
                }}
              />
            ))}
          </RadioChipGroup>
        </View>
      ))}
    </SearchFilter.BottomDrawerFilter>
  );
}

const styles = StyleSheet.create({
  controls: { gap: 12 },
  row: { flexWrap: 'wrap' },
  period: { maxWidth: '100%' },
  group: { gap: 8, paddingBottom: 16 },
});
