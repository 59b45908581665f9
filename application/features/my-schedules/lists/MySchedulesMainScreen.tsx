import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { createTopTabs, Text } from '@/design-system';
import { MyScheduleScreens } from '@/navigation/names';

import { DocumentsHint } from './DocumentsHint';
import { SchedulesHistory } from './SchedulesHistory';
import { MySchedules } from './UpcomingSchedules';
import { useHasTabs, useHistory } from './useSchedules';
import { useTelehealthDocumentsTutorial } from './useTelehealthDocumentsTutorial';

const Tabs = createTopTabs();

/** Appointments to come and past ones, a tab each. */
export function MySchedulesMainScreen() {
  const { isCancelled } = useCanceledContract();
  const isFocused = useIsFocused();
  const hasTabs = useHasTabs();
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
  const isHintVisible = tutorial.isDue && isFocused && hasTabs && history.schedules.length > 0;
  return (
    <Tabs.Navigator hidesTabs={!hasTabs}>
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
