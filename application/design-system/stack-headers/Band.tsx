import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';
import { companyLogo } from '@companies/RirudIvir/images';

import { IconButton } from '../foundation/IconButton';
import { Picture } from '../foundation/Picture';
import { Title } from '../foundation/Title';
import { useTheme } from '../theme';
import { SideActions } from './sideActions';

export interface BandProps {
  showSideActions?: boolean;
  goBack?: () => void;
  title?: string;
  /** There is somewhere to go back to. */
  back?: boolean;
  logoSmall?: boolean;
  /** Shows the logo even when there is a way back. */
  showLogoImage?: boolean;
}

interface Look {
  gap: number;
  isTransparent?: boolean;
  /** Stands behind everything. */
  background?: ReactNode;
  /** Keeps the background out of the side actions, which are see-through. */
  hasPlainActions?: boolean;
}

export function Band({
  showSideActions = false,
  goBack,
  title,
  back = false,
  logoSmall = true,
  showLogoImage = false,
  gap,
  isTransparent = false,
  background,
  hasPlainActions = false,
}: BandProps & Look) {
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const color = isTransparent ? 'transparent' : colors.COMPANY_COLOR || colors.PRIMARY;
  return (
    <View style={[styles.band, { paddingTop: top || 16, backgroundColor: color }]}>
      {background}
      {!back || showLogoImage ? (
        <Picture image={logoSmall ? companyLogo.header : companyLogo.headerLarge} />
      ) : (
        <View style={styles.left}>
          <IconButton borderless icon="arrow-left-filled" label={t('COMMON.GO_BACK')} color="white" onPress={goBack} />
          <Title wrap size={20} weight={600} color="WHITE" maxFontSizeMultiplier={showSideActions ? 1.2 : 1.4}>
            {title}
          </Title>
        </View>
      )}
      <View
        style={[
          styles.right,
          { gap },
          showSideActions && styles.actions,
          hasPlainActions && { backgroundColor: colors.COMPANY_COLOR },
        ]}
      >
        {showSideActions && <SideActions />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    paddingBottom: 8,
    overflow: 'hidden',
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 20 },
  right: { flexDirection: 'row', alignItems: 'center', zIndex: 1 },
  // The side actions come a moment later. Their height is kept from the start, so that the screen doesn't move.
  actions: { minHeight: 44, borderRadius: 24 },
});
