import { HeaderContainer, HeaderContentWrapper, Text } from '@/design-system';

/** What a step asks for, in a band under its header. */
export const SignedOffHeader = ({ text }: { text: string }) => (
  <HeaderContainer>
    <HeaderContentWrapper>
      <Text role="heading" size={20} bold color="WHITE">
        {text}
      </Text>
    </HeaderContentWrapper>
  </HeaderContainer>
);
