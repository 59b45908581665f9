import { StepFrame, type FlowLook, type StepFrameProps } from '../kit/StepFrame';

/** Leaving the flow is not reported. */
export const supplementLook: FlowLook = { title: 'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEND_DOCUMENTS' };

export const stage = (activeStep: number) => ({ activeStep, totalSteps: 4 });

/** The frame of the flow's steps. */
export const SupplementStep = ({ step, ...frame }: Omit<StepFrameProps, 'stage' | 'flow'> & { step: number }) => (
  <StepFrame flow={supplementLook} stage={stage(step)} {...frame} />
);
