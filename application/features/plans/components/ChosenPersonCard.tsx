import { useAuth } from '@/core/session';

import { PlanCard } from './PlanCard';

interface ChosenPersonCardProps {
  onChange: () => void;
  /** The label of the button; without it "Alterar beneficiário". */
  changeLabel?: string;
}

/** For whom something begins, with the way to choose another plan and beneficiary. */
export function ChosenPersonCard({ onChange, changeLabel }: ChosenPersonCardProps) {
  const { selectedPlan, selectedBeneficiary: member } = useAuth();
  if (!selectedPlan) return null;
  return (
    <PlanCard
      plan={{ ...selectedPlan, nmPlano: member?.nmPlano, tipoPlanoC: member?.tipoPlanoC }}
      beneficiary={member}
      variant="secondary"
      changingPlan
      hidePlanInfo
      showBeneficiaryNameOnTop
      alterText={changeLabel}
      onPressChangePlan={onChange}
    />
  );
}
