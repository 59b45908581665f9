import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import {
  CustomCard,
  CustomHeader,
  HeaderContainer,
  Layout,
  QuestionDialog,
  SightProvider,
  Skeleton,
  StepperProgressBar,
  Title,
  useFaultFinder,
  useFaultInSight,
  useSight,
} from '@/design-system';
import { useBackGuard } from '@/navigation/moves';

import { SolicitationAuthorizationTaggingEnum as events, StepSolicitationAuthorizationTagging } from '../events';
import { useRequest, type AuthorizationRequest } from './store';
import { useRequestWays } from './useRequestWays';

/** A step with the request that it needs. After a reload, or with another beneficiary, there is none: it leads to the list. */
export const stepOf = (Step: ComponentType<{ request: AuthorizationRequest }>) =>
  function RequestStep() {
    const { request } = useRequest();
    const { toList } = useRequestWays();
    const isGone = request === undefined;
    useFocusEffect(
      useCallback(() => {
        // Not at once, for the same reason as in `createFlow`.
        if (isGone) queueMicrotask(toList);
      }, [isGone, toList]),
    );
    return request ? <Step request={request} /> : null;
  };

const steps = {
  preference: {
    active: 1,
    title: 'AUTHORIZATION_AND_SOLICITATIONS.LOCAL_SERVICE_PROVIDER',
    tag: StepSolicitationAuthorizationTagging.STEP_1,
  },
  files: {
    active: 2,
    title: 'AUTHORIZATION_AND_SOLICITATIONS.DETAIL_SOLICITATION',
    tag: StepSolicitationAuthorizationTagging.STEP_2,
  },
} as const;

/** A part of a step that comes into sight when it keeps the member from going on. */
export const Checked = ({ isWrong = false, ...view }: ViewProps & { isWrong?: boolean }) => (
  <View ref={useFaultInSight(isWrong)} {...view} />
);

/** Something that is on its way. */
export const CardPlaceholder = ({ height }: { height: number }) => (
  <CustomCard restrictAllAreaClick>
    <Skeleton rounded infinite width="100%" height={height} />
  </CustomCard>
);

interface FrameProps {
  step: keyof typeof steps;
  onBack?: () => void;
  isBusy: boolean;
  /** Increases with each press that finds something missing. */
  faultyTurn: number;
  footer: ReactElement;
  children: ReactNode;
}

/** The frame of both steps. Only the arrow leaves a request without a question. */
export function RequestFrame({ step, onBack, isBusy, faultyTurn, footer, children }: FrameProps) {
  const { active, title, tag } = steps[step];
  const { end } = useRequest();
  const { toList } = useRequestWays();
  const [isLeaving, setIsLeaving] = useState(false);
  const sight = useSight();
  useFaultFinder(sight, faultyTurn);
  useFocusEffect(useCallback(() => void RegisterEvent(events.STEP_AUTOSOL, { [events.STEP_AUTOSOL]: tag }), [tag]));

  const ask = () => {
    Keyboard.dismiss();
    if (step === 'preference') void RegisterEvent(events.CLICK_CLOSE_AUTOSOL_HEALTH_SOLICITATION);
    setIsLeaving(true);
  };
  useBackGuard(ask);
  const discard = () => {
    // The first step counts a confirmed question as a cancelled one as well.
    if (step === 'preference') void RegisterEvent(events.CANCEL_DISCARD);
    void RegisterEvent(events.CONFIRM_DISCARD);
    setIsLeaving(false);
    toList();
    end();
  };
  return (
    <Layout
      backgroundColor="GRAY_20"
      isHeld={isBusy}
      externalScrollRef={sight.scroll}
      header={
        <HeaderContainer>
          <CustomHeader
            title={t('AUTHORIZATION_AND_SOLICITATIONS.REQUEST_AUTHORIZATION')}
            leftButtonAction={onBack}
            rightButtonAction={ask}
          />
          <StepperProgressBar activeStep={active} totalSteps={2} pdTop={8} pdBottom={8} />
        </HeaderContainer>
      }
      band={
        <HeaderContainer style={styles.band}>
          <Title aria-level={2} size={16} color="WHITE">
            {t(title)}
          </Title>
        </HeaderContainer>
      }
      footer={footer}
    >
      <View ref={sight.start} style={styles.content}>
        <SightProvider value={sight}>{children}</SightProvider>
      </View>
      <AbandonFlowConfirmationModal visible={isLeaving} onDismiss={() => setIsLeaving(false)} onConfirm={discard} />
    </Layout>
  );
}

interface ModalProps {
  visible: boolean;
  onDismiss: () => void;
  onConfirm: () => void;
}

function AbandonFlowConfirmationModal({ visible, onDismiss, onConfirm }: ModalProps) {
  useEffect(() => {
    if (visible) void RegisterEvent(events.VIEWED_DISCARD_MODAL);
  }, [visible]);
  const stay = () => {
    void RegisterEvent(events.CANCEL_DISCARD);
    onDismiss();
  };
  return (
    <QuestionDialog
      visible={visible}
      title={t('COMMON.CONFIRM_ACTION')}
      iconType="confirm"
      heading={t('AUTHORIZATION_AND_SOLICITATIONS.DISCARD_REQUEST')}
      text={t('AUTHORIZATION_AND_SOLICITATIONS.DISCARD_REQUEST_DESCRIPTION')}
      onDismiss={stay}
      confirmIcon="check-default"
      onConfirm={onConfirm}
    />
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingVertical: 8 },
  content: { gap: 16, padding: 16 },
});
