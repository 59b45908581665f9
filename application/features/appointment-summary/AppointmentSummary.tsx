import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, LoadingModal, useLargeLetters } from '@/design-system';

import { AppointmentDetails, type AppointmentDetailsProps } from './AppointmentDetails';
import { useKeeping, type Keeping } from './useKeeping';

export interface AppointmentSummaryProps extends Omit<AppointmentDetailsProps, 'actions' | 'isPicture'> {
  /** Lets the member put it into the phone's calendar, save it and share it. */
  keeping?: Keeping;
}

/** All about one appointment, and what the phone can do with it. */
export function AppointmentSummary({ keeping, ...facts }: AppointmentSummaryProps) {
  const { saveInCalendar, savePicture, sharePicture, isSaving, drawing } = useKeeping(facts.date, keeping);
  const isLarge = useLargeLetters();
  const actions = keeping && (
    <View style={[styles.actions, styles.below]}>
      <View style={isLarge ? styles.actions : styles.row}>
        <Button mode="outlined" icon="download" onPress={savePicture} style={!isLarge && styles.half}>
          {t('COMMON.DOWNLOAD')}
        </Button>
        <Button mode="outlined" icon="access-phone" onPress={sharePicture} style={!isLarge && styles.half}>
          {t('COMMON.SHARE')}
        </Button>
      </View>
      {facts.date && (
        <Button mode="outlined" icon="event-filled" onPress={saveInCalendar}>
          {t('COMMON.SAVE_SCHEDULE')}
        </Button>
      )}
    </View>
  );
  return (
    <View>
      {/* What becomes the picture lies beneath, for as long as it takes. */}
      {drawing && (
        <View {...drawing} aria-hidden collapsable={false} style={styles.beneath}>
          <AppointmentDetails {...facts} isPicture />
        </View>
      )}
      <AppointmentDetails {...facts} actions={actions} />
      <LoadingModal visible={isSaving} text={t('COMMON.SAVING_IMAGE')} />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 8 },
  below: { marginTop: 8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  half: { flexGrow: 1 },
  beneath: { position: 'absolute', top: 0, left: 0, right: 0 },
});
