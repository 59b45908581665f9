import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertTitleCase, formatPersonName, memberName } from '@/core/utils';
import {
  Button,
  CrvDivider,
  CustomCard,
  InfoCard,
  Text,
  ThemedIcon,
  type IconColors,
  type IconName,
  type ThemeColor,
} from '@/design-system';
import type { BookedAppointment, BookingKind } from '@/features/booking-core';
import { writtenInstant } from '@/features/schedules';

const looks: Record<BookingKind, { theme: IconColors; icon: IconName; border: ThemeColor }> = {
  ODONTO: { theme: 'orange', icon: 'tooth-outline', border: 'ORANGE_LIGHT' },
  EXAM: { theme: 'tertiary', icon: 'needle', border: 'PRIMARY_50' },
  TELECONSULTATION: { theme: 'primary', icon: 'remember-me-filled', border: 'PRIMARY' },
  HEALTH: { theme: 'primary', icon: 'stethoscope', border: 'PRIMARY' },
};

interface Props {
  appointment: BookedAppointment;
  kind: BookingKind;
  /** Opens the appointment's details. Without it, the card has no button for them. */
  onDetails?: () => void;
  /** Whether the details are being opened. */
  isOpening?: boolean;
}

/** Shows an appointment that the member already has. */
export function BookedCard({ appointment, kind, onDetails, isOpening }: Props) {
  const { selectedBeneficiary } = useAuth();
  const { dateSchedule, typeSchedule, isTelemedicine, nameProvider, nameSpecialty, nameClinic } = appointment;
  const { theme, icon, border } = looks[isTelemedicine ? 'TELECONSULTATION' : kind];
  const { day, hour } = writtenInstant({ dtConsulta: dateSchedule, tipoConsulta: typeSchedule });
  const shortDay = day.replace(/\d\d(?=\d\d$)/, ''); // The year without its century.
  return (
    // Screen readers and the keyboard reach the button; the card around it is a larger place to touch.
    <CustomCard
      hasTopBorder
      borderColor={border}
      role={undefined}
      accessible={false}
      tabIndex={-1}
      onPress={onDetails}
      style={styles.card}
    >
      <View style={styles.head}>
        <View style={styles.when}>
          <Text size={20} bold weight={700} color="PRIMARY">
            {shortDay}
          </Text>
          {hour && <Text size={16} color="GRAY_DARK">{`${t('COMMON.TO_THE')} ${hour}`}</Text>}
        </View>
        <ThemedIcon name={icon} themeStyle={theme} size={16} />
      </View>
      <CrvDivider />
      <InfoCard icon="account-circle-filled" text={memberName(selectedBeneficiary, formatPersonName)} />
      <InfoCard
        icon="medical-services-filled"
        text={ConvertTitleCase(nameProvider)}
        secondText={ConvertTitleCase(nameSpecialty)}
      />
      <InfoCard
        icon={isTelemedicine ? 'remember-me-filled' : 'location-on-filled'}
        text={ConvertTitleCase(nameClinic)}
      />
      {onDetails && (
        <Button
          compact
          edge="right"
          icon="arrow-right-filled"
          loading={isOpening}
          onPress={onDetails}
          style={styles.details}
        >
          {t('COMMON.SEE_DETAILS')}
        </Button>
      )}
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  when: { flex: 1 },
  details: { alignSelf: 'flex-end' },
});
