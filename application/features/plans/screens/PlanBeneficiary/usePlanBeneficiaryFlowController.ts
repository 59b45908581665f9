import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { firstAccessStates, type Beneficiary } from '@/core/database';
import { showUnexpectedError } from '@/core/feedback';
import { useNetworkStatus } from '@/core/platform/network';
import { SendError } from '@/core/reporting';
import { cancellationDateOf, useSelection } from '@/core/session';
import { loadingStatesEnum } from '@/core/vocabulary';
import { goBack, goTo } from '@/navigation/moves';
import { areaAt } from '@/navigation/place';
import { Navigators, StartScreens } from '@/navigation/names';

import type { ListedPlan } from '../../types';
import { useCachedValues } from '../../useCachedValues';
import { usePlanBeneficiary } from '../../usePlanBeneficiary';
import { TypePlanBeneficiaryFlow } from '../../vocabulary';

export interface FlowOptions {
  typePlanBeneficiaryFlow: TypePlanBeneficiaryFlow;
  hideCanceledBeneficiary?: boolean;
  hideWithoutdBeneficiary?: boolean;
}

export function usePlanBeneficiaryFlowController({
  typePlanBeneficiaryFlow,
  hideCanceledBeneficiary,
  hideWithoutdBeneficiary,
}: FlowOptions) {
  const isForCard = typePlanBeneficiaryFlow === TypePlanBeneficiaryFlow.UserCardOffline;
  const selection = useSelection(isForCard ? 'offlineCard' : 'session');
  const isConnected = useNetworkStatus();
  const navigation = useNavigation();
  const { getCachedValues } = useCachedValues();
  const { loadingState, ...source } = usePlanBeneficiary();

  const [plans, setPlans] = useState<ListedPlan[]>([]);
  const [beneficiaries, setBeneficiaries] = useState<Beneficiary[]>([]);
  // The plan in use comes first; for the card without network the member starts with the list of plans.
  const [chosenPlan, setChosenPlan] = useState<ListedPlan | undefined>(isForCard ? undefined : selection.selectedPlan);
  const [isChangingPlan, setIsChangingPlan] = useState(isForCard);
  const [hasLoadedOnline, setHasLoadedOnline] = useState(false);
  const [visibleConfirmCloseModal, setVisibleConfirmCloseModal] = useState(false);
  const lastLoad = useRef(0);

  const attempt = async (work: () => Promise<void>) => {
    try {
      await work();
    } catch (error) {
      SendError(error);
      if (navigation.isFocused()) showUnexpectedError();
    }
  };

  const getAllPlans = () =>
    attempt(async () => setPlans((await (isConnected ? source.getPlans() : source.getPlansOffline())) ?? []));

  const getAllBeneficiaries = (plan: ListedPlan, isServed: (one: Beneficiary) => boolean = () => true) =>
    attempt(async () => {
      const load = (lastLoad.current += 1);
      const all = await (isConnected ? source.getBeneficiaries : source.getBeneficiariesOffline)(plan.nuContrato ?? '');
      if (load !== lastLoad.current) return;
      setBeneficiaries(all.filter(isServed));
      setChosenPlan(plan);
      if (isConnected) setHasLoadedOnline(true);
    });

  const isServed = (one: Beneficiary) =>
    !(hideCanceledBeneficiary && cancellationDateOf(one)) && !(hideWithoutdBeneficiary && one.flTitularSemDireito);

  useEffect(() => {
    if (isConnected === null) return;
    if (isConnected === false) void getAllPlans();
    if (chosenPlan) void getAllBeneficiaries(chosenPlan, isChangingPlan ? undefined : isServed);
    // oxlint-disable-next-line react/exhaustive-deps -- only the network says when to load again
  }, [isConnected]);

  const handleClickBeneficiaryCard = async (beneficiary: Beneficiary) => {
    try {
      const firstAccess = await getCachedValues('FirstAccess', { collection: 'first' });
      const isInApp = !isForCard && firstAccess?.firstAccess === firstAccessStates.DONE;
      // With another beneficiary the tabs begin anew. Members who came from the card are led back to it, unless this
      // screen is a step of a flow.
      const isStep = (navigation.getState()?.index ?? 0) > 0;
      const isOverCard = isInApp && !isStep && areaAt(-2) === Navigators.USER_CARD_NAVIGATOR;
      if (!(await selection.select(beneficiary, chosenPlan))) return;
      if (isInApp && isChangingPlan) goTo(Navigators.START_NAVIGATOR, StartScreens.START);
      else if (isOverCard) goTo(Navigators.USER_CARD_NAVIGATOR);
      else goBack();
    } catch {
      showUnexpectedError();
    }
  };

  const handleClickChangePlan = () => {
    setIsChangingPlan(true);
    setChosenPlan(undefined);
    if (plans.length === 0) void getAllPlans();
  };

  const isSaving = selection.loading === loadingStatesEnum.PENDING;
  return {
    plans,
    beneficiaries,
    selectedPlan: chosenPlan,
    loading: isSaving ? loadingStatesEnum.PENDING : loadingState,
    isPlanChangeWarned: !isChangingPlan,
    visibleConfirmCloseModal,
    getAllPlans: () => {
      // Until another plan is wanted, only the people of the one in use are missing.
      if (chosenPlan && !isChangingPlan) return void getAllBeneficiaries(chosenPlan, isServed);
      setChosenPlan(undefined);
      void getAllPlans();
    },
    onClickPlanCard: (plan: ListedPlan) => void getAllBeneficiaries(plan),
    onClickBeneficiaryCard: (beneficiary: Beneficiary) => void handleClickBeneficiaryCard(beneficiary),
    onClickChangePlan: handleClickChangePlan,
    onClickCloseScreen: isForCard ? undefined : () => (hasLoadedOnline ? setVisibleConfirmCloseModal(true) : goBack()),
    onClickCloseModal: () => setVisibleConfirmCloseModal(false),
    onClickConfirmCloseScreen: () => {
      setVisibleConfirmCloseModal(false);
      goBack();
    },
  };
}
