import { View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  CustomHeader,
  Layout,
  SightProvider,
  StepperProgressBar,
  useFaultFinder,
  useFlowAbandonmentConfirmationModal,
  useSight,
  type LayoutProps,
} from '@/design-system';
import { useBackGuard } from '@/navigation/moves';
import { askToLeave } from '@/navigation/openWork';

import { abandonModalCallbacks } from './events';
import { FlowAbandonmentConfirmationModal } from './FlowAbandonmentConfirmationModal';
import { openMenu } from './openMenu';

export interface StepFrameProps extends Omit<LayoutProps, 'header'> {
  stage: { activeStep: number; totalSteps: number };
  /**
   * The step's own way back, by its arrow and by the phone; `ask` asks whether to leave. Without it there is no arrow, and the
   * phone's way back asks.
   */
  onBack?: (ask: () => void) => void;
  /** Leaving is not reported. */
  isQuiet?: boolean;
  /** What sets one flow apart from another; without it a request. */
  flow?: FlowLook;
  /** One more with each press that finds something wrong: the first fault comes into sight. */
  faultyTurn?: number;
}

export interface FlowLook {
  title: TextKey;
  question?: TextKey;
  /** What leaving reports, if anything. */
  callbacks?: typeof abandonModalCallbacks;
}

const request: FlowLook = {
  title: 'REIMBURSEMENT.HEADER',
  question: 'REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT_SECONDARY',
  callbacks: abandonModalCallbacks,
};

/** The frame of all steps of a flow: title, ways back and out, how far it is. */
export function StepFrame({
  stage,
  onBack,
  isQuiet,
  flow: { title, question, callbacks } = request,
  backgroundColor = 'GRAY_20',
  faultyTurn = 0,
  children,
  ...layout
}: StepFrameProps) {
  const { visible, handleOpenConfirmation, handleClose, handleDismiss } = useFlowAbandonmentConfirmationModal(
    isQuiet ? undefined : callbacks,
  );
  const leave = () => {
    if (!isQuiet) callbacks?.confirmCallBack();
    openMenu();
  };
  const ask = () => askToLeave(handleOpenConfirmation, leave);
  const goBack = onBack && (() => onBack(ask));
  useBackGuard(goBack ?? ask);
  const sight = useSight();
  useFaultFinder(sight, faultyTurn);
  return (
    <SightProvider value={sight}>
      <Layout
        {...layout}
        externalScrollRef={sight.scroll}
        onLeave={openMenu}
        backgroundColor={backgroundColor}
        header={
          <>
            <CustomHeader title={t(title)} leftButtonAction={goBack} rightButtonAction={ask} />
            <StepperProgressBar {...stage} pdBottom={12} />
          </>
        }
      >
        <View ref={sight.start} />
        {children}
      </Layout>
      <FlowAbandonmentConfirmationModal
        visible={visible}
        primaryText={question}
        onClose={handleClose}
        onDismiss={handleDismiss}
        onConfirm={leave}
      />
    </SightProvider>
  );
}
