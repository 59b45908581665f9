import { StyleSheet, View, type ViewProps } from 'react-native';

import { Images } from '@/assets/images';

import { Button, type ButtonProps } from '../foundation/Button';
import { Picture } from '../foundation/Picture';
import { Text, type TextProps } from '../foundation/Text';
import { useTheme } from '../theme';

const group = (gap: number) =>
  function Group({ style, ...others }: ViewProps) {
    return <View style={[{ gap }, style]} {...others} />;
  };

function Container({ style, ...others }: ViewProps) {
  const { colors } = useTheme();
  return <View style={[styles.card, { backgroundColor: colors.WHITE }, style]} {...others} />;
}

/** Where a list has nothing to show: the pieces of its card. */
export const ListEmptyState = {
  Container,
  Content: group(4),
  Title: (props: TextProps) => (
    <Text role="heading" aria-live="polite" size={20} weight={600} center color="GRAY_DARK" {...props} />
  ),
  Text: (props: TextProps) => <Text size={16} color="GRAY_DARK" center {...props} />,
  Actions: group(8),
  ContainedButton: (props: ButtonProps) => <Button mode="contained" {...props} />,
  OutlinedButton: (props: ButtonProps) => <Button mode="outlined" {...props} />,
  Image: ListEmptyStateImage,
};

export function ListEmptyStateImage() {
  return <Picture image={Images.emptyState} alt="" style={styles.picture} />;
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: 24, gap: 16 },
  picture: { alignSelf: 'center' },
});
