import { Image, StyleSheet } from 'react-native';

import { Images } from '@/assets/images';

import { useThemeStore } from '../theme';
import { Band, type BandProps } from './Band';

/** The band that the stacks draw above their screens. Most screens draw the `CustomHeader` of foundation themselves. */
export const CustomHeader = (props: BandProps) => <Band gap={8} {...props} />;

export interface CustomHeaderThemeProps extends BandProps {
  /** For callers that draw their own background. */
  transparentBackground?: boolean;
  /** Puts the emblem of the member's plan line into the corner. */
  shouldShowBackgroundLogo?: boolean;
}

/** The same band with the art of the member's plan line. */
export function CustomHeaderTheme({
  transparentBackground = false,
  shouldShowBackgroundLogo = false,
  ...props
}: CustomHeaderThemeProps) {
  const variant = useThemeStore(({ themeVariant }) => themeVariant);
  const art = variant === 'default' ? undefined : Images.backgroundByPlan[variant];
  return (
    <Band
      gap={6}
      isTransparent={transparentBackground}
      hasPlainActions={art !== undefined && shouldShowBackgroundLogo}
      background={
        art && (
          <>
            {!transparentBackground && (
              <Image aria-hidden source={art.frame.source} resizeMode="cover" style={styles.frame} />
            )}
            {shouldShowBackgroundLogo && <Image aria-hidden source={art.logo.source} style={styles.emblem} />}
          </>
        )
      }
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  emblem: { position: 'absolute', right: 0, bottom: 0, width: 86, height: 86 },
});
