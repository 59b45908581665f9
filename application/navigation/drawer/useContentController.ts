import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { useNetworkStatus } from '@/core/platform/network';
import { useAuth, useCanceledContract, useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';
import { useToast, type IconName, type OptionRow } from '@/design-system';

import { goTo } from '../moves';
import { HelpScreens, MyProfileV2Screens, Navigators } from '../names';
import { useHasSeenCompleteAlert } from './completeAlert';
import { useDrawer } from './useDrawer';
import { useProfileProgress } from './useProfileProgress';

interface Shortcut {
  label: string;
  icon: IconName;
  onPress: () => void;
}

export function useContentController() {
  const { isOpen, close } = useDrawer();
  const { selectedBeneficiary } = useAuth();
  const { createToast } = useToast();
  const { isWithoutRight = false } = useIsWithoutRights();
  const isConnected = useNetworkStatus() === true;
  const { percentage: progress } = useProfileProgress();
  const hasSeenComplete = useHasSeenCompleteAlert({
    code: selectedBeneficiary?.cdUsuarioC,
    isOpen,
    percentage: progress,
  });
  const isIncomplete = progress !== undefined && progress < 100;

  const leadTo = (route: string, screen?: string) => () => {
    // Without a network the app shows only the member card.
    if (!isConnected) return createToast({ title: t('PROFILE_DRAWER.WITHOUT_NETWORK') });
    close();
    goTo(route, screen);
  };
  const toProfile = (screen: string) => leadTo(Navigators.MY_PROFILE_V2_NAVIGATOR, screen);

  const hasToken = isConnected && appBrand === BrandsTypeEnum.RIRUDIVIR;
  const buttonsItems: Shortcut[] = [
    ...(hasToken ? [{ label: t('TOKEN.TOKEN'), icon: 'key' as const, onPress: leadTo(Navigators.TOKEN_SCREEN) }] : []),
    {
      label: t('HELP.HELP_TEXT'),
      icon: 'help-default',
      onPress: leadTo(Navigators.HELP_NAVIGATOR, HelpScreens.START),
    },
  ];
  const options: OptionRow[] = [
    {
      title: t('MY_PROFILE.REGISTRATION_DATA'),
      icon: 'person-outline',
      hasNotification: isIncomplete,
      onPress: toProfile(MyProfileV2Screens.REGISTRATION_DATA),
    },
    {
      title: t('MY_PROFILE.LOGIN_AND_PRIVACY'),
      icon: 'shield-encrypted',
      onPress: toProfile(MyProfileV2Screens.LOGIN_AND_PRIVACY),
    },
    { title: t('MY_PROFILE.SETTINGS'), icon: 'settings', onPress: toProfile(MyProfileV2Screens.SETTINGS) },
  ];

  return {
    isDrawerOpen: isOpen,
    isWithoutRight,
    canceledContract: useCanceledContract(),
    progress,
    shouldShowAlert: isIncomplete || (progress === 100 && hasSeenComplete === false),
    buttonsItems,
    options,
  };
}
