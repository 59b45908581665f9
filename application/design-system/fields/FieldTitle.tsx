import { StyleSheet } from 'react-native';

import { Text, type TextProps } from '../foundation/Text';

/** What is asked for, above a field whose label says how to answer. */
export const FieldTitle = ({ style, ...text }: TextProps) => (
  <Text bold weight={600} lineHeight={20} style={[styles.title, style]} {...text} />
);

// Room around all of its lines, not between them.
const styles = StyleSheet.create({ title: { paddingVertical: 4 } });
