import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Button, CustomHeader, FullScreen, Layout, Text, useTheme } from '@/design-system';
import type { BookedAppointment } from '@/features/booking-core';

import { BookedCard } from '../../components/BookedCard';

interface Props {
  /** Without an appointment there is no offer. */
  appointment?: BookedAppointment;
  onReplace: () => void;
  onStartAgain: () => void;
  onDismiss?: () => void;
}

/** Tells the member that they already have an appointment of this specialty, and lets them replace it. */
export function ReplaceOffer({ appointment, onReplace, onStartAgain, onDismiss }: Props) {
  const { colors } = useTheme();
  // The appointment stays visible while the drawer closes.
  const [shown, setShown] = useState(appointment);
  if (appointment && appointment !== shown) setShown(appointment);
  return (
    <FullScreen
      visible={appointment !== undefined}
      label={t('SCHEDULE_SCRIPT.REPLACE_SCHEDULE')}
      onRequestClose={onDismiss}
    >
      <Layout
        backgroundColor="GRAY_20"
        header={<CustomHeader title={t('SCHEDULE_SCRIPT.REPLACE_SCHEDULE')} rightButtonAction={onDismiss} />}
        band={
          <View style={[styles.band, { backgroundColor: colors.PRIMARY }]}>
            <Text size={20} weight={600} bold lineHeight={32} color="WHITE">
              {t('SCHEDULE_SCRIPT.REPLACE_THE_APPOINTMENT')}
            </Text>
          </View>
        }
        footer={
          <View style={styles.buttons}>
            <Button mode="contained" debounceOnPressTime={2000} onPress={onReplace}>
              {t('SCHEDULE_SCRIPT.REPLACE_SCHEDULE')}
            </Button>
            <Button mode="outlined" onPress={onStartAgain}>
              {t('SCHEDULE_SCRIPT.BACK_TO_INITIAL')}
            </Button>
          </View>
        }
      >
        <View style={styles.card}>{shown && <BookedCard appointment={shown} kind="HEALTH" />}</View>
      </Layout>
    </FullScreen>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 16 },
  buttons: { gap: 8 },
  card: { padding: 16 },
});
