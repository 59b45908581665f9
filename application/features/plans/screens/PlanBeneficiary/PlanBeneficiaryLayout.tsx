import { HeaderShownContext } from '@react-navigation/elements';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Beneficiary as BeneficiaryRecord } from '@/core/database';
import { showedNewView } from '@/core/feedback';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Button, ButtonBox, CustomHeader, Feedback, Layout, LoadingOverlapping } from '@/design-system';

import { Beneficiary } from '../../components/Beneficiary';
import { CancelModal } from '../../components/CancelModal';
import { ChangePlanBeneficiaryModalAlert } from '../../components/ChangePlanBeneficiaryModalAlert';
import { Plan } from '../../components/Plan';
import { PlanPicker } from '../../components/PlanPicker';
import type { ListedPlan } from '../../types';
import { useSelectionTransition } from '../../useSelectionTransition';

export interface PlanBeneficiaryLayoutProps {
  /** The plan whose beneficiaries are listed; without one the plans are. */
  selectedPlan?: ListedPlan;
  plans: ListedPlan[];
  beneficiaries: BeneficiaryRecord[];
  loading: loadingStatesEnum;
  /** Another plan means leaving a feature: the member is warned first. */
  isPlanChangeWarned?: boolean;
  noTopMargin?: boolean;
  visibleConfirmCloseModal?: boolean;
  getAllPlans: () => void;
  onClickPlanCard: (plan: ListedPlan) => void;
  onClickBeneficiaryCard: (beneficiary: BeneficiaryRecord) => void;
  onClickChangePlan: () => void;
  /** The way out where there is nothing to choose, for a member who has nowhere to go back to. */
  onSignOut?: () => void;
  /** Shows a way back and a button to close. */
  onClickCloseScreen?: () => void;
  onClickCloseModal?: () => void;
  onClickConfirmCloseScreen?: () => void;
}

/** Chooses a plan and then a beneficiary, for whichever purpose. */
export function PlanBeneficiaryLayout({
  selectedPlan,
  plans,
  beneficiaries,
  loading,
  isPlanChangeWarned = false,
  noTopMargin = false,
  visibleConfirmCloseModal = false,
  getAllPlans,
  onClickPlanCard,
  onClickBeneficiaryCard,
  onClickChangePlan,
  onSignOut,
  onClickCloseScreen,
  onClickCloseModal = () => {},
  onClickConfirmCloseScreen = () => {},
}: PlanBeneficiaryLayoutProps) {
  const isBelowHeader = useContext(HeaderShownContext);
  const [isAlertVisible, setIsAlertVisible] = useState(false);
  const planTap = useSelectionTransition<ListedPlan>();
  if (loading === loadingStatesEnum.PENDING) return <LoadingOverlapping />;

  const hasFailed = loading === loadingStatesEnum.ERROR;
  const isLoaded = loading === loadingStatesEnum.DONE;
  const isEmpty = isLoaded && (selectedPlan ? beneficiaries : plans).length === 0;
  // A plan that is being chosen and has nobody on it leaves the member with the plans.
  const openedPlan = isPlanChangeWarned || beneficiaries.length > 0 ? selectedPlan : undefined;

  const body = () => {
    if (hasFailed) return <PlansFailed onRetry={getAllPlans} />;
    if (!openedPlan) {
      const choose = (plan: ListedPlan) => {
        planTap.handleAssignTransitionItem(plan);
        planTap.handleTransitionItemTap(() => onClickPlanCard(plan));
      };
      return (
        <View style={styles.list}>
          <Plan
            plans={plans}
            newSelectedPlan={planTap.selectedTransitionItem}
            planCardDisabled={planTap.transitionItemDisabled}
            onClickPlanCard={choose}
          />
        </View>
      );
    }
    return (
      <>
        <PlanPicker
          selectedPlan={openedPlan}
          onClickChangePlan={() => (isPlanChangeWarned ? setIsAlertVisible(true) : onClickChangePlan())}
        />
        <People
          // When a question about leaving opens or closes, the card that was tapped before no longer shows as chosen.
          key={String(isAlertVisible || visibleConfirmCloseModal)}
          beneficiaries={beneficiaries}
          onChoose={onClickBeneficiaryCard}
        />
      </>
    );
  };

  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab={isLoaded && !openedPlan}
      header={
        <CustomHeader
          title={t(openedPlan ? 'PLAN_BENEFICIARY.BENEFICIARY_HEADER' : 'PLAN_BENEFICIARY.SELECT_PLAN')}
          noTopMargin={noTopMargin || isBelowHeader}
          leftButtonAction={onClickCloseScreen}
          rightButtonAction={onClickCloseScreen}
        />
      }
    >
      {body()}
      {onSignOut && (hasFailed || isEmpty) && (
        <ButtonBox style={styles.signOut}>
          <Button mode="outlined" onPress={onSignOut}>
            {t('ACCOUNT_OPTIONS.SIGN_OUT')}
          </Button>
        </ButtonBox>
      )}
      <CancelModal
        visible={visibleConfirmCloseModal}
        onClose={onClickCloseModal}
        onConfirm={onClickConfirmCloseScreen}
      />
      <ChangePlanBeneficiaryModalAlert
        visible={isAlertVisible}
        onDismiss={() => setIsAlertVisible(false)}
        onConfirmChange={onClickChangePlan}
      />
    </Layout>
  );
}

interface PeopleProps {
  beneficiaries: BeneficiaryRecord[];
  onChoose: (beneficiary: BeneficiaryRecord) => void;
}

function People({ beneficiaries, onChoose }: PeopleProps) {
  const { transitionItemDisabled, handleTransitionItemTap } = useSelectionTransition<BeneficiaryRecord>();
  // A double tap on what leads here must not choose whoever comes to lie beneath it.
  useEffect(showedNewView, []);
  return (
    <View style={styles.list}>
      <Beneficiary
        beneficiaries={beneficiaries}
        beneficiaryCardDisabled={transitionItemDisabled}
        onClickBeneficiaryCard={(beneficiary) => handleTransitionItemTap(() => onChoose(beneficiary))}
      />
    </View>
  );
}

function PlansFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <Feedback
      iconType="errored"
      title={t('PLAN_BENEFICIARY.ERROR_LOADING_PLANS')}
      subtitle={`${t('COMMON.TRY_AGAIN')}.`}
    >
      <ButtonBox>
        <Button mode="outlined" icon="reload" iconSize={24} onPress={onRetry}>
          {t('COMMON.RELOAD')}
        </Button>
      </ButtonBox>
    </Feedback>
  );
}

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 0 },
  signOut: { alignItems: 'center', marginBottom: 24 },
});
