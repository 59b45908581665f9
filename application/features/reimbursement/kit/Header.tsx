import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text, Title, useTheme } from '@/design-system';

interface Props {
  text?: string;
  /** Whether the screen has a title of its own above the band. The steps of a flow share one. */
  isBelowTitle?: boolean;
  noPadding?: boolean;
  children?: ReactNode;
}

/** The band at the top of a screen, in the colour of the brand. */
export function Header({ text, isBelowTitle = false, noPadding = false, children }: Props) {
  const { colors } = useTheme();
  const Words = isBelowTitle ? Text : Title;
  return (
    <View style={[{ backgroundColor: colors.COMPANY_COLOR ?? colors.PRIMARY }, !noPadding && styles.padded]}>
      {text ? (
        <Words role="heading" aria-level={2} size={20} weight={600} color="WHITE">
          {text}
        </Words>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ padded: { padding: 16 } });
