import { useState } from 'react';
import { View } from 'react-native';

import { t } from '@/core/translations';
import { Button, createStyles, Text, useTheme } from '@/design-system';

import type { OpeningHoursDay } from '../records';
import { findToday, formatDayName, shiftsOf } from './openingHours';

/** When a unit opens: today, or all days. */
export function AccordionOpeningHours({ data }: { data: readonly OpeningHoursDay[] }) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const today = findToday(data);
  const days = isOpen ? data.filter(({ nmDiaSemana }) => nmDiaSemana) : today ? [today] : [];
  return (
    <View style={styles.box}>
      <View style={styles.days}>
        <Text role="heading" size={16} weight={600} color="GRAY_DARK">
          {t('COMPONENTS.GUIDE_FLOW.ACCORDION_OPENING_HOURS.OPENING_HOURS')}
        </Text>
        {days.map((day, at) => (
          <DayRow key={at} day={day} />
        ))}
      </View>
      <View style={styles.foot}>
        <Button
          compact
          aria-expanded={isOpen}
          icon={isOpen ? 'expand-less-filled' : 'expand-more-filled'}
          onPress={() => setIsOpen(!isOpen)}
        >
          {t(isOpen ? 'COMMON.SEE_LESS' : 'COMMON.SEE_MORE')}
        </Button>
      </View>
    </View>
  );
}

function DayRow({ day }: { day: OpeningHoursDay }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const shifts = shiftsOf(day);
  const isOpen = shifts.length > 0;
  return (
    <View style={styles.day}>
      <View style={styles.name}>
        <View style={[styles.dot, { backgroundColor: isOpen ? colors.GREEN_70 : colors.ERROR_DARK }]} />
        <Text wrap color="GRAY_DARK">
          {formatDayName(day.nmDiaSemana ?? '')}
        </Text>
      </View>
      <View>
        {(isOpen ? shifts : [t('COMPONENTS.GUIDE_FLOW.ACCORDION_OPENING_HOURS.CLOSED')]).map((line) => (
          <Text key={line} textAlign="right" color="GRAY_DARK">
            {line}
          </Text>
        ))}
      </View>
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  box: { borderWidth: 1, borderRadius: 8, borderColor: colors.GRAY_BORDER },
  days: { gap: 12, padding: 16 },
  day: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  foot: { alignItems: 'flex-end', paddingHorizontal: 8, borderTopWidth: 1, borderColor: colors.GRAY_BORDER },
}));
