import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { t } from '@/core/translations';
import { createTopTabs, CustomHeader, useTheme } from '@/design-system';
import { PreviewPdfFile } from '@/features/pdf-preview';
import { goBack } from '@/navigation/moves';
import { ExamResultsScreens } from '@/navigation/names';

import { ExamDetailsScreen } from '../details/ExamDetailsScreen';
import { AwaitingResultsScreen } from '../lists/AwaitingResultsScreen';
import { OlderResultsScreen } from '../lists/OlderResultsScreen';
import { ReleasedResultsScreen } from '../lists/ReleasedResultsScreen';
import { useExamResultsFeatureFlag } from '../useExamResultsFeatureFlag';

const { EXAM_RESULTS_LIST, EXAM_PARTIAL_RESULTS_LIST, EXAM_RESULTS_DETAILS, EXAM_REPORT_RESULTS } = ExamResultsScreens;
const Stack = createNativeStackNavigator();
const Tabs = createTopTabs();

function ExamsResultsTabs() {
  return (
    <Tabs.Navigator>
      <Tabs.Screen
        name={EXAM_RESULTS_LIST}
        component={ReleasedResultsScreen}
        options={{ title: t('EXAM_RESULTS.TABS.RELEASED') }}
      />
      <Tabs.Screen
        name={EXAM_PARTIAL_RESULTS_LIST}
        component={AwaitingResultsScreen}
        options={{ title: t('EXAM_RESULTS.TABS.AWAITING') }}
      />
    </Tabs.Navigator>
  );
}

function ListHeader() {
  const { colors } = useTheme();
  return (
    <CustomHeader
      title={t('EXAM_RESULTS.EXAMS_RESULTS')}
      leftButtonAction={goBack}
      style={{ backgroundColor: colors.COMPANY_COLOR }}
    />
  );
}

/** What the member's exams found. */
export function ExamResultsNavigator() {
  const { isEnabled, isLoading } = useExamResultsFeatureFlag();
  if (isLoading) return <ListHeader />;
  const listScreen = isEnabled ? ExamsResultsTabs : OlderResultsScreen;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, header: ListHeader }}>
      <Stack.Screen name={EXAM_RESULTS_LIST} component={listScreen} options={{ headerShown: true }} />
      <Stack.Screen name={EXAM_PARTIAL_RESULTS_LIST} component={listScreen} options={{ headerShown: isEnabled }} />
      <Stack.Screen name={EXAM_RESULTS_DETAILS} component={ExamDetailsScreen} />
      <Stack.Screen name={EXAM_REPORT_RESULTS} component={PreviewPdfFile} />
    </Stack.Navigator>
  );
}
