import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { memberName } from '@/core/utils';
import { createTopTabs, CustomRowInHeaderInfoVariation, Header, useTheme } from '@/design-system';
import { LocationNavigator } from '@/features/location';
import { PlanBeneficiary, TypePlanBeneficiaryFlow } from '@/features/plans';
import { goBack, goTo } from '@/navigation/moves';
import { Navigators, SolicitationAuthorizationScreens as Screens } from '@/navigation/names';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { AuthorizationRequestDetails } from '../details/AuthorizationRequestDetails';
import { PreviewFile } from '../details/PreviewFile';
import { SolicitationConfirmation } from '../details/SolicitationConfirmation';
import { AuthorizationsHistory } from '../lists/AuthorizationsHistory';
import { AuthorizationsHistoryOdonto } from '../lists/AuthorizationsHistoryOdonto';
import { AuthorizationsInProgress } from '../lists/AuthorizationsInProgress';
import { AddPhoto } from '../request/AddPhoto';
import { AttachMedicalSolicitation } from '../request/AttachMedicalSolicitation';
import { ConfirmData } from '../request/ConfirmData';
import { ChangeEmail, ChangePhoneNumber } from '../request/contacts';
import { ExclusiveInstructions } from '../request/ExclusiveInstructions';
import { OperationalCostBlockedAccessScreen, OperationalCostPasswordScreen } from '../request/gates';
import { PDFView } from '../request/PDFView';
import { ProviderOrLocationPreference } from '../request/ProviderOrLocationPreference';
import { SelectLocationData } from '../request/SelectLocationData';
import { SelectProviders } from '../request/SelectProviders';
import { RequestStart } from '../request/store';

const SolicitationForm = () => null;

/** What a new request is made of, and what is read before it. */
const requestScreens = {
  [Screens.OPERATIONAL_COST_PASSWORD]: OperationalCostPasswordScreen,
  [Screens.OPERATIONAL_COST_BLOCKED]: OperationalCostBlockedAccessScreen,
  [Screens.SELECT_LOCATION_DATA]: SelectLocationData,
  [Screens.SELECT_LOCATION]: LocationNavigator,
  [Screens.PROVIDER_OR_LOCATION_PREFERENCE]: ProviderOrLocationPreference,
  [Screens.SELECT_PROVIDERS]: SelectProviders,
  [Screens.ATTACH_MEDICAL_SOLICITATION]: AttachMedicalSolicitation,
  [Screens.EXCLUSIVE_INSTRUCTIONS]: ExclusiveInstructions,
  [Screens.PDF_VIEW]: PDFView,
  // Nothing leads to these yet.
  [Screens.CONFIRM_DATA]: ConfirmData,
  [Screens.CHANGE_PHONE]: ChangePhoneNumber,
  [Screens.CHANGE_EMAIL]: ChangeEmail,
  [Screens.SOLICITATION_FORM]: SolicitationForm,
  [Screens.ADD_PHOTO]: AddPhoto,
  [Screens.SOLICITATION_CONFIRMATION]: SolicitationConfirmation,
} as Record<string, ComponentType<object>>;

const Stack = createNativeStackNavigator();
const Tabs = createTopTabs();

function AuthorizationListTabNavigator() {
  return (
    <Tabs.Navigator>
      <Tabs.Screen
        name={Screens.AUTHORIZATIONS_HISTORY}
        component={AuthorizationsHistory}
        options={{ title: t('COMMON.HISTORY') }}
      />
      <Tabs.Screen
        name={Screens.AUTHORIZATIONS_ON_GOING}
        component={AuthorizationsInProgress}
        options={{ title: t('AUTHORIZATION_AND_SOLICITATIONS.ON_GOING') }}
      />
    </Tabs.Navigator>
  );
}

function changeBeneficiary() {
  void RegisterEvent(events.CHANGE_PLAN);
  goTo(Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, Screens.SELECT_PLAN_BENEFICIARY_SOLICITATION_AUTHORIZATION);
}

function NavigatorHeader({ title, onBack = goBack }: { title: TextKey; onBack?: () => void }) {
  const { selectedBeneficiary } = useAuth();
  const { colors } = useTheme();
  return (
    <View style={{ backgroundColor: colors.COMPANY_COLOR }}>
      <Header
        title={t(title)}
        goBack={onBack}
        hideRightButton
        hidePlan
        customRowType={CustomRowInHeaderInfoVariation.USERNAME}
        username={memberName(selectedBeneficiary)}
        onPressChange={changeBeneficiary}
      />
    </View>
  );
}

function leaveHealthList() {
  void RegisterEvent(events.CLICK_GO_BACK_HOME_AUTOSOL);
  goBack();
}

const HealthHeader = () => (
  <NavigatorHeader title="AUTHORIZATION_AND_SOLICITATIONS.PROCEDURE_AUTHORIZATION_HEALTH" onBack={leaveHealthList} />
);
const DentalHeader = () => <NavigatorHeader title="AUTHORIZATION_AND_SOLICITATIONS.PROCEDURE_AUTHORIZATION_ODONTO" />;

interface Props {
  route: { params?: { flow?: string; params?: { request?: number } } };
}

/** Authorizations: what was asked for, and what became of it. Opened once more, it holds a request of its own. */
export function SolicitationAuthorizationNavigator({ route }: Props) {
  const begun = route.params?.params?.request;
  const [request, setRequest] = useState(begun);
  if (begun !== undefined && begun !== request) setRequest(begun);
  return (
    <RequestStart value={request}>
      <Stack.Navigator
        initialRouteName={
          route.params?.flow === 'odonto' ? Screens.AUTHORIZATIONS_HISTORY_ODONTO : Screens.AUTHORIZATIONS_LIST
        }
        screenOptions={{ headerShown: false }}
      >
        <Stack.Screen
          name={Screens.AUTHORIZATIONS_LIST}
          component={AuthorizationListTabNavigator}
          options={{ headerShown: true, header: HealthHeader }}
        />
        <Stack.Screen
          name={Screens.AUTHORIZATIONS_HISTORY_ODONTO}
          component={AuthorizationsHistoryOdonto}
          options={{ headerShown: true, header: DentalHeader }}
        />
        <Stack.Screen name={Screens.AUTHORIZATIONS_DETAILS} component={AuthorizationRequestDetails} />
        <Stack.Screen name={Screens.FILE_PREVIEW} component={PreviewFile} />
        {Object.entries(requestScreens).map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
        <Stack.Screen
          name={Screens.SELECT_PLAN_BENEFICIARY_SOLICITATION_AUTHORIZATION}
          component={PlanBeneficiary}
          initialParams={{
            typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow,
            hideCanceledBeneficiary: true,
            hideWithoutdBeneficiary: true,
          }}
        />
      </Stack.Navigator>
    </RequestStart>
  );
}
