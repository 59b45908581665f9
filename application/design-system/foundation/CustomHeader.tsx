import { createContext, useContext, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/core/translations';
import { useBackGuard } from '@/navigation/moves';
import { companyLogo } from '@companies/RirudIvir/images';

import type { ThemeColor } from '../theme';
import type { IconName } from './Icon';
import { IconButton } from './IconButton';
import { Picture } from './Picture';
import { Title } from './Title';

export interface CustomHeaderProps extends ViewProps {
  title?: string;
  customTitleColor?: ThemeColor;
  leftButtonAction?: () => void;
  rightButtonAction?: () => void;
  customIcon?: IconName;
  customIconColor?: string;
  /** Stands under the title. */
  footer?: ReactNode;
  showLogoImage?: boolean;
  logoSmall?: boolean;
  noTopMargin?: boolean;
}

/** Whether the member has to wait in this screen for an answer. Undefined where that never happens. */
export const Held = createContext<boolean | undefined>(undefined);

/** Holds the phone's way back. It stands there before it is needed, so that it comes before the screen's own guard. */
function HeldBack({ isHeld }: { isHeld: boolean }) {
  useBackGuard(isHeld ? () => undefined : undefined);
  return null;
}

/** The band at the top of a screen: way back, title, one action. */
export function CustomHeader({
  title,
  customTitleColor = 'WHITE',
  leftButtonAction,
  rightButtonAction,
  customIcon = 'close-filled',
  customIconColor = 'white',
  footer,
  showLogoImage,
  logoSmall = true,
  noTopMargin,
  style,
  ...others
}: CustomHeaderProps) {
  const { top } = useSafeAreaInsets();
  const isHeld = useContext(Held);
  // `disabled` would turn a white icon dark.
  const held = isHeld && ({ 'aria-disabled': true, onPress: undefined, style: styles.held } as const);
  return (
    <View style={[styles.band, { paddingTop: 8 + (noTopMargin ? 0 : top) }, style]} {...others}>
      {showLogoImage ? (
        <Picture image={logoSmall ? companyLogo.header : companyLogo.headerLarge} />
      ) : (
        <View style={styles.row}>
          <View style={styles.left}>
            {leftButtonAction && (
              <IconButton
                borderless
                icon="arrow-left-filled"
                label={t('COMMON.GO_BACK')}
                color="white"
                onPress={leftButtonAction}
                {...held}
              />
            )}
            {title ? (
              <Title size={20} weight={600} bold wrap color={customTitleColor} maxFontSizeMultiplier={1.4}>
                {title}
              </Title>
            ) : null}
          </View>
          {rightButtonAction && (
            <IconButton
              borderless
              icon={customIcon}
              label={t('COMMON.CLOSE')}
              color={customIconColor}
              onPress={rightButtonAction}
              {...held}
            />
          )}
        </View>
      )}
      {footer && <View style={styles.footer}>{footer}</View>}
      {isHeld !== undefined && <HeldBack isHeld={isHeld} />}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  left: { flexDirection: 'row', alignItems: 'center', gap: 24, flexShrink: 1 },
  footer: { marginTop: 28 },
  held: { opacity: 0.5 },
});
