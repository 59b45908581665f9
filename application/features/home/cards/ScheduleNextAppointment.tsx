import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import {
  convertFirstLetterToUpperCase,
  ConvertTitleCase,
  formatPersonName,
  getDayName,
  memberName,
  writeDate,
} from '@/core/utils';
import { Alert, Button, CrvDivider, Icon, Text, ThemedCard, Together, useTheme, type IconName } from '@/design-system';
import { useTeleconsultation } from '@/features/schedules';

import { adviceText, isRoomOpen, lookOf, type AppointmentData } from './nextAppointment';

interface ScheduleNextAppointmentProps {
  appointmentData: AppointmentData;
  containerStyle?: StyleProp<ViewStyle>;
  handleGoToScheduleDetail: (schedule: { scheduleCode: string | number; scheduleType: string }) => void;
  handleOpenOrientationModal: (orientation: { title: string; description: string }) => void;
}

/** One appointment with its advice and, when it is near, the way into its teleconsultation. */
export function ScheduleNextAppointment({
  appointmentData: appointment,
  containerStyle,
  handleGoToScheduleDetail,
  handleOpenOrientationModal,
}: ScheduleNextAppointmentProps) {
  const { token, selectedBeneficiary } = useAuth();
  const enterTeleconsultation = useTeleconsultation();
  const { type, date, physicalProvider, specialty, legalProvider, scheduleCode } = appointment;
  const { theme, icon, advice } = lookOf(type);
  const day = writeDate(date);
  const canEnter = isRoomOpen(appointment);
  const readAdvice = () =>
    handleOpenOrientationModal({
      title: `${t('COMMON.GUIDELINES_FOR')} ${convertFirstLetterToUpperCase(appointment.nmTipoExame)}`,
      description: adviceText(appointment.dsDescricao),
    });

  return (
    <ThemedCard
      cardTitle={`${getDayName(day)}, ${day.slice(0, 6)}${day.slice(8)}`}
      cardSecondaryTitle={`${t('COMMON.TO_THE')} ${date.toTimeString().slice(0, 5)}`}
      iconName={icon}
      themeType={theme}
      isCapitalized
      disableTextTitleColor
      style={containerStyle}
    >
      <View style={styles.lines}>
        <Line icon="account-circle-filled" text={memberName(selectedBeneficiary, formatPersonName)} />
        <Line icon="medical-services-filled" text={physicalProvider}>
          <Text color="GRAY_TEXT">{ConvertTitleCase(specialty)}</Text>
        </Line>
        <Line
          icon={type === 'teleconsulta' && !canEnter ? 'remember-me-filled' : 'location-on-filled'}
          text={legalProvider}
        />
        {advice && (
          <Alert
            text={advice()}
            button={type === 'exame' ? { label: t('COMMON.READ_GUIDELINES'), onPress: readAdvice } : undefined}
          />
        )}
        <Button
          compact
          edge="right"
          icon="arrow-right-filled"
          onPress={() => handleGoToScheduleDetail({ scheduleCode, scheduleType: type })}
          style={styles.end}
        >
          {t('COMMON.SEE_DETAILS')}
        </Button>
      </View>
      {canEnter && token && (
        <>
          <CrvDivider spacing={16} />
          <Button mode="contained" icon="ben-export" onPress={() => enterTeleconsultation(appointment.urlconsulta)}>
            {t('COMMON.ENTER_TELECONSULTATION_PORTAL')}
          </Button>
        </>
      )}
    </ThemedCard>
  );
}

function Line({ icon, text, children }: { icon: IconName; text: string; children?: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Together style={styles.line}>
      <Icon name={icon} size={24} color={colors.PRIMARY} />
      <View style={styles.text}>
        <Text size={16} color="GRAY_DARK">
          {text}
        </Text>
        {children}
      </View>
    </Together>
  );
}

const styles = StyleSheet.create({
  lines: { gap: 12 },
  line: { flexDirection: 'row', gap: 12 },
  text: { flex: 1 },
  end: { alignSelf: 'flex-end' },
});
