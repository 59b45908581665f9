import { useCallback, useLayoutEffect, useState } from 'react';

import type { Beneficiary } from '@/core/database';
import { RegisterEvent } from '@/core/reporting';
import { session, useAuth, useSelection } from '@/core/session';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { useToast, useWaiting } from '@/design-system';
import { replaceWith } from '@/navigation/moves';
import { ContractSelectionScreens } from '@/navigation/names';

import { enterApp } from '../../enterApp';
import type { ListedPlan } from '../../types';
import { PlanBeneficiaryTaggingEnum, PlanBeneficiaryTaggingVariables, UserTypeEnum } from '../../vocabulary';
import { PlanBeneficiaryLayout } from './PlanBeneficiaryLayout';

const PATIENCE = 9000;

/** The first choice after a sign-in. Where there is nothing to choose, the member never sees it. */
export function PlanBeneficiaryGlobal() {
  const { plans, beneficiaries, selectedBeneficiary, loading, ...operations } = useAuth();
  const { getAllPlans, getAllBeneficiaries, setLoadingState, handleSignOff } = operations;
  const { select } = useSelection('session');
  const { createToast } = useToast();
  const [chosenPlan, setChosenPlan] = useState<ListedPlan>();
  const [attempt, setAttempt] = useState(0);
  const isPending = loading === loadingStatesEnum.PENDING;
  // Each step that is done gives the next one the same time.
  const isWaiting = useWaiting(isPending, PATIENCE, [attempt, plans.length, selectedBeneficiary?.cdUsuarioC].join());

  const save = useCallback(
    async (beneficiary: Beneficiary, plan: ListedPlan, isAutomatic: boolean) => {
      if (beneficiary.tipoUsuarioC === UserTypeEnum.HOLDER) {
        void RegisterEvent(PlanBeneficiaryTaggingEnum.HOLDER_SELECTED);
      }
      try {
        await select(beneficiary, plan);
        // The list must not show once more before the next screen has taken its place.
        setLoadingState(loadingStatesEnum.PENDING);
        if (isAutomatic) await enterApp();
        else replaceWith(ContractSelectionScreens.CONFIRM_PLAN_BENEFICIARY);
      } catch {
        setChosenPlan(plan);
        createToast({ title: t('COMMON.SORRY_TRY_AGAIN') });
      } finally {
        setLoadingState(loadingStatesEnum.DONE);
      }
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
    await getAllPlans();
    const [only, ...others] = session().plans;
    if (only && others.length === 0 && session().loading === loadingStatesEnum.DONE) await choosePlan(only);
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
      loading={isPending && !isWaiting ? loadingStatesEnum.ERROR : loading}
      onSignOut={() => void handleSignOff()}
      getAllPlans={() => {
        setAttempt(attempt + 1);
        setChosenPlan(undefined);
        void load();
      }}
      onClickPlanCard={(plan) => void choosePlan(plan)}
      onClickBeneficiaryCard={(beneficiary) => void save(beneficiary, chosenPlan!, false)}
      onClickChangePlan={() => setChosenPlan(undefined)}
    />
  );
}
