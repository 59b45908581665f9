import { StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '@/core/translations';

import { Button, type ButtonProps } from '../../foundation/Button';
import { Text } from '../../foundation/Text';
import { useTheme } from '../../theme';
import { shadow } from './panel';

export type FiltersButtonProps = Omit<ButtonProps, 'children'> & {
  /** how many filters are on */
  badge?: number;
  /** what the filters say in short, such as a distance */
  badgeText?: string;
  text?: string;
  hasShadow?: boolean;
};

/** Opens the filters of a list. */
export function FiltersButton({ badge, badgeText, text, hasShadow = false, style, ...others }: FiltersButtonProps) {
  const { colors } = useTheme();
  return (
    <View>
      <Button
        style={[{ backgroundColor: colors.PRIMARY_SHADE_12P }, hasShadow && shadow, style]}
        color={colors.PRIMARY}
        contentStyle={styles.content}
        {...others}
      >
        {text || t('COMMON.FILTERS')}
      </Button>
      {badge ? <Badge text={String(badge)} size={16} style={styles.count} /> : null}
      {badgeText ? <Badge text={badgeText} size={18} style={styles.note} /> : null}
    </View>
  );
}

function Badge({ text, size, style }: { text: string; size: number; style: ViewStyle }) {
  const { colors } = useTheme();
  return (
    <View
      style={[
        styles.badge,
        { minWidth: size, minHeight: size, borderRadius: size / 2, backgroundColor: colors.RED_MID },
        style,
      ]}
    >
      <Text size={size === 16 ? 10 : 12} weight={600} color="WHITE" maxFontSizeMultiplier={1.2}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  badge: {
    position: 'absolute',
    right: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    pointerEvents: 'none',
  },
  count: { top: 0 },
  note: { top: -4 },
});
