import { Pressable, StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, Chip, InfoCard } from '@/design-system';
import { ScheduleFrame, ScheduleTypesEnum, type ScheduleItem } from '@/features/schedules';

import { isRemote } from '../history/isRemote';
import { DocumentsHint } from './DocumentsHint';

interface ScheduleCardHistoryProps {
  schedule: ScheduleItem;
  viewDetailsAction: () => void;
  /** Given for the card that the hint points at. */
  hint?: { isVisible: boolean; onClose: () => void };
}

const { HEALTH, TELECONSULTATION, URGENCY, SURGERY } = ScheduleTypesEnum;
const labels: Partial<Record<string, TextKey>> = {
  [URGENCY]: 'COMMON.DIGITAL_URGENCY',
  [TELECONSULTATION]: 'SCHEDULE_HISTORY.ELETIVE_TELECONSULTATION',
  [HEALTH]: 'COMMON.LOCAL_CONSULTATION',
  [SURGERY]: 'COMMON.SURGERY',
};

/** One past appointment. */
export function ScheduleCardHistory({ schedule, viewDetailsAction, hint }: ScheduleCardHistoryProps) {
  const { tipoConsulta: kind = '', dsEspecialidade, nmPrestadorFisico, nmPrestadorJuridico } = schedule;
  const label = labels[kind];
  const details = (
    <Button compact onPress={viewDetailsAction}>
      {t('COMMON.SEE_DETAILS')}
    </Button>
  );
  return (
    // Screen readers and the keyboard reach the button; the card around it is a larger place to touch.
    <Pressable accessible={false} tabIndex={-1} onPress={viewDetailsAction}>
      <ScheduleFrame schedule={schedule} hasShortYear style={styles.card}>
        {dsEspecialidade ? <InfoCard icon="medical-services-filled" text={ConvertTitleCase(dsEspecialidade)} /> : null}
        {nmPrestadorFisico ? <InfoCard icon="doctor-filled" text={ConvertTitleCase(nmPrestadorFisico)} /> : null}
        {nmPrestadorJuridico ? (
          <InfoCard
            icon={isRemote(schedule) ? 'remember-me-filled' : 'location-on-filled'}
            text={ConvertTitleCase(nmPrestadorJuridico)}
          />
        ) : null}
        <View style={styles.footer}>
          {label && <Chip>{t(label)}</Chip>}
          <View style={styles.details}>
            {hint ? (
              <DocumentsHint {...hint} text="MY_SCHEDULE.TELEHEALTH_DOCUMENTS.CLICK_TO_SEE_DOCUMENTS" placement="top">
                {details}
              </DocumentsHint>
            ) : (
              details
            )}
          </View>
        </View>
      </ScheduleFrame>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  // In line with the card, as by a button's `edge`: the hint draws the button anew, and needs its whole width.
  details: { marginLeft: 'auto', marginRight: -8 },
});
