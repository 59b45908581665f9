import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { PreviewPdfFile } from '@/features/pdf-preview';
import { PlanBeneficiary, TypePlanBeneficiaryFlow } from '@/features/plans';
import { MyFinancialScreens } from '@/navigation/names';

import { InvoiceDetailsScreen } from '../bills/InvoiceDetailsScreen';
import { InvoiceHistoryScreen } from '../bills/InvoiceHistoryScreen';
import { InvoicesPaidScreen } from '../bills/InvoicesPaidScreen';

const Stack = createNativeStackNavigator();

/** What the member pays, and the papers that belong to it. */
export function MyFinancialNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={MyFinancialScreens.INVOICE_HISTORY} component={InvoiceHistoryScreen} />
      <Stack.Screen name={MyFinancialScreens.INVOICE_DETAILS} component={InvoiceDetailsScreen} />
      <Stack.Screen name={MyFinancialScreens.INVOICES_PAID} component={InvoicesPaidScreen} />
      <Stack.Screen name={MyFinancialScreens.INVOICE_PREVIEW} component={PreviewPdfFile} />
      <Stack.Screen
        name={MyFinancialScreens.SELECT_PLAN_BENEFICIARY_MY_FINANCIAL}
        component={PlanBeneficiary}
        initialParams={{ typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow }}
      />
    </Stack.Navigator>
  );
}
