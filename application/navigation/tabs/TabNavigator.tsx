import { createBottomTabNavigator, type BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useNavigationState } from '@react-navigation/native';
import { useEffect, useMemo, useState, type ReactElement } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { appBrand, appBrandIcon, BrandsTypeEnum, ENABLE_DENTAL_BOOKING } from '@/core/brand';
import { RegisterEvent, TabsTaggingEnum } from '@/core/reporting';
import { useAuth, useCanceledContract, useIsWithoutRights, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { forgetPress, Icon, LoadingOverlapping, Text, useTheme, useWaiting, type IconName } from '@/design-system';
import { startBooking } from '@/features/start-booking';

import { Config, disabledModules, filteredModules, FrameConfig } from '../config';
import { LoadFailed } from '../LoadFailed';
import { goTo } from '../moves';
import { Navigators, ServicesScreens } from '../names';
import { ScreenFrame } from '../ScreenFrame';
import { HomeAhead } from './HomeAhead';
import { visibleTabs } from './visibleTabs';

/** Milliseconds. Together with the start before it, nobody waits longer than ten seconds. */
const PATIENCE = 9000;

export const TabTitles: Record<string, string> = {
  [Navigators.START_NAVIGATOR]: 'Início',
  [Navigators.SERVICES_NAVIGATOR]: 'Serviços',
  [Navigators.TAB_SCHEDULE_NAVIGATOR]: 'Agendar',
  [Navigators.USER_CARD_NAVIGATOR]: 'Carteirinha',
  [Navigators.BENEFITS_NAVIGATOR]: 'Benefícios',
};

const icons: Record<string, IconName> = {
  [Navigators.START_NAVIGATOR]: 'home-filled',
  [Navigators.SERVICES_NAVIGATOR]: 'apps-filled',
  [Navigators.TAB_SCHEDULE_NAVIGATOR]: 'calendar-add-filled',
  [Navigators.USER_CARD_NAVIGATOR]: appBrandIcon,
  [Navigators.BENEFITS_NAVIGATOR]: 'sell-filled',
};

const presses: Record<string, (event: { preventDefault: () => void }) => void> = {
  [Navigators.SERVICES_NAVIGATOR]: (event) => {
    event.preventDefault();
    goTo(Navigators.SERVICES_NAVIGATOR, ServicesScreens.START, { autoFocus: false });
  },
  [Navigators.TAB_SCHEDULE_NAVIGATOR]: (event) => {
    event.preventDefault();
    startBooking();
  },
  [Navigators.USER_CARD_NAVIGATOR]: () => void RegisterEvent(TabsTaggingEnum.CLICK_CARDS),
  [Navigators.BENEFITS_NAVIGATOR]: () => void RegisterEvent(TabsTaggingEnum.CLICK_BENEFITS),
};

const unmountedWhenLeft: string[] = [Navigators.START_NAVIGATOR, Navigators.SERVICES_NAVIGATOR];
const built = filteredModules({ ...Config, ...FrameConfig }, disabledModules);

const Tab = createBottomTabNavigator();

/** The tab bar already keeps its distance from the phone's lower edge, so screens above it don't need to. */
function AboveTheBar({ children }: { children: ReactElement }) {
  const insets = useSafeAreaInsets();
  const own = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <SafeAreaInsetsContext value={own}>
      <ScreenFrame>{children}</ScreenFrame>
    </SafeAreaInsetsContext>
  );
}

interface LayoutProps {
  children: ReactElement;
  route: { key: string };
}

// Whether the tab itself is chosen. A screen that opens above the tabs changes nothing about that.
const useIsChosen = ({ key }: LayoutProps['route']) =>
  useNavigationState(({ routes, index }) => routes[index]?.key === key);

const OnlyWhileChosen = ({ children, route }: LayoutProps) => (useIsChosen(route) ? children : null);

/**
 * Browsers keep a tab drawn while another one is chosen. There the Tab key would still reach its buttons, so it is
 * hidden.
 */
const SeenWhileChosen = ({ children, route }: LayoutProps) => (
  <View style={[styles.fill, !useIsChosen(route) && styles.away]}>{children}</View>
);

// The navigator calls these as plain functions and not as components. So hooks have to be used in a component inside.
const kept = ({ children, route }: LayoutProps) => (
  <SeenWhileChosen route={route}>
    <AboveTheBar>{children}</AboveTheBar>
  </SeenWhileChosen>
);

