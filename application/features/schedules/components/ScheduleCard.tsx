import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, Icon, Link, Text, Together, useTheme, type IconName } from '@/design-system';

import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';
import { ScheduleAction } from './ScheduleAction';
import { ScheduleAdvice } from './ScheduleAdvice';
import { ScheduleFrame } from './ScheduleFrame';
import { openTeleconsultationVideo } from './useTeleconsultation';

export interface ScheduleCardProps extends ViewProps {
  schedule: ScheduleItem;
  showFooterButton?: boolean;
  /** Opens the appointment's details. Without it the card does not offer them. */
  viewDetailsAction?: () => void;
  onOpenConfirmBottomDrawer?: () => void;
  /** Opens an exam's preparation. */
  openOrientationModal?: (schedule: ScheduleItem) => void;
  /** Called just before the teleconsultation opens. */
  closeBottomDrawer?: () => void;
  hasAdvice?: boolean;
}

const { EXAM, SURGERY, TELECONSULTATION } = ScheduleTypesEnum;

/** One appointment to come, with the action that fits the moment. */
export function ScheduleCard({
  schedule,
  showFooterButton = false,
  viewDetailsAction,
  onOpenConfirmBottomDrawer,
  openOrientationModal,
  closeBottomDrawer,
  hasAdvice = true,
  ...others
}: ScheduleCardProps) {
  const { tipoConsulta: kind, dsEspecialidade, nmPrestadorFisico, nmPrestadorJuridico } = schedule;
  const kindName = kind === SURGERY ? 'COMMON.SURGERY' : kind === EXAM ? 'COMMON.EXAM' : 'COMMON.APPOINTMENT';
  return (
    <ScheduleFrame schedule={schedule} {...others}>
      <Line icon="medical-services-filled" text={dsEspecialidade}>
        <Text color="GRAY_PLACEHOLDER">{t(kindName)}</Text>
      </Line>
      <Line icon="doctor-filled" text={nmPrestadorFisico} />
      <Line icon="location-on-filled" text={nmPrestadorJuridico} hasLink={kind === TELECONSULTATION}>
        {kind === TELECONSULTATION && (
          <Link color="PRIMARY" textDecoration="underline" onPress={openTeleconsultationVideo}>
            {t('COMMON.WATCH_VIDEO_ALERT')}
          </Link>
        )}
      </Line>
      {hasAdvice && <ScheduleAdvice schedule={schedule} openOrientationModal={openOrientationModal} />}
      {showFooterButton && (
        <View style={styles.footer}>
          <ScheduleAction schedule={schedule} onConfirm={onOpenConfirmBottomDrawer} onEnter={closeBottomDrawer} />
          {viewDetailsAction && (
            <Button compact edge="right" onPress={viewDetailsAction} style={styles.details}>
              {t('COMMON.SEE_DETAILS')}
            </Button>
          )}
        </View>
      )}
    </ScheduleFrame>
  );
}

interface LineProps {
  icon: IconName;
  text?: string;
  children?: ReactNode;
  hasLink?: boolean;
}

function Line({ icon, text, children, hasLink = false }: LineProps) {
  const { colors } = useTheme();
  if (!text && !children) return null;
  return (
    <Together accessible={!hasLink} style={styles.line}>
      <Icon name={icon} size={20} color={colors.PRIMARY} />
      <View style={styles.lineText}>
        {text ? (
          <Text size={16} color="GRAY_DARK">
            {ConvertTitleCase(text)}
          </Text>
        ) : null}
        {children}
      </View>
    </Together>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  lineText: { flex: 1, gap: 2 },
  // Stands at the lower edge, also where the cards beside it are higher.
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginTop: 'auto' },
  details: { marginLeft: 'auto' },
});
