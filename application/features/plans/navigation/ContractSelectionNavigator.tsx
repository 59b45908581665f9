import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { HeaderSignedOff } from '@/design-system';
import { ContractSelectionScreens } from '@/navigation/names';

import { ConfirmPlanBeneficiary } from '../screens/ConfirmPlanBeneficiary/ConfirmPlanBeneficiary';
import { PlanBeneficiary, type PlanBeneficiaryParams } from '../screens/PlanBeneficiary/PlanBeneficiary';

type Routes = { ContractSelectionInicial: PlanBeneficiaryParams | undefined; ConfirmPlanBeneficiary: undefined };
const Stack = createNativeStackNavigator<Routes>();

/** Chooses plan and beneficiary, and after the first choice has it confirmed. */
export function ContractSelectionNavigator() {
  const { selectedPlan, selectedBeneficiary } = useAuth();
  const isChosen = Boolean(selectedPlan && selectedBeneficiary);
  return (
    <Stack.Navigator screenOptions={{ animation: 'ios_from_right', headerShown: false }}>
      <Stack.Screen
        name={ContractSelectionScreens.CONTRACT_SELECTION_INITIAL}
        component={PlanBeneficiary}
        options={{
          headerShown: !isChosen,
          title: t('COMMON.CHANGE_PLAN_BENEFICIARY'),
          header: (props) => <HeaderSignedOff {...props} />,
        }}
      />
      <Stack.Screen name={ContractSelectionScreens.CONFIRM_PLAN_BENEFICIARY} component={ConfirmPlanBeneficiary} />
    </Stack.Navigator>
  );
}
