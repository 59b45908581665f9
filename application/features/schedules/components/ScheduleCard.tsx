import { useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import {
  Alert,
  Button,
  createStyles,
  Icon,
  Link,
  Text,
  useTheme,
  type BottomDrawerHandle,
  type IconName,
} from '@/design-system';

import { appointmentInstant } from '../rules/appointmentInstant';
import { presenceEvents } from '../rules/presenceEvents';
import {
  checkScheduleTimesToGo,
  ConfirmAppointmentTimerOptions,
  isWithin,
  teleconsultationPortalTimerOptions,
  useTimely,
} from '../rules/timeWindows';
import { writtenInstant } from '../rules/writtenInstant';
import { ScheduleTypesEnum } from '../services/records';
import { SurgeryPreparationDrawer } from './SurgeryPreparationDrawer';
import type { ScheduleCardProps } from './types';
import { openTeleconsultationVideo, useTeleconsultation } from './useTeleconsultation';

const { EXAM, HEALTH, ODONTO, SURGERY, TELECONSULTATION, URGENCY } = ScheduleTypesEnum;

export const ScheduleTypeIcons: Partial<Record<string, IconName>> = {
  [HEALTH]: 'stethoscope',
  [TELECONSULTATION]: 'smartphone-filled',
  [URGENCY]: 'local-hospital-filled',
  [SURGERY]: 'surgical',
  [ODONTO]: 'tooth-outline',
  [EXAM]: 'needle',
};

/** One appointment to come, with the action that fits the moment. */
export function ScheduleCard({
  schedule,
  showFooterButton = false,
  viewDetailsAction,
  onOpenConfirmBottomDrawer,
  openOrientationModal,
  closeBottomDrawer,
  hasAdvice = true,
  style,
  ...others
}: ScheduleCardProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const preparation = useRef<BottomDrawerHandle>(null);
  const enterTeleconsultation = useTeleconsultation(closeBottomDrawer);
  const { tipoConsulta: kind, dsEspecialidade, nmPrestadorFisico, nmPrestadorJuridico } = schedule;
  const instant = appointmentInstant(schedule);
  const isTeleconsultation = kind === TELECONSULTATION;
  const isRoomOpen = useTimely(() => isTeleconsultation && isWithin(teleconsultationPortalTimerOptions, instant));
  const isNear = useTimely(() => isWithin(ConfirmAppointmentTimerOptions, instant));
  const isSurgeryOpen = useTimely(() => checkScheduleTimesToGo(schedule.dtConsulta).showSurgeryActions);
  const { day, hour } = writtenInstant(schedule);

  const advice = () => {
    if (kind === EXAM) {
      const textLink = openOrientationModal && {
        text: t('COMMON.SEE_ORIENTATIONS'),
        onPress: () => openOrientationModal(schedule),
      };
      return <Alert textSize={14} text={t('COMMON.ALERT_EXAM_ATTENTION')} textLink={textLink} />;
    }
    if (kind === SURGERY) {
      const textLink = { text: t('COMMON.SEE_PREPARATION_GUIDE'), onPress: () => preparation.current?.open() };
      return <Alert textSize={14} text={t('COMMON.SURGERY_PREPARATION_ALERT')} textLink={textLink} />;
    }
    if (!isTeleconsultation) return null;
    const key = isRoomOpen ? 'MY_SCHEDULE.TELECONSULTATION_RELEASED' : 'COMMON.SHORT_TELECONSULTATION_ALERT';
    return <Alert textSize={14} text={t(key)} />;
  };

  const action = () => {
    if (isRoomOpen) {
      return (
        <Button
          mode="contained"
          compact
          contentStyle={styles.action}
          onPress={() => enterTeleconsultation(schedule.urlconsulta)}
        >
          {t('COMMON.ACCESS_TELECONSULTATION')}
        </Button>
      );
    }
    if (schedule.confirmado) {
      if (kind !== SURGERY && !isNear) return null;
      return (
        <View style={styles.confirmed}>
          <Icon name="check-circle-filled" size={18} color={colors.GREEN_DARK} />
          <Text weight={600} color="GREEN_DARK" wrap>
            {t('COMMON.CONFIRMED_PRESENCE')}
          </Text>
        </View>
      );
    }
    if (kind === SURGERY ? !isSurgeryOpen : !isNear) return null;
    const confirm = () => {
      onOpenConfirmBottomDrawer?.();
      void RegisterEvent(presenceEvents.CLICK_CONFIRM_SCHEDULE);
    };
    return (
      <Button mode="outlined" compact contentStyle={styles.action} onPress={confirm}>
        {t('COMMON.CONFIRM_PRESENCE')}
      </Button>
    );
  };

  const kindName = kind === SURGERY ? 'COMMON.SURGERY' : kind === EXAM ? 'COMMON.EXAM' : 'COMMON.APPOINTMENT';
  const glyph = ScheduleTypeIcons[kind ?? ''];
  return (
    <View style={[styles.card, style]} {...others}>
      <View style={styles.head}>
        <Text size={16} weight={600} color="GRAY_DARK" style={styles.when}>
          {hour ? `${day} ${t('COMMON.TO_THE')} ${hour}` : day}
        </Text>
        {glyph && (
          <View style={styles.badge}>
            <Icon name={glyph} size={20} color={colors.PRIMARY} />
          </View>
        )}
      </View>
      <Line icon="medical-services-filled" text={dsEspecialidade}>
        <Text color="GRAY_PLACEHOLDER">{t(kindName)}</Text>
      </Line>
      <Line icon="doctor-filled" text={nmPrestadorFisico} />
      <Line icon="location-on-filled" text={nmPrestadorJuridico}>
        {isTeleconsultation && (
          <Link color="PRIMARY" textDecoration="underline" onPress={openTeleconsultationVideo}>
            {t('COMMON.WATCH_VIDEO_ALERT')}
          </Link>
        )}
      </Line>
      {hasAdvice && advice()}
      {showFooterButton && (
        <View style={styles.footer}>
          {action()}
          {viewDetailsAction && (
            <Button compact onPress={viewDetailsAction} style={styles.details}>
              {t('COMMON.SEE_DETAILS')}
            </Button>
          )}
        </View>
      )}
      {hasAdvice && kind === SURGERY && (
        <SurgeryPreparationDrawer modalRef={preparation} onClose={() => preparation.current?.close()} />
      )}
    </View>
  );
}

function Line({ icon, text, children }: { icon: IconName; text?: string; children?: ReactNode }) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <Icon name={icon} size={20} color={colors.PRIMARY} />
      <View style={styles.lineText}>
        {text ? (
          <Text size={16} color="GRAY_DARK">
            {ConvertTitleCase(text)}
          </Text>
        ) : null}
        {children}
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    gap: 12,
    padding: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.GRAY_BORDER,
    backgroundColor: colors.WHITE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  when: { flex: 1 },
  badge: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.ICON_PRIMARY_BG,
  },
  line: { flexDirection: 'row', gap: 12 },
  lineText: { flex: 1, gap: 2 },
  // Stands at the lower edge, also where the cards beside it are higher.
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 'auto' },
  action: { paddingHorizontal: 12 },
  confirmed: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: colors.GREEN_10,
  },
  details: { marginLeft: 'auto' },
}));
