import { useCallback, useLayoutEffect, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { RegisterEvent } from '@/core/reporting';
import { session, useAuth, useSelection } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useToast } from '@/design-system';
import { replaceWith } from '@/navigation/moves';
import { ContractSelectionScreens } from '@/navigation/names';

import { enterApp } from '../../enterApp';
import type { ListedPlan } from '../../types';
import { PlanBeneficiaryTaggingEnum, PlanBeneficiaryTaggingVariables, UserTypeEnum } from '../../vocabulary';
import { PlanBeneficiaryLayout } from './PlanBeneficiaryLayout';

/** The first choice after a sign-in. Where there is nothing to choose, the member never sees it. */
export function PlanBeneficiaryGlobal() {
  const { plans, beneficiaries, loading, getAllPlans, getAllBeneficiaries, setLoadingState, handleSignOff } = useAuth();
  const { select } = useSelection('session');
  const { createToast } = useToast();
  const [chosenPlan, setChosenPlan] = useState<ListedPlan>();

  const save = useCallback(
    async (beneficiary: Beneficiary, plan: ListedPlan, isAutomatic: boolean) => {
      if (beneficiary.tipoUsuarioC === UserTypeEnum.HOLDER) {
        void RegisterEvent(PlanBeneficiaryTaggingEnum.HOLDER_SELECTED);
      }
      // Where the choice fails, the member makes it.
      setChosenPlan(plan);
      try {
        if (!(await select(beneficiary, plan))) return;
        // The list must not show once more before the next screen has taken its place.
        setLoadingState(loadingStatesEnum.PENDING);
        if (isAutomatic) await enterApp();
        else replaceWith(ContractSelectionScreens.CONFIRM_PLAN_BENEFICIARY);
      } catch {
        createToast({ title: t('COMMON.SORRY_TRY_AGAIN') });
      }
      setLoadingState(loadingStatesEnum.DONE);
    },
    [select, setLoadingState, createToast],
  );

  const choosePlan = useCallback(
    async (plan: ListedPlan) => {
      const people = await getAllBeneficiaries(plan);
      const [only, ...others] = people ?? [];
      if (only && others.length === 0) return save(only, plan, true);
      if (people) setChosenPlan(plan);
      void RegisterEvent(PlanBeneficiaryTaggingEnum.PLAN_SELECTED, {
        [PlanBeneficiaryTaggingVariables.SELECTED_PLAN_NAME]: plan.nmPlano ?? '',
      });
    },
    [getAllBeneficiaries, save],
  );

  const load = useCallback(async () => {
    const areAll = await getAllPlans();
    const [only, ...others] = session().plans;
    // One of several that could be read is no reason to choose it for the member.
    if (areAll && only && others.length === 0) await choosePlan(only);
  }, [getAllPlans, choosePlan]);

  // Before the first drawing, which would show an empty list.
  useLayoutEffect(() => {
    void (async () => load())();
  }, [load]);

  return (
    <PlanBeneficiaryLayout
      selectedPlan={chosenPlan}
      plans={plans}
      beneficiaries={beneficiaries}
      loading={loading}
      onSignOut={() => void handleSignOff()}
      getAllPlans={() => {
        setChosenPlan(undefined);
        void load();
      }}
      onClickPlanCard={(plan) => void choosePlan(plan)}
      onClickBeneficiaryCard={(beneficiary) => void save(beneficiary, chosenPlan!, false)}
      onClickChangePlan={() => setChosenPlan(undefined)}
    />
  );
}
