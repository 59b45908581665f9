import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, createStyles, Icon, Link, Text, useTheme, type IconName } from '@/design-system';

import { writtenInstant } from '../rules/writtenInstant';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { ScheduleAction } from './ScheduleAction';
import { ScheduleAdvice } from './ScheduleAdvice';
import { openTeleconsultationVideo } from './useTeleconsultation';

export interface ScheduleCardProps extends ViewProps {
  schedule: ScheduleItem;
  showFooterButton?: boolean;
  /** Opens the appointment's details. Without it the card does not offer them, and tells the address itself. */
  viewDetailsAction?: () => void;
  onOpenConfirmBottomDrawer?: () => void;
  /** Opens an exam's preparation. */
  openOrientationModal?: (schedule: ScheduleItem) => void;
  /** Called just before the teleconsultation opens. */
  closeBottomDrawer?: () => void;
  hasAdvice?: boolean;
}

const { EXAM, HEALTH, ODONTO, SURGERY, TELECONSULTATION, URGENCY } = ScheduleTypesEnum;

export const ScheduleTypeIcons: Partial<Record<string, IconName>> = {
  [HEALTH]: 'stethoscope',
  [TELECONSULTATION]: 'smartphone-filled',
  [URGENCY]: 'local-hospital-filled',
  [SURGERY]: 'surgical',
  [ODONTO]: 'tooth-outline',
  [EXAM]: 'needle',
};

/** An exam's address comes as one text, in capitals: "RUA DAS FLORES, 10 - CENTRO - FORTALEZA/CE". */
const writtenAddress = (text?: string) => ConvertTitleCase(text).replace(/\/[a-z]{2}$/, (state) => state.toUpperCase());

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
  const { tipoConsulta: kind, dsEspecialidade, nmPrestadorFisico, nmPrestadorJuridico } = schedule;
  const { day, hour } = writtenInstant(schedule);
  const kindName = kind === SURGERY ? 'COMMON.SURGERY' : kind === EXAM ? 'COMMON.EXAM' : 'COMMON.APPOINTMENT';
  const glyph = ScheduleTypeIcons[kind ?? ''];
  const address = schedule.addressFormated || writtenAddress(schedule.dsEnderecoPrestadorJuridico);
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
        {kind === TELECONSULTATION ? (
          <Link color="PRIMARY" textDecoration="underline" onPress={openTeleconsultationVideo}>
            {t('COMMON.WATCH_VIDEO_ALERT')}
          </Link>
        ) : (
          !viewDetailsAction && address && <Text color="GRAY_PLACEHOLDER">{address}</Text>
        )}
      </Line>
      {hasAdvice && <ScheduleAdvice schedule={schedule} openOrientationModal={openOrientationModal} />}
      {showFooterButton && (
        <View style={styles.footer}>
          <ScheduleAction schedule={schedule} onConfirm={onOpenConfirmBottomDrawer} onEnter={closeBottomDrawer} />
          {viewDetailsAction && (
            <Button compact onPress={viewDetailsAction} style={styles.details}>
              {t('COMMON.SEE_DETAILS')}
            </Button>
          )}
        </View>
      )}
    </View>
  );
}

function Line({ icon, text, children }: { icon: IconName; text?: string; children?: ReactNode }) {
  const { colors } = useTheme();
  const styles = useStyles();
  if (!text && !children) return null;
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
  details: { marginLeft: 'auto' },
}));
