import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { PlanBeneficiary, TypePlanBeneficiaryFlow } from '@/features/plans';
import { MyFinancialScreens } from '@/navigation/names';

import { InvoiceDetailsScreen } from '../bills/InvoiceDetailsScreen';
import { InvoiceHistoryScreen } from '../bills/InvoiceHistoryScreen';
import { InvoicePreviewScreen } from '../bills/InvoicePreviewScreen';
import { InvoicesPaidScreen } from '../bills/InvoicesPaidScreen';
import { CoparticipationExtract } from '../extract/CoparticipationExtract';
import { CoparticipationExtractV2 } from '../extract/CoparticipationExtractV2';
import { IncomeTax } from '../statement/IncomeTax';

const Stack = createNativeStackNavigator();

/** What the member pays, and the papers that belong to it. */
export function MyFinancialNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name={MyFinancialScreens.INVOICE_HISTORY} component={InvoiceHistoryScreen} />
      <Stack.Screen name={MyFinancialScreens.INVOICE_DETAILS} component={InvoiceDetailsScreen} />
      <Stack.Screen name={MyFinancialScreens.INVOICES_PAID} component={InvoicesPaidScreen} />
      <Stack.Screen name={MyFinancialScreens.COPARTICIPATION_EXTRACT_V2} component={CoparticipationExtractV2} />
      <Stack.Screen name={MyFinancialScreens.COPARTICIPATION_EXTRACT} component={CoparticipationExtract} />
      <Stack.Screen name={MyFinancialScreens.INCOME_TAX} component={IncomeTax} />
      <Stack.Screen name={MyFinancialScreens.INVOICE_PREVIEW} component={InvoicePreviewScreen} />
      <Stack.Screen
        name={MyFinancialScreens.SELECT_PLAN_BENEFICIARY_MY_FINANCIAL}
        component={PlanBeneficiary}
        initialParams={{ typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow.Flow }}
      />
    </Stack.Navigator>
  );
}
