import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { latestDate } from '@/core/device';
import { t } from '@/core/translations';
import { toDay, type Day } from '@/core/utils';

import type { IconName } from '../foundation/Icon';
import { Loading } from '../foundation/Loading';
import { Modal } from '../overlay/Modal';
import { RangedCalendar } from './RangedCalendar';
import type { CalendarPeriod } from './useCalendarController';

export type PeriodDialogProps = {
  period: CalendarPeriod;
  /** Only what is chosen now can be confirmed, not the period that is shown at first. */
  isBlank?: boolean;
  /** given a whole period */
  onConfirm: (period: CalendarPeriod) => void;
  onClear: () => void;
  onDismiss: () => void;
  title?: string;
  confirm?: { text: string; icon?: IconName };
  minDate?: Day;
  /** today without it; may follow what is chosen so far */
  maxDate?: Day | ((period: CalendarPeriod) => Day);
  todayDateFromBothsDates?: boolean;
  loading?: boolean;
};

/** Asks for a first and a last day. Mount it while it is open: it starts from the period it is given. */
export function PeriodDialog({
  period: given,
  isBlank = false,
  onConfirm,
  onClear,
  onDismiss,
  title = t('COMPONENTS.CALENDAR_MODAL.SELECT_DATE'),
  confirm = { text: t('COMMON.CONFIRM'), icon: 'success' },
  minDate,
  maxDate = toDay(latestDate()),
  todayDateFromBothsDates,
  loading = false,
}: PeriodDialogProps) {
  const [period, setPeriod] = useState<CalendarPeriod>(isBlank ? {} : given);
  return (
    <Modal
      visible
      title={title}
      onDismiss={onDismiss}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" disabled={loading} onPress={onClear}>
            {t('COMMON.CLEAR')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton
            mode="contained"
            icon={confirm.icon}
            disabled={loading || !period.initialDate || !period.finalDate}
            onPress={() => onConfirm(period)}
          >
            {confirm.text}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.body}>
        {loading ? (
          <Loading text={t('COMMON.LOADING')} />
        ) : (
          <RangedCalendar
            hideExtraDays
            periodStartingDate={given.initialDate}
            periodEndingDate={given.finalDate}
            minDate={minDate}
            maxDate={typeof maxDate === 'function' ? maxDate(period) : maxDate}
            todayDateFromBothsDates={todayDateFromBothsDates}
            onSelectedDates={setPeriod}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 } });
