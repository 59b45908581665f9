import { View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, Chip, createStyles, Icon, InfoCard, Text, useTheme } from '@/design-system';
import { ScheduleTypeIcons, ScheduleTypesEnum, writtenInstant, type ScheduleItem } from '@/features/schedules';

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
  const { colors } = useTheme();
  const styles = useStyles();
  const { tipoConsulta: kind = '', dsEspecialidade, nmPrestadorFisico, nmPrestadorJuridico } = schedule;
  const { day, hour } = writtenInstant(schedule);
  const glyph = ScheduleTypeIcons[kind];
  const label = labels[kind];
  const details = (
    <Button compact onPress={viewDetailsAction} style={styles.details}>
      {t('COMMON.SEE_DETAILS')}
    </Button>
  );
  return (
    <View style={styles.card}>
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
        {hint ? (
          <DocumentsHint {...hint} text="MY_SCHEDULE.TELEHEALTH_DOCUMENTS.CLICK_TO_SEE_DOCUMENTS" placement="top">
            {details}
          </DocumentsHint>
        ) : (
          details
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  card: {
    gap: 8,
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
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  details: { marginLeft: 'auto' },
}));
