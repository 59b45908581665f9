import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Calendar, Modal, type CalendarPeriod } from '@/design-system';

import { lastSelectableDay } from '../rules/period';

interface RangedCalendarModalProps {
  datesSelected: CalendarPeriod;
  onSetDates: (period: CalendarPeriod) => void;
  onClean: () => void;
  onDismiss: () => void;
}

/** Asks for the period to consult; mounted while it is open. */
export function RangedCalendarModal({ datesSelected, onSetDates, onClean, onDismiss }: RangedCalendarModalProps) {
  const [period, setPeriod] = useState(datesSelected);
  return (
    <Modal
      visible
      title={t('COMPONENTS.CALENDAR_MODAL.SELECT_DATE')}
      onDismiss={onDismiss}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" onPress={onClean}>
            {t('COMMON.CLEAR')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton
            mode="contained"
            disabled={!period.initialDate || !period.finalDate}
            onPress={() => onSetDates(period)}
          >
            {t('COMMON.APPLY')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.body}>
        <Calendar.RangedCalendar
          periodStartingDate={datesSelected.initialDate}
          periodEndingDate={datesSelected.finalDate}
          maxDate={lastSelectableDay(period)}
          onSelectedDates={setPeriod}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 } });
