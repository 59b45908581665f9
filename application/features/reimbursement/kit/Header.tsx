import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, useTheme } from '@/design-system';

interface Props {
  text?: string;
  noPadding?: boolean;
  children?: ReactNode;
}

/** The band at the top of a screen's content, in the colour of the brand. */
export function Header({ text, noPadding = false, children }: Props) {
  const { colors } = useTheme();
  return (
    <View style={[{ backgroundColor: colors.COMPANY_COLOR ?? colors.PRIMARY }, !noPadding && styles.padded]}>
      {text ? (
        <Text size={20} weight={600} color="WHITE">
          {text}
        </Text>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ padded: { padding: 16 } });
