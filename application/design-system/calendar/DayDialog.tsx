import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import type { Day } from '@/core/utils';

import { Loading } from '../foundation/Loading';
import { Modal } from '../overlay/Modal';
import { BaseCalendar, type BaseCalendarProps } from './BaseCalendar';
import { currentDay, toDate, toRecord } from './days';

export type DayDialogProps = Pick<BaseCalendarProps, 'customMonth' | 'isTodayDisabled'> & {
  day?: Day;
  onConfirm: (day: Day) => void;
  onDismiss: () => void;
  title?: string;
  minDate?: Day;
  /** today without it */
  maxDate?: Day;
  loading?: boolean;
};

/** Asks for one day. Mount it while it is open: it starts from the day it is given. */
export function DayDialog({
  day,
  onConfirm,
  onDismiss,
  title = t('COMPONENTS.CALENDAR_MODAL.SELECT_DATE'),
  minDate,
  maxDate = currentDay(),
  loading = false,
  ...calendar
}: DayDialogProps) {
  const [chosen, setChosen] = useState(day);
  return (
    <Modal
      visible
      title={title}
      onDismiss={onDismiss}
      footer={
        <Modal.FooterActionsRow>
          <Modal.FooterActionButton mode="outlined" disabled={loading} onPress={onDismiss}>
            {t('COMMON.CANCEL')}
          </Modal.FooterActionButton>
          <Modal.FooterActionButton
            mode="contained"
            icon="success"
            disabled={loading || !chosen}
            onPress={() => chosen && onConfirm(chosen)}
          >
            {t('COMMON.CONFIRM')}
          </Modal.FooterActionButton>
        </Modal.FooterActionsRow>
      }
    >
      <View style={styles.body}>
        {loading ? (
          <Loading text={t('COMMON.LOADING')} />
        ) : (
          <BaseCalendar
            {...calendar}
            hideExtraDays
            disabledByDefault={false}
            selectedDate={chosen ? toDate(toRecord(chosen)) : undefined}
            minDate={minDate}
            maxDate={maxDate}
            onDayPress={({ dateString }) => setChosen(dateString)}
          />
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 } });
