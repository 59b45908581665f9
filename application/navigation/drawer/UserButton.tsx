import { Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { getFirstName, getInitials, memberName } from '@/core/utils';
import { appWidth, Icon, Text, useTheme } from '@/design-system';

import { useDrawer } from './useDrawer';

/** The button that opens the profile drawer. It has a mark as long as the member's profile is incomplete. */
export function UserButton({ hasNotCompletedProfile = false }: { hasNotCompletedProfile?: boolean }) {
  const { colors } = useTheme();
  const { selectedBeneficiary } = useAuth();
  const { open } = useDrawer();
  const { fontScale } = useWindowDimensions();
  // With large letters or in a small window the screen's title needs this room.
  const isTight = appWidth / fontScale < 340;
  // Elsewhere the name leaves enough for the title "Benefícios" beside it.
  const maxWidth = Math.min(96, appWidth - 194 - 94 * fontScale);
  const name = memberName(selectedBeneficiary);
  const shortName = getFirstName(name);
  const mark = hasNotCompletedProfile && t('PROFILE_CHANGE_DATA.ALERT_PROGRESS.INCOMPLETE_PROFILE.TITLE');
  return (
    <Pressable
      role="button"
      aria-label={[t('PROFILE_DRAWER.TITLE'), shortName, mark].filter(Boolean).join(', ')}
      onPress={open}
      style={({ pressed }) => [styles.pill, { backgroundColor: colors.WHITE_20 }, pressed && styles.pressed]}
    >
      <View style={[styles.ring, gradient(colors.YELLOW_GRADIENT, colors.RED_GRADIENT)]}>
        <View style={[styles.disc, { backgroundColor: colors.PRIMARY_700 }]}>
          <Text size={16} weight={400} color="WHITE" maxFontSizeMultiplier={1}>
            {getInitials(name)}
          </Text>
        </View>
        {hasNotCompletedProfile && <View style={[styles.badge, { backgroundColor: colors.RED_MID }]} />}
      </View>
      {!isTight && (
        <Text size={12} lineHeight={16} bold color="WHITE" numberOfLines={1} style={[styles.name, { maxWidth }]}>
          {shortName}
        </Text>
      )}
      <Icon name="arrow-down-filled" size={20} color={colors.WHITE_50} style={styles.arrow} />
    </Pressable>
  );
}

/** Phones and browsers have different names for this style. */
function gradient(from: string, to: string): ViewStyle {
  const image = `linear-gradient(to top right, ${from}, ${to})`;
  return { experimental_backgroundImage: image, ...{ backgroundImage: image } };
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingRight: 4, borderRadius: 24 },
  pressed: { opacity: 0.75 },
  ring: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  name: { flexShrink: 1 },
  // Its sign is half as wide as its room.
  arrow: { marginHorizontal: -6 },
  badge: { position: 'absolute', top: 0, right: 0, width: 12, height: 12, borderRadius: 6 },
});
