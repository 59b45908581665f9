import type { NativeStackHeaderProps } from '@react-navigation/native-stack';

import { CustomHeader, CustomHeaderTheme } from './CustomHeader';

interface Way {
  navigation: { goBack: () => void };
  back?: { title?: string };
}

interface SignedOffProps extends Way, Pick<NativeStackHeaderProps, 'options' | 'route'> {
  logoSmall?: boolean;
  showLogoImage?: boolean;
}

/** A stack's header for `screenOptions.header`: the logo, or the way back with the route's own title. */
export function HeaderSignedOff({ navigation, options, route, back, logoSmall = true, showLogoImage }: SignedOffProps) {
  const { headerTitle, title = route.name } = options;
  return (
    <CustomHeader
      goBack={() => navigation.goBack()}
      back={back !== undefined}
      title={typeof headerTitle === 'string' ? headerTitle : title}
      logoSmall={logoSmall}
      showLogoImage={showLogoImage}
    />
  );
}

interface SignedInProps extends Way {
  showSideActions?: boolean;
}

const signedIn = ({ navigation, back, showSideActions = true }: SignedInProps) => ({
  goBack: () => navigation.goBack(),
  back: back !== undefined,
  title: back?.title ?? '',
  showSideActions,
});

/** A stack's header for members: the logo, or the way back with the title of the screen that it leads to. */
export const HeaderSignedIn = (props: SignedInProps) => <CustomHeader {...signedIn(props)} />;

interface SignedInThemeProps extends SignedInProps {
  shouldShowBackgroundLogo?: boolean;
}

export const HeaderSignedInTheme = ({ shouldShowBackgroundLogo, ...props }: SignedInThemeProps) => (
  <CustomHeaderTheme {...signedIn(props)} shouldShowBackgroundLogo={shouldShowBackgroundLogo} />
);
