import { useAuth, useWhose } from '@/core/session';
import { Text } from '@/design-system';

/** Whose bill it is, where the member pays for several plans. */
export function PlanName() {
  const { selectedPlan } = useAuth();
  const { hasSeveralPlans } = useWhose();
  if (!hasSeveralPlans || !selectedPlan?.nmPlano) return null;
  return <Text color="GRAY_PLACEHOLDER">{selectedPlan.nmPlano}</Text>;
}
