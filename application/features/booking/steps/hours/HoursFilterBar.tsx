import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { readDate, writeDate } from '@/core/utils';
import { Button, Calendar, Modal, SearchFilter, type BottomDrawerHandle } from '@/design-system';
import { ScheduleTaggingEnum, ShiftOptionCodeEnum } from '@/features/booking-core';

import { useBooking } from '../../flow';
import type { HoursFilter } from './useFreeHours';

const { ALL, MORNING, AFTERNOON, NIGHT } = ShiftOptionCodeEnum;

interface Props {
  filter: HoursFilter;
  onChange: (filter: HoursFilter) => void;
  /** The days that can be chosen, as "dd/MM/yyyy". */
  dates: readonly string[];
  term: string;
  onSearch: (term: string) => void;
  onPressSearch: () => void;
}

/** Lets the member search a professional and filter the free hours by day and part of the day. */
export function HoursFilterBar({ filter, onChange, dates, term, onSearch, onPressSearch }: Props) {
  const isCounted = useBooking(({ flow }) => flow.rules.isCountedInFull('hours'));
  const isDental = useBooking(({ schedulingType }) => schedulingType === 'ODONTO');
  const shifts = useRef<BottomDrawerHandle>(null);
  /** What was chosen in the drawer and isn't applied yet. It is still there when the drawer opens again. */
  const [touched, setTouched] = useState<string>();
  const [isDayOpen, setIsDayOpen] = useState(false);
  const openDays = () => {
    if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CLICK_NEAREST_DATES);
    setIsDayOpen(true);
  };
  const applyShift = (shift?: string) => {
    setTouched(undefined);
    onChange({ ...filter, shift: shift as ShiftOptionCodeEnum | undefined });
  };
  const shownShift = touched ?? filter.shift ?? ALL;
  return (
    <SearchFilter.Container style={styles.bar}>
      <SearchFilter.Content>
        <SearchFilter.SearchInput
          placeholder={t('SCHEDULE.SEARCH_PROFESSIONAL')}
          value={term}
          onChangeText={onSearch}
          onPress={onPressSearch}
        />
      </SearchFilter.Content>
      {(dates.length > 0 || isDental) && (
        <SearchFilter.Actions>
          <Button compact edge="left" icon="edit" onPress={openDays}>
            {filter.date ?? t('COMMON.CLOSEST_DATES')}
          </Button>
          <SearchFilter.FiltersButton
            text={t('COMMON.FILTER')}
            badge={filter.shift && filter.shift !== ALL ? 1 : 0}
            onPress={() => shifts.current?.open()}
          />
        </SearchFilter.Actions>
      )}
      <SearchFilter.ChoiceDrawer
        modalizeRef={shifts}
        title={t('COMMON.FILTER')}
        label={t('SCHEDULE.PERIODS')}
        options={[
          { value: ALL, label: t('COMMON.ALL') },
          { value: MORNING, label: t('SCHEDULE.MORNING') },
          { value: AFTERNOON, label: t('SCHEDULE.AFTERNOON') },
          { value: NIGHT, label: t('SCHEDULE.NIGHT') },
        ]}
        touched={shownShift}
        touch={setTouched}
        apply={() => applyShift(shownShift)}
        reset={() => applyShift()}
      />
      {isDayOpen && (
        <DayChoice
          dates={dates}
          date={filter.date}
          onClose={() => setIsDayOpen(false)}
          onChoose={(date) => {
            setIsDayOpen(false);
            if (date !== filter.date) onChange({ ...filter, date });
          }}
        />
      )}
    </SearchFilter.Container>
  );
}

interface DayProps {
  dates: readonly string[];
  date?: string;
  onClose: () => void;
  /** Called with the chosen day. Undefined means the nearest days. */
  onChoose: (date?: string) => void;
}

function DayChoice({ dates, date, onClose, onChoose }: DayProps) {
  const [touched, setTouched] = useState(date);
  return (
    <Modal
      visible
      title={t('SCHEDULE.SELECT_DATE')}
      onDismiss={onClose}
      footer={
        <Modal.FooterActionsRow style={styles.actions}>
          <Modal.FooterActionButton mode="outlined" style={styles.action} onPress={() => onChoose(undefined)}>
            {t('COMMON.CLEAR')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton
            mode="contained"
            style={styles.action}
            disabled={!touched}
            onPress={() => onChoose(touched)}
          >
            {t('COMMON.APPLY')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.calendar}>
        <Calendar.BaseCalendar
          selectedDate={touched ? readDate(touched) : undefined}
          availableDates={dates.map(readDate)}
          onDayPress={({ year, month, day }) => setTouched(writeDate(new Date(year, month - 1, day)))}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  bar: { marginHorizontal: -16 },
  // Side by side with all letters: on small phones the last week of a month needs the room.
  actions: { flexDirection: 'row' },
  action: { flex: 1 },
  calendar: { padding: 16 },
});
