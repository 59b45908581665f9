import { HeaderShownContext } from '@react-navigation/elements';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Beneficiary as BeneficiaryRecord } from '@/core/database';
import { showedNewView } from '@/core/feedback';
import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import {
  Button,
  ButtonBox,
  CustomHeader,
  Feedback,
  Layout,
  Loading,
  LoadingOverlapping,
  PartlyFailed,
  useWaiting,
} from '@/design-system';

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
  /** Some of the member's plans could not be loaded. */
  arePlansMissing?: boolean;
  /** Another plan means leaving a feature: the member is warned first. */
  isPlanChangeWarned?: boolean;
  noTopMargin?: boolean;
  visibleConfirmCloseModal?: boolean;
  /** Given while a choice is being made: takes the member back to the list. */
  onAbandon?: () => void;
  getAllPlans: () => void;
  onClickPlanCard: (plan: ListedPlan) => void;
  onClickBeneficiaryCard: (beneficiary: BeneficiaryRecord) => void;
  onClickChangePlan: () => void;
  /** The way out for a member who has nowhere to go back to, whatever there is to choose. */
  onSignOut?: () => void;
  /** Shows a way back and a button to close. */
  onClickCloseScreen?: () => void;
  onClickCloseModal?: () => void;
  onClickConfirmCloseScreen?: () => void;
}

const PATIENCE = 9000;

/** Chooses a plan and then a beneficiary, for whichever purpose. */
export function PlanBeneficiaryLayout({
  selectedPlan,
  plans,
  beneficiaries,
  loading,
  arePlansMissing = false,
  isPlanChangeWarned = false,
  noTopMargin = false,
  visibleConfirmCloseModal = false,
  onAbandon,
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

  const [attempt, setAttempt] = useState(0);
  const isPending = loading === loadingStatesEnum.PENDING;
  const isChoosing = onAbandon !== undefined;
  // The time begins anew with each step: the plans, their beneficiaries, the choice.
  const isWaiting = useWaiting(isPending, PATIENCE, `${attempt}/${plans.length}/${isChoosing}`);
  const hasTakenTooLong = isPending && !isWaiting;
  const hasFailed = hasTakenTooLong || loading === loadingStatesEnum.ERROR;
  const isLoaded = loading === loadingStatesEnum.DONE;
  if (isWaiting) return <LoadingOverlapping />;

  const retry = () => {
    setAttempt(attempt + 1);
    getAllPlans();
  };

  const body = () => {
    // It may still come, and counts then.
    if (hasTakenTooLong && onAbandon) return <SlowChoice onAbandon={onAbandon} />;
    if (hasFailed) return <PlansFailed onRetry={retry} />;
    if (isLoaded && plans.length === 0 && !selectedPlan) return <NoPlans />;
    if (!selectedPlan) {
      const choose = (plan: ListedPlan) => {
        planTap.handleAssignTransitionItem(plan);
        planTap.handleTransitionItemTap(() => onClickPlanCard(plan));
      };
      return (
        <View style={styles.list}>
          {arePlansMissing && (
            <View style={styles.notice}>
              <PartlyFailed text={t('PLAN_BENEFICIARY.PLANS_MISSING')} onRetry={retry} />
            </View>
          )}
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
          selectedPlan={selectedPlan}
          onClickChangePlan={() => (isPlanChangeWarned ? setIsAlertVisible(true) : onClickChangePlan())}
        />
        {isLoaded && beneficiaries.length === 0 ? (
          <Feedback
            iconType="disable"
            title={t('PLAN_BENEFICIARY.NO_PEOPLE')}
            subtitle={plans.length === 1 ? undefined : t('PLAN_BENEFICIARY.NO_PEOPLE_TEXT')}
          />
        ) : (
          <People
            // When a question about leaving opens or closes, the card that was tapped before no longer shows as chosen.
            key={String(isAlertVisible || visibleConfirmCloseModal)}
            beneficiaries={beneficiaries}
            onChoose={onClickBeneficiaryCard}
          />
        )}
      </>
    );
  };

  return (
    <Layout
      backgroundColor="GRAY_20"
      scrollFab={isLoaded && !selectedPlan}
      header={
        <CustomHeader
          title={t(selectedPlan ? 'PLAN_BENEFICIARY.BENEFICIARY_HEADER' : 'PLAN_BENEFICIARY.SELECT_PLAN')}
          noTopMargin={noTopMargin || isBelowHeader}
          leftButtonAction={onClickCloseScreen}
          rightButtonAction={onClickCloseScreen}
        />
      }
    >
      {body()}
      {onSignOut && (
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

function SlowChoice({ onAbandon }: { onAbandon: () => void }) {
  return (
    <View style={styles.slow}>
      <Loading text={t('PLAN_BENEFICIARY.SLOW_CHOICE')} textSize={16} />
      <ButtonBox>
        <Button mode="outlined" onPress={onAbandon}>
          {t('COMMON.GO_BACK')}
        </Button>
      </ButtonBox>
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

const NoPlans = () => (
  <Feedback iconType="disable" title={t('PLAN_BENEFICIARY.NO_PLANS')} subtitle={t('PLAN_BENEFICIARY.NO_PLANS_TEXT')} />
);

const styles = StyleSheet.create({
  list: { padding: 16, paddingBottom: 0 },
  notice: { marginBottom: 16 },
  slow: { alignItems: 'center', gap: 24, paddingHorizontal: 16, marginBottom: 24 },
  signOut: { alignItems: 'center', marginBottom: 24 },
});
