import { StyleSheet, View } from 'react-native';

import { HeaderContainer, Title } from '@/design-system';

/** A line under the title that says what the step is for. */
export const StepBand = ({ children }: { children: string }) => (
  <HeaderContainer>
    <View style={styles.band}>
      <Title aria-level={2} size={18} color="WHITE">
        {children}
      </Title>
    </View>
  </HeaderContainer>
);

const styles = StyleSheet.create({ band: { paddingHorizontal: 16, paddingBottom: 12 } });
