import './texts';

export { Beneficiary } from './components/Beneficiary';
export { CancelModal } from './components/CancelModal';
export { ChangePlanBeneficiaryModalAlert } from './components/ChangePlanBeneficiaryModalAlert';
export { HeaderCard } from './components/HeaderCard';
export { PlanBeneficiaryCard, type PlanBeneficiaryCardProps } from './components/PlanBeneficiaryCard';
export { PlanCard, type PlanCardProps } from './components/PlanCard';
export { PlanPicker } from './components/PlanPicker';
export { SuspendedWarning } from './components/SuspendedWarning';
export { PlanBeneficiary, type PlanBeneficiaryParams } from './screens/PlanBeneficiary/PlanBeneficiary';
export type { ListedPlan } from './types';
export { useCachedValues } from './useCachedValues';
export { usePlanBeneficiary } from './usePlanBeneficiary';
export { useSelectionTransition } from './useSelectionTransition';
export * from './vocabulary';
