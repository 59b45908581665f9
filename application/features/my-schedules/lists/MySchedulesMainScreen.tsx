import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { useAuth, useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { createTopTabs, Text } from '@/design-system';
import { MyScheduleScreens } from '@/navigation/names';

import { DocumentsHint } from './DocumentsHint';
import { SchedulesHistory } from './SchedulesHistory';
import { MySchedules } from './UpcomingSchedules';
import { useHistory, useUpcoming, type Schedules } from './useSchedules';
import { useTelehealthDocumentsTutorial } from './useTelehealthDocumentsTutorial';

const Tabs = createTopTabs();

const hasSomething = ({ schedules, isLoading, isError }: Schedules) => !isLoading && (isError || schedules.length > 0);

/** Appointments to come and past ones, a tab each. */
export function MySchedulesMainScreen() {
  const { selectedBeneficiary } = useAuth();
  const { isCancelled } = useCanceledContract();
  const isFocused = useIsFocused();
  const upcoming = useUpcoming();
  const history = useHistory();
  const tutorial = useTelehealthDocumentsTutorial('Tab1');
  if (isCancelled) {
    return (
      <View style={{ flex: 1 }}>
        <Text role="heading" size={16} bold style={{ padding: 16 }}>
          {t('MY_SCHEDULE.HISTORY')}
        </Text>
        <SchedulesHistory />
      </View>
    );
  }
  const hidesTabs =
    selectedBeneficiary?.tipoPlanoC === PlanTypes.ODONTO || !(hasSomething(upcoming) || hasSomething(history));
  const isHintVisible = tutorial.isDue && isFocused && !hidesTabs && history.schedules.length > 0;
  return (
    <Tabs.Navigator hidesTabs={hidesTabs}>
      <Tabs.Screen
        name={MyScheduleScreens.MY_SCHEDULES}
        component={MySchedules}
        options={{ title: t('MY_SCHEDULE.UPCOMING'), icon: 'event-filled' }}
      />
      <Tabs.Screen
        name={MyScheduleScreens.SCHEDULE_HISTORY}
        component={SchedulesHistory}
        listeners={{ tabPress: tutorial.finish }}
        options={{
          title: t('MY_SCHEDULE.HISTORY'),
          icon: 'history-clock',
          around: (tab) => (
            <DocumentsHint
              text="MY_SCHEDULE.TELEHEALTH_DOCUMENTS.FIND_DOCUMENTS_IN_HISTORY"
              placement="bottom"
              isVisible={isHintVisible}
              onClose={tutorial.finish}
            >
              {tab}
            </DocumentsHint>
          ),
        }}
      />
    </Tabs.Navigator>
  );
}
