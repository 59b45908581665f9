import { PlanBeneficiaryLayout } from './PlanBeneficiaryLayout';
import { usePlanBeneficiaryFlowController, type FlowOptions } from './usePlanBeneficiaryFlowController';

/** Another beneficiary, or another plan, from inside a feature. The feature reads the choice from where it was made. */
export function PlanBeneficiaryFlow({ noTopMargin, ...options }: FlowOptions & { noTopMargin?: boolean }) {
  return <PlanBeneficiaryLayout noTopMargin={noTopMargin} {...usePlanBeneficiaryFlowController(options)} />;
}
