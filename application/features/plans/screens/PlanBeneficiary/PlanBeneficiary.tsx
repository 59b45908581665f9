import { TypePlanBeneficiaryFlow } from '../../vocabulary';
import { PlanBeneficiaryFlow } from './PlanBeneficiaryFlow';
import { PlanBeneficiaryGlobal } from './PlanBeneficiaryGlobal';

export interface PlanBeneficiaryParams {
  typePlanBeneficiaryFlow?: TypePlanBeneficiaryFlow;
  hideCanceledBeneficiary?: boolean;
  hideWithoutdBeneficiary?: boolean;
}

interface Props {
  route: { params?: PlanBeneficiaryParams };
  /** Something above the screen keeps clear of the phone's status bar already. */
  noTopMargin?: boolean;
}

/** The route that chooses a plan and a beneficiary, in whichever navigator it stands. */
export function PlanBeneficiary({ route, noTopMargin }: Props) {
  const { typePlanBeneficiaryFlow = TypePlanBeneficiaryFlow.Global, ...filters } = route.params ?? {};
  if (typePlanBeneficiaryFlow === TypePlanBeneficiaryFlow.Global) return <PlanBeneficiaryGlobal />;
  return (
    <PlanBeneficiaryFlow typePlanBeneficiaryFlow={typePlanBeneficiaryFlow} noTopMargin={noTopMargin} {...filters} />
  );
}
