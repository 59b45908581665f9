import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { Button, type ButtonProps } from '../../foundation/Button';
import { Text } from '../../foundation/Text';
import '../../foundation/texts';
import { useTheme } from '../../theme';
import { shadow } from './panel';

export type FiltersButtonProps = Omit<ButtonProps, 'children'> & {
  /** how many filters are on */
  badge?: number;
  /** what the filters say in short, such as a distance: stands in the badge */
  badgeText?: string;
  text?: string;
  hasShadow?: boolean;
};

/** Opens the filters of a list. */
export function FiltersButton({ badge, badgeText, text, hasShadow = false, style, ...others }: FiltersButtonProps) {
  const { colors } = useTheme();
  const label = text || t('COMMON.FILTERS');
  return (
    <View>
      <Button
        aria-label={
          badge ? t('LAYOUT.FILTERS_ON', { filters: label, count: badge }) : badgeText && `${label} ${badgeText}`
        }
        style={[{ backgroundColor: colors.PRIMARY_SHADE_12P }, hasShadow && shadow, style]}
        color={colors.PRIMARY}
        contentStyle={styles.content}
        {...others}
      >
        {label}
      </Button>
      {badge || badgeText ? <Badge top={badgeText ? -4 : 0}>{badgeText ?? badge}</Badge> : null}
    </View>
  );
}

function Badge({ top, children }: { top: number; children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { top, backgroundColor: colors.RED_MID }]}>
      <Text aria-hidden size={10} weight={600} color="WHITE" maxFontSizeMultiplier={1.2}>
        {children}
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
    minWidth: 16,
    minHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    pointerEvents: 'none',
  },
});
