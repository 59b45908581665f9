import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, IconButton, Images, Layout, Text, Title, TouchReach, useTheme } from '@/design-system';
import { digitalDistrict, ScheduleTaggingEnum, type BookingKind } from '@/features/booking-core';
import { startBooking } from '@/features/start-booking';
import { goHome } from '@/navigation/moves';

import { useBooking, useBookingOperations, useSteps } from '../../flow';

const { CLICK_SCHEDULE_IN_PERSON_BANNER, CLICK_SCHEDULE_TELEHEALTH_BANNER, CLICK_SKIP_BANNER } = ScheduleTaggingEnum;

/** Offers members a teleconsultation instead of a visit, before it asks for anything else. */
export function BannerStep() {
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  const { replace, back } = useSteps();
  const { setKind, setPlace } = useBookingOperations();
  const isEndedByBanner = useBooking(({ flow }) => flow.rules.isEndedByBanner);

  const choose = async (kind: BookingKind, event: string) => {
    if (!isEndedByBanner) {
      void RegisterEvent(event);
      setKind(kind);
      if (kind === 'TELECONSULTATION') setPlace(digitalDistrict);
      return replace('initialOptions');
    }
    // What follows is a booking of its own, which begins at the home.
    const isStarting = await startBooking(kind, goHome);
    if (isStarting && kind === 'HEALTH') void RegisterEvent(CLICK_SCHEDULE_IN_PERSON_BANNER);
    return undefined;
  };
  return (
    <Layout
      disableScrollView
      backgroundColor="WHITE"
      footerOptions={{ showBorder: false }}
      footer={
        <View style={styles.buttons}>
          <Button mode="outlined" onPress={() => void choose('HEALTH', CLICK_SCHEDULE_IN_PERSON_BANNER)}>
            {t('SCHEDULE.SCHEDULE_APPOINTMENT_IN_PERSON')}
          </Button>
          <Button
            mode="contained"
            icon="remember-me-filled"
            onPress={() => void choose('TELECONSULTATION', CLICK_SCHEDULE_TELEHEALTH_BANNER)}
          >
            {t('SCHEDULE.SCHEDULE_TELECONSULTATION')}
          </Button>
        </View>
      }
    >
      <View style={styles.picture}>
        <Image aria-hidden source={Images.healthBanner.source} resizeMode="cover" style={styles.fill} />
        <View style={[styles.ways, { top: top + 12 }]}>
          <IconButton
            icon="arrow-left-filled"
            label={t('COMMON.GO_BACK')}
            color="white"
            onPress={back}
            style={{ backgroundColor: colors.BLACK_BAR }}
          />
          <Pressable
            role="button"
            onPress={() => void choose('HEALTH', CLICK_SKIP_BANNER)}
            style={[styles.skip, { backgroundColor: colors.WHITE }]}
          >
            <TouchReach />
            <Text weight={600} color="PRIMARY">
              {t('COMMON.SKIP')}
            </Text>
          </Pressable>
        </View>
      </View>
      <View style={styles.words}>
        <Title size={20} weight={600} bold center color="GRAY_DARK">
          {t('SCHEDULE.CONVENIENCE_FOR_YOU')}
        </Title>
        <Text size={16} lineHeight={24} center color="GRAY_TEXT">
          {t('SCHEDULE.MAKE_APPOINTMENT_VIDEO')}
        </Text>
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  picture: { flex: 1, minHeight: 160 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  ways: { position: 'absolute', left: 16, right: 16, flexDirection: 'row', justifyContent: 'space-between' },
  skip: { minHeight: 32, paddingHorizontal: 12, borderRadius: 16, justifyContent: 'center' },
  words: { gap: 8, padding: 16 },
});
