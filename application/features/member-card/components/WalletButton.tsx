import { Pressable, StyleSheet, type PressableProps } from 'react-native';

import { Path, Rect, Svg } from '@/core/platform/svg';
import { t } from '@/core/translations';
import { Text } from '@/design-system';

/** Adds the card to the phone's wallet. */
export function WalletButton({ disabled, ...others }: Omit<PressableProps, 'style' | 'children'>) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      aria-busy={disabled === true}
      style={({ pressed }) => [styles.badge, (pressed || disabled) && styles.faded]}
      {...others}
    >
      <Cards />
      <Text size={15} lineHeight={18} weight={600} color="WHITE" wrap>
        {t('USER_CARD.ADD_TO_WALLET')}
      </Text>
    </Pressable>
  );
}

/** Cards that look out of a wallet. */
function Cards() {
  return (
    <Svg width={28} height={22} viewBox="0 0 28 22" aria-hidden style={{ flexShrink: 0 }}>
      <Rect x={2} y={0.5} width={24} height={12} rx={2.5} fill="#4FC3F7" />
      <Rect x={2} y={3.5} width={24} height={12} rx={2.5} fill="#FFA726" />
      <Rect x={2} y={6.5} width={24} height={12} rx={2.5} fill="#66BB6A" />
      <Path d="M0 10h8.5c1.2 0 1.7 3 5.5 3s4.3-3 5.5-3H28v9a3 3 0 0 1-3 3H3a3 3 0 0 1-3-3z" fill="#E3EEF9" />
    </Svg>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 22,
    backgroundColor: '#1F1F1F',
  },
  faded: { opacity: 0.6 },
});
