import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useNetworkStatus } from '@/core/platform/network';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { capitalizeFirstLetters, fixPlanTypeText, getFirstName, memberName } from '@/core/utils';
import { Icon, Text, useTheme } from '@/design-system';

import { chooseBeneficiary } from '../chooseBeneficiary';
import { goTo } from '../moves';
import { Screens } from '../names';
import { HeaderPill } from './HeaderPill';

/**
 * Shows the name of the chosen beneficiary, and opens the profile. Without a network it opens the choice among the
 * stored cards.
 */
export function UserChip() {
  const { colors } = useTheme();
  const { selectedBeneficiary: member } = useAuth();
  const isConnected = useNetworkStatus() === true;
  const open = () => (isConnected ? goTo(Screens.INITIAL_PROFILE) : chooseBeneficiary(false));
  const name = member ? getFirstName(memberName(member)) : t('COMPONENTS.USER_CHIP.USER');
  const plan = member ? capitalizeFirstLetters(fixPlanTypeText(member.tipoPlanoC)) : t('COMPONENTS.USER_CHIP.PLAN');
  // The screen's title needs the room: first the icons beside the words give way, then the words.
  const { width, fontScale } = useWindowDimensions();
  const room = width / fontScale;
  if (room < 340) {
    return (
      <HeaderPill aria-label={`${name}, ${plan}`} onPress={open}>
        <Icon name="account-circle-filled" size={28} color={colors.WHITE_50} />
      </HeaderPill>
    );
  }
  const hasIcons = room >= 390;
  return (
    <HeaderPill onPress={open} style={styles.pill}>
      {hasIcons && <Icon name="account-circle-filled" size={28} color={colors.WHITE_50} />}
      <View style={[styles.lines, { maxWidth: 88 * fontScale }]}>
        <Text size={12} weight={700} color="PRIMARY_CONTRAST" numberOfLines={1}>
          {name}
        </Text>
        <Text size={12} color="PRIMARY_CONTRAST" numberOfLines={1}>
          {plan}
        </Text>
      </View>
      {hasIcons && <Icon name="chevron-right-outlined" size={20} color={colors.WHITE_50} />}
    </HeaderPill>
  );
}

const styles = StyleSheet.create({
  pill: { gap: 4 },
  lines: { flexShrink: 1 },
});
