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

import { abandonModalCallbacks } from './events';
import { FlowAbandonmentConfirmationModal } from './FlowAbandonmentConfirmationModal';
import { openMenu } from './openMenu';

export interface StepFrameProps extends Omit<LayoutProps, 'header'> {
  stage: { activeStep: number; totalSteps: number };
  /**
   * What happens when the member goes back, by the arrow or by the phone's back button. `ask` opens the question
   * whether to leave. Without `onBack` there is no arrow, and the phone's back button opens that question.
   */
  onBack?: (ask: () => void) => void;
  /** What the phone's back button does, if it is something else than the arrow. */
  onPhoneBack?: (ask: () => void) => void;
  /** Whether analytics isn't told when the member leaves. */
  isQuiet?: boolean;
  /** What the frame looks like in this flow. Without it, it is that of a request. */
  flow?: FlowLook;
  /** Increase it with each press on the button that finds a mistake. The step then scrolls to the first one. */
  faultyTurn?: number;
}

export interface FlowLook {
  title: TextKey;
  question?: TextKey;
  /** The functions that tell analytics about the dialog before leaving. */
  callbacks?: typeof abandonModalCallbacks;
}

const request: FlowLook = {
  title: 'REIMBURSEMENT.HEADER',
  question: 'REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT_SECONDARY',
  callbacks: abandonModalCallbacks,
};

/** What all steps of a flow have in common: the title, the ways back and out, and the progress. */
export function StepFrame({
  stage,
  onBack,
  onPhoneBack = onBack,
  isQuiet,
  flow: { title, question, callbacks } = request,
  backgroundColor = 'GRAY_20',
  faultyTurn = 0,
  children,
  ...layout
}: StepFrameProps) {
  const {
    visible,
    handleOpenConfirmation: ask,
    handleClose,
    handleDismiss,
  } = useFlowAbandonmentConfirmationModal(isQuiet ? undefined : callbacks);
  const leave = () => {
    if (!isQuiet) callbacks?.confirmCallBack();
    openMenu();
  };
  useBackGuard(() => (onPhoneBack ? onPhoneBack(ask) : ask()));
  const sight = useSight();
  useFaultFinder(sight, faultyTurn);
  return (
    <SightProvider value={sight}>
      <Layout
        {...layout}
        externalScrollRef={sight.scroll}
        backgroundColor={backgroundColor}
        header={
          <>
            <CustomHeader title={t(title)} leftButtonAction={onBack && (() => onBack(ask))} rightButtonAction={ask} />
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