/** Starts the tab's screens again each time the member comes back to it. */
const leftOnBlur = ({ children, route }: LayoutProps) => (
  <OnlyWhileChosen route={route}>
    <AboveTheBar>{children}</AboveTheBar>
  </OnlyWhileChosen>
);

interface Props {
  onRender?: () => void;
}

function useTabs(): string[] {
  const { infosBeneficiary, selectedPlan } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isSuspended } = useSuspendedContract();
  const { isWithoutRight = false } = useIsWithoutRights();
  return visibleTabs({
    isCancelled,
    isSuspended,
    isWithoutRight,
    isHospitalOnly: infosBeneficiary && infosBeneficiary.sideBar.flPlanoSomenteHospitalar === true,
    planType: selectedPlan?.tipoPlanoC,
    hasDentalBooking: appBrand === BrandsTypeEnum.CORVANE || ENABLE_DENTAL_BOOKING,
  }).filter((name) => built[name]);
}

function Tabs() {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const names = useTabs();
  const options = (name: string): BottomTabNavigationOptions => ({
    title: TabTitles[name],
    // iOS has no word for a tab, and the library's own is English.
    ...(Platform.OS === 'ios' && {
      tabBarAccessibilityLabel: t('TABS.POSITION', {
        title: TabTitles[name],
        position: names.indexOf(name) + 1,
        total: names.length,
      }),
    }),
    tabBarIcon: ({ size, color }) => <Icon name={icons[name]!} size={size} color={color} />,
    // The chosen tab also has a bold label, since a colour alone isn't enough. Five labels side by side have no room to
    // grow.
    tabBarLabel: ({ focused, color }) => (
      <Text
        size={12}
        weight={focused ? 700 : 400}
        customColor={color}
        allowFontScaling={false}
        numberOfLines={1}
        style={styles.label}
      >
        {TabTitles[name]}
      </Text>
    ),
  });

  return (
    <Tab.Navigator
      backBehavior="history"
      screenLayout={kept}
      // When the member comes back to a screen, screen readers are led to what they had pressed there. Here that is
      // forgotten, because they leave a tab by another one and come back by its own. The tab for bookings only opens a
      // drawer, from which they return as usual.
      screenListeners={({ route }) =>
        route.name === Navigators.TAB_SCHEDULE_NAVIGATOR ? {} : { tabPress: forgetPress }
      }
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: colors.PRIMARY,
        tabBarInactiveTintColor: colors.GRAY_PLACEHOLDER,
        tabBarStyle: { height: 62 + bottom, paddingTop: 4, paddingBottom: bottom + 4 },
      }}
    >
      {names.map((name) => (
        <Tab.Screen
          key={name}
          name={name}
          component={built[name]!.component}
          options={options(name)}
          listeners={{ tabPress: presses[name] }}
          layout={unmountedWhenLeft.includes(name) ? leftOnBlur : undefined}
        />
      ))}
    </Tab.Navigator>
  );
}

/**
 * The tabs of a signed-in member. If something isn't answered within ten seconds, they show what is stored. Without being
 * drawn anew with the navigator around it, the home would stay empty after a way there from a screen above.
 */
export function TabNavigator({ onRender }: Props) {
  const { loading, selectedBeneficiary, getInfosBeneficiary, handleSignOff } = useAuth();
  const [attempt, setAttempt] = useState(0);
  useEffect(() => onRender?.(), [onRender]);

  const hasFailed = !selectedBeneficiary && loading === loadingStatesEnum.ERROR;
  const isPending = loading === loadingStatesEnum.PENDING || (!selectedBeneficiary && !hasFailed);
  const isWaiting = useWaiting(isPending, PATIENCE, attempt);

  const retry = () => {
    setAttempt(attempt + 1);
    void getInfosBeneficiary();
  };

  if (isWaiting) {
    return (
      <>
        <LoadingOverlapping />
        <HomeAhead />
      </>
    );
  }
  if (!selectedBeneficiary) return <LoadFailed onRetry={retry} onSignOut={() => void handleSignOff()} />;
  return <Tabs />;
}

// On small phones the longest label needs the room that the library leaves at both sides.
const styles = StyleSheet.create({
  label: { marginHorizontal: -5, maxWidth: '120%' },
  fill: { flex: 1 },
  // Hidden in this way, the lists keep their rows and their position.
  away: Platform.OS === 'web' ? ({ visibility: 'hidden' } as object) : {},
});
