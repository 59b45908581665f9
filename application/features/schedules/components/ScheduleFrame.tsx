import { View, type ViewProps } from 'react-native';

import { ConvertTitleCase } from '@/core/utils';
import { About, createStyles, Icon, Text, useTheme, type IconName } from '@/design-system';

import { useWrittenMoment } from '../rules/timeWindows';
import { ScheduleTypesEnum, type ScheduleItem } from '../services/records';

const { EXAM, HEALTH, ODONTO, SURGERY, TELECONSULTATION, URGENCY } = ScheduleTypesEnum;

const glyphs: Partial<Record<string, IconName>> = {
  [HEALTH]: 'stethoscope',
  [TELECONSULTATION]: 'smartphone-filled',
  [URGENCY]: 'local-hospital-filled',
  [SURGERY]: 'surgical',
  [ODONTO]: 'tooth-outline',
  [EXAM]: 'needle',
};

interface ScheduleFrameProps extends ViewProps {
  schedule: ScheduleItem;
  /** "05/03/25" */
  hasShortYear?: boolean;
}

/** The card of one appointment, headed by its hour and the sign of its kind. */
export function ScheduleFrame({ schedule, hasShortYear = false, style, children, ...others }: ScheduleFrameProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const glyph = glyphs[schedule.tipoConsulta ?? ''];
  const moment = useWrittenMoment(schedule);
  const when = hasShortYear ? moment.replace('/20', '/') : moment;
  return (
    <About value={[ConvertTitleCase(schedule.dsEspecialidade), when].filter(Boolean).join(', ')}>
      <View style={[styles.card, style]} {...others}>
        <View style={styles.head}>
          <Text size={16} weight={600} color="GRAY_DARK" style={styles.when}>
            {when}
          </Text>
          {glyph && (
            <View style={styles.badge}>
              <Icon name={glyph} size={20} color={colors.PRIMARY} />
            </View>
          )}
        </View>
        {children}
      </View>
    </About>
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
}));
