import { t } from '@/core/translations';
import {
  CustomHeader,
  Layout,
  StepperProgressBar,
  useFlowAbandonmentConfirmationModal,
  type LayoutProps,
} from '@/design-system';
import { useBackGuard } from '@/navigation/moves';

import { abandonModalCallbacks } from './events';
import { FlowAbandonmentConfirmationModal } from './FlowAbandonmentConfirmationModal';
import { openMenu } from './openMenu';

interface Props extends Omit<LayoutProps, 'header'> {
  stage: { activeStep: number; totalSteps: number };
  /** The step's own way back, by its arrow and by the phone. Without it the phone's way back asks whether to leave. */
  onBack?: () => void;
  /** Leaving is not reported. */
  isQuiet?: boolean;
}

/** The frame of all steps of a request: title, ways back and out, how far it is. */
export function StepFrame({ stage, onBack, isQuiet, backgroundColor = 'GRAY_20', children, ...layout }: Props) {
  const { visible, handleOpenConfirmation, handleClose, handleDismiss } = useFlowAbandonmentConfirmationModal(
    isQuiet ? {} : abandonModalCallbacks,
  );
  useBackGuard(onBack ?? handleOpenConfirmation);
  return (
    <>
      <Layout
        {...layout}
        backgroundColor={backgroundColor}
        header={
          <>
            <CustomHeader
              title={t('REIMBURSEMENT.HEADER')}
              leftButtonAction={onBack}
              rightButtonAction={handleOpenConfirmation}
            />
            <StepperProgressBar {...stage} pdBottom={12} />
          </>
        }
      >
        {children}
      </Layout>
      <FlowAbandonmentConfirmationModal
        visible={visible}
        primaryText="REIMBURSEMENT.FLOW_ABANDONMENT_CONFIRMATION_MODAL.TEXT_SECONDARY"
        onClose={handleClose}
        onDismiss={handleDismiss}
        onConfirm={() => {
          if (!isQuiet) abandonModalCallbacks.confirmCallBack();
          openMenu();
        }}
      />
    </>
  );
}
