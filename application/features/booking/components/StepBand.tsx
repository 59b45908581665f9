import { StyleSheet, View } from 'react-native';

import { HeaderContainer, Text } from '@/design-system';

/** Says under the title what the step is for. */
export const StepBand = ({ children }: { children: string }) => (
  <HeaderContainer>
    <View style={styles.band}>
      <Text size={18} color="WHITE">
        {children}
      </Text>
    </View>
  </HeaderContainer>
);

const styles = StyleSheet.create({ band: { paddingHorizontal: 16, paddingBottom: 12 } });
