import { HeaderContainer, HeaderContentWrapper, StepperProgressBar, Text } from '@/design-system';

/** Which of the three steps this is, and what it asks for. */
export const SignedOffHeader = ({ step, text }: { step: 1 | 2 | 3; text: string }) => (
  <>
    <StepperProgressBar activeStep={step} totalSteps={3} pdTop={8} pdBottom={8} />
    <HeaderContainer>
      <HeaderContentWrapper>
        <Text role="heading" size={20} bold color="WHITE">
          {text}
        </Text>
      </HeaderContentWrapper>
    </HeaderContainer>
  </>
);
