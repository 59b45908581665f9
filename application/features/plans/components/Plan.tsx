import { useMemo } from 'react';

import type { ListedPlan } from '../types';
import { sortPlans } from '../rules';
import { PlanCard } from './PlanCard';
import { planNotice } from './planNotice';

interface PlanProps {
  plans?: ListedPlan[];
  /** The plan chosen before. */
  lastPlan?: ListedPlan;
  /** The plan just tapped. */
  newSelectedPlan?: ListedPlan;
  onClickPlanCard: (plan: ListedPlan) => void;
  planCardDisabled?: boolean;
}

/** The member's plans, to choose one. */
export function Plan({ plans, lastPlan, newSelectedPlan, onClickPlanCard, planCardDisabled }: PlanProps) {
  const sorted = useMemo(() => sortPlans(plans ?? []), [plans]);
  return sorted.map((plan) => (
    <PlanCard
      key={`${plan.nuContrato}-${plan.nmPlano}`}
      plan={plan}
      beneficiary={plan}
      lastPlan={newSelectedPlan ?? lastPlan}
      disabled={planCardDisabled}
      onPressChangePlan={() => onClickPlanCard(plan)}
      customInfo={planNotice(plan)}
    />
  ));
}
