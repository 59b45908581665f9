import { StyleSheet, View } from 'react-native';

import { capitalizeOnlyFirstLetter } from '@/core/utils';

import { Text } from '../foundation/Text';
import { useTheme } from '../theme';
import { formatDateTimeline } from './timelineDates';

export interface TimelineProps {
  /** The newest first. */
  data: { title: string; date?: string }[];
  disableCapitalize?: boolean;
  flexibleText?: boolean;
}

/** What happened, step by step. */
export function Timeline({ data, disableCapitalize = false, flexibleText = false }: TimelineProps) {
  const { colors } = useTheme();
  const entries = data.map(({ title, date }, index) => {
    const last = index === data.length - 1;
    return (
      <View key={`${title}${date}${index}`}>
        <View style={styles.row}>
          <View style={styles.column}>
            <View style={[styles.dot, { backgroundColor: colors.GRAY_TIMELINE }]} />
          </View>
          <Text size={16} weight={400} color="GRAY_DARK" style={flexibleText ? styles.wide : styles.title}>
            {disableCapitalize ? title : capitalizeOnlyFirstLetter(title)}
          </Text>
        </View>
        <View style={[styles.row, styles.second]}>
          <View style={styles.column}>
            {!last && <View style={[styles.line, { backgroundColor: colors.GRAY_TIMELINE }]} />}
          </View>
          <Text size={14} color="GRAY_66" style={styles.date}>
            {formatDateTimeline(date)}
          </Text>
        </View>
      </View>
    );
  });
  return <View>{entries}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  second: { alignItems: 'stretch' },
  column: { width: 20, alignItems: 'center' },
  dot: { width: 4, height: 4, borderRadius: 2 },
  line: { width: 1, flex: 1, maxHeight: 38 },
  title: { flexShrink: 1 },
  wide: { flex: 1 },
  date: { marginBottom: 16 },
});
