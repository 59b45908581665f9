import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { createTopTabs, CustomHeader, useTheme } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { MyReferralsScreensEnum } from '@/navigation/names';

import { MyReferralsTaggingEnum as events } from '../events';
import { MyReferralsHistoryScreen } from '../screens/MyReferralsHistoryScreen';
import { MyReferralsOnGoingScreen } from '../screens/MyReferralsOnGoingScreen';

const { HOME, ON_GOING, HISTORY } = MyReferralsScreensEnum;
const Stack = createNativeStackNavigator();
const Tabs = createTopTabs();

function MyReferralsTabsNavigator() {
  return (
    <Tabs.Navigator>
      <Tabs.Screen
        name={ON_GOING}
        component={MyReferralsOnGoingScreen}
        options={{ title: t('MY_REFERRALS.TABS.ON_GOING') }}
        listeners={{ tabPress: () => void RegisterEvent(events.CLICK_IN_PROGRESS_TAB) }}
      />
      <Tabs.Screen
        name={HISTORY}
        component={MyReferralsHistoryScreen}
        options={{ title: t('MY_REFERRALS.TABS.HISTORY') }}
        listeners={{ tabPress: () => void RegisterEvent(events.CLICK_HISTORY_TAB) }}
      />
    </Tabs.Navigator>
  );
}

function MyReferralsHomeNavigatorHeader() {
  const { colors } = useTheme();
  const leave = () => {
    void RegisterEvent(events.CLICK_BACK_REFERRALS);
    goBack();
  };
  return (
    <CustomHeader
      title={t('MY_REFERRALS.TITLE')}
      leftButtonAction={leave}
      style={{ backgroundColor: colors.COMPANY_COLOR }}
    />
  );
}

/** What the member was referred to. */
export function MyReferralsNavigator() {
  return (
    <Stack.Navigator screenOptions={{ header: MyReferralsHomeNavigatorHeader }}>
      <Stack.Screen name={HOME} component={MyReferralsTabsNavigator} />
    </Stack.Navigator>
  );
}
