import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles, Icon, Text, useTheme, type IconName, type ThemeColor } from '@/design-system';

const looks = {
  stored: ['check-default', 'WHITE', 'GREEN_MAIN', 'GRAY_DARK', 'GRAY_DARK'],
  pending: ['upload-file-filled', 'PRIMARY', 'PRIMARY_SHADE', 'GRAY_DARK', 'GRAY_PLACEHOLDER'],
  failed: ['upload-file-filled', 'RED_MID', 'RED_LIGHTER', 'RED_MID', 'RED_MID'],
} satisfies Record<string, [IconName, ThemeColor, ThemeColor, ThemeColor, ThemeColor]>;

interface Props {
  look: keyof typeof looks;
  name: string;
  /** What stands under the name. */
  line: string;
  /** At the right end. */
  children?: ReactNode;
}

export function FileRow({ look, name, line, children }: Props) {
  const styles = useStyles();
  const { colors } = useTheme();
  const [glyph, glyphColor, plate, nameColor, lineColor] = looks[look];
  return (
    <View style={styles.row}>
      <View style={[styles.plate, { backgroundColor: colors[plate] }]}>
        <Icon name={glyph} size={24} color={colors[glyphColor]} />
      </View>
      <View style={styles.texts}>
        <Text size={16} color={nameColor}>
          {name}
        </Text>
        <Text size={14} color={lineColor} aria-live="polite">
          {line}
        </Text>
      </View>
      {children}
    </View>
  );
}

const useStyles = createStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.WHITE,
  },
  plate: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: 2 },
}));
