import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { t } from '@/core/translations';
import { CustomHeader, useTheme } from '@/design-system';
import { PreviewPdfFile } from '@/features/pdf-preview';
import { goBack } from '@/navigation/moves';
import { MyScheduleNavigator, MyScheduleScreens } from '@/navigation/names';

import { ScheduleDetails } from '../details/ScheduleDetails';
import { ScheduleHistoryDetails } from '../history/ScheduleHistoryDetails';
import { MySchedulesMainScreen } from '../lists/MySchedulesMainScreen';
import { useFreshSchedules } from '../lists/useSchedules';
import { ExclusiveSchedule, InfoServiceChannels } from '../reschedule/ServiceChannels';

const Stack = createNativeStackNavigator();

function ListHeader() {
  const { colors } = useTheme();
  return (
    <CustomHeader
      title={t('MY_SCHEDULE.MY_APPOINTMENTS')}
      leftButtonAction={goBack}
      style={{ backgroundColor: colors.COMPANY_COLOR }}
    />
  );
}

/** The member's appointments of all kinds. */
export function MySchedulesNavigator() {
  useFreshSchedules();
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, header: ListHeader }}>
      <Stack.Screen
        name={MyScheduleNavigator.MY_SCHEDULES_HOME_TAB}
        component={MySchedulesMainScreen}
        options={{ headerShown: true }}
      />
      <Stack.Screen name={MyScheduleScreens.SCHEDULE_DETAILS} component={ScheduleDetails} />
      <Stack.Screen name={MyScheduleScreens.SCHEDULE_HISTORY_DETAILS} component={ScheduleHistoryDetails} />
      <Stack.Screen name={MyScheduleScreens.SCHEDULE_HISTORY_PREVIEW} component={PreviewPdfFile} />
      <Stack.Screen name={MyScheduleScreens.EXCLUSIVE_SCHEDULE} component={ExclusiveSchedule} />
      <Stack.Screen name={MyScheduleScreens.RESCHEDULE_SCHEDULE} component={InfoServiceChannels} />
    </Stack.Navigator>
  );
}
