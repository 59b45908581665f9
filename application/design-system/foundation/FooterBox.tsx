import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';

import { useTheme } from '../theme';
import { SafeBottomAreaView } from './SafeBottomAreaView';

export interface FooterBoxProps {
  children?: ReactNode;
  showBorder?: boolean;
  /** Lays the content out side by side. */
  row?: boolean;
  hideSafeBottomAreaView?: boolean;
  /** On iOS: no room for the bar at the bottom of the phone, as while the keyboard covers it. */
  hideIosBottomSpace?: boolean;
}

/** The bar at the bottom of a screen. */
export function FooterBox({
  children,
  showBorder = true,
  row = false,
  hideSafeBottomAreaView = false,
  hideIosBottomSpace = false,
}: FooterBoxProps) {
  const { colors } = useTheme();
  const content = <View style={{ width: '100%', flexDirection: row ? 'row' : 'column' }}>{children}</View>;
  const noBottomSpace = hideSafeBottomAreaView || (Platform.OS === 'ios' && hideIosBottomSpace);
  return (
    <View
      style={{
        width: '100%',
        minHeight: 58,
        paddingVertical: 8,
        paddingHorizontal: 16,
        backgroundColor: colors.WHITE,
        borderTopWidth: showBorder ? 1 : 0,
        borderTopColor: colors.GRAY_BORDER,
      }}
    >
      {noBottomSpace ? content : <SafeBottomAreaView>{content}</SafeBottomAreaView>}
    </View>
  );
}
