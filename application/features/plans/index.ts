import './texts';

export { Beneficiary } from './components/Beneficiary';
export { CancelModal } from './components/CancelModal';
export { ChosenPersonCard } from './components/ChosenPersonCard';
export { PlanBeneficiaryCard } from './components/PlanBeneficiaryCard';
export { PlanCard } from './components/PlanCard';
export { PlanBeneficiary, type PlanBeneficiaryParams } from './screens/PlanBeneficiary/PlanBeneficiary';
export { useCachedValues } from './useCachedValues';
export * from './vocabulary';
