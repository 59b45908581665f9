import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';
import { Icon, Link, Text, useTheme, type IconName } from '@/design-system';

export type InfoRow = readonly [icon: IconName, text: string, subText?: string];

interface Props {
  title: string;
  data?: readonly InfoRow[];
  /** Opens the step in which this can be changed. */
  onEdit?: () => void;
  /** Whether it is already inside a card, and so needs none of its own. */
  isPlain?: boolean;
  children?: ReactNode;
}

/** A title with a few facts below. */
export function SectionInfo({ title, data = [], onEdit, isPlain, children }: Props) {
  const { colors } = useTheme();
  return (
    <View style={[styles.section, !isPlain && [styles.card, { backgroundColor: colors.WHITE }]]}>
      <View style={styles.head}>
        <Text weight={600} color="GRAY_TITLE" wrap>
          {title}
        </Text>
        {onEdit && (
          <Link color="PRIMARY" weight={600} aria-label={`${t('COMMON.ALTER')} ${title}`} onPress={onEdit}>
            {t('COMMON.ALTER')}
          </Link>
        )}
      </View>
      {data.map(([icon, line, subText], index) => (
        <View key={index} style={styles.line}>
          <Icon name={icon} size={20} color={colors.PRIMARY} />
          <View style={styles.text}>
            <Text size={16} color="GRAY_DARK">
              {line}
            </Text>
            {subText ? <Text color="GRAY_66">{subText}</Text> : null}
          </View>
        </View>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16 },
  card: { padding: 16, borderRadius: 8 },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  line: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
