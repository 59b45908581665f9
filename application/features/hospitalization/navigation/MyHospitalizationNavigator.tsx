import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { t } from '@/core/translations';
import { createTopTabs } from '@/design-system';
import { PreviewPdfFile } from '@/features/pdf-preview';
import { MyHospitalizationScreensEnum as Screens } from '@/navigation/names';

import { StayHeader } from '../components/StayHeader';
import { Opinions } from '../lists/Opinions';
import { Requested } from '../lists/Requested';
import { ResultsReleased } from '../lists/ResultsReleased';
import { MedicalVisits, Prescriptions, Procedure } from '../lists/SearchableLists';
import { GeneralGuidelines } from '../screens/GeneralGuidelines';
import { Information } from '../screens/Information';
import { MyHospitalizationHome } from '../screens/MyHospitalizationHome';
import { PatientData } from '../screens/PatientData';
import { LoggedScreen, useMyHospitalizationLoggingAccess } from '../stay/accessLog';

const Stack = createNativeStackNavigator();
const Tabs = createTopTabs();

const ExamsHeader = () => <StayHeader title="MY_HOSPITALIZATION.SHORTCUTS.EXAMS" />;

function MyHospitalizationExamListTabNavigator() {
  const log = useMyHospitalizationLoggingAccess();
  return (
    <Tabs.Navigator
      screenLayout={({ route, children }) => (
        <LoggedScreen route={route.name} log={log}>
          {children}
        </LoggedScreen>
      )}
    >
      <Tabs.Screen
        name={Screens.RESULTS_RELEASED}
        component={ResultsReleased}
        options={{ title: t('MY_HOSPITALIZATION.EXAMS.RESULTS_RELEASED') }}
      />
      <Tabs.Screen
        name={Screens.REQUESTED_EXAMS}
        component={Requested}
        options={{ title: t('MY_HOSPITALIZATION.EXAMS.REQUESTED_EXAMS') }}
      />
    </Tabs.Navigator>
  );
}

/** The member's stay in hospital. */
export function MyHospitalizationNavigator() {
  const log = useMyHospitalizationLoggingAccess();
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ route, children }) => (
        <LoggedScreen route={route.name} log={log}>
          {children}
        </LoggedScreen>
      )}
    >
      <Stack.Screen name={Screens.HOME} component={MyHospitalizationHome} />
      <Stack.Screen name={Screens.PRESCRIPTION} component={Prescriptions} />
      <Stack.Screen name={Screens.PROCEDURE} component={Procedure} />
      <Stack.Screen
        name={Screens.EXAMS}
        component={MyHospitalizationExamListTabNavigator}
        options={{ headerShown: true, header: ExamsHeader }}
      />
      <Stack.Screen name={Screens.EXAMS_SEE_REPORT} component={PreviewPdfFile} />
      <Stack.Screen name={Screens.OPINION} component={Opinions} />
      <Stack.Screen name={Screens.INFORMATION} component={Information} />
      <Stack.Screen name={Screens.GENERAL_INSTRUCTIONS} component={GeneralGuidelines} />
      <Stack.Screen name={Screens.PATIENT_DATA} component={PatientData} />
      <Stack.Screen name={Screens.MEDICAL_VISITS} component={MedicalVisits} />
    </Stack.Navigator>
  );
}
