/*
 * Holds what a list shows in place of rows or beneath them: the pieces of an empty card, a spinner
 * for the next page and page dots. The pieces are gathered in one object, and a screen nests those
 * it needs inside Container. Most pass their props on after the defaults, so a caller can override
 * size, colour or mode.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Images } from '@/assets/images';

import { Button, type ButtonProps } from '../foundation/Button';
import { Picture } from '../foundation/Picture';
import { Spinner } from '../foundation/Spinner';
import { Text, type TextProps } from '../foundation/Text';
import { useWaitSaid } from '../foundation/waits';
import { useTheme } from '../theme';

/**
 * Makes a View with a fixed gap. Call it at module level, as below: called during a render it
 * would give a new component type each time, and React would mount the children anew.
 */
const group = (gap: number) =>
  function Group({ style, ...others }: ViewProps) {
    // The caller's style comes second, so a gap in it wins.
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

/**
 * A function declaration is hoisted, which lets ListEmptyState name it further up.
 */
export function ListEmptyStateImage() {
  return <Picture image={Images.emptyState} alt="" style={styles.picture} />;
}

/** Under a list while its next page comes. */
export function InfiniteListLoading({ size = 32 }: { size?: number }) {
  const { colors } = useTheme();
  useWaitSaid();
  return (
    <View style={styles.loading}>
      <Spinner size={size} color={colors.PRIMARY} />
    </View>
  );
}

export interface BulletsPaginationProps extends ViewProps {
  /**
   * Counts from zero: with totalItems 3, the value 2 lights the last dot and 3 lights none.
   */
  activeItem: number;
  totalItems?: number;
  bulletTheme?: 'light' | 'dark';
}

/** The dots under what is read page by page. */
export function BulletsPagination({
  activeItem,
  totalItems = 3,
  bulletTheme = 'light',
  style,
  ...others
}: BulletsPaginationProps) {
  const { colors } = useTheme();
  const [active, rest] =
    bulletTheme === 'dark'
      ? [colors.BULLET_ACTIVE_DARK, colors.BULLET_DISABLE_DARK]
      : [colors.PRIMARY, colors.BULLET_DISABLE];
  return (
    <View aria-hidden style={[styles.dots, style]} {...others}>
      {Array.from({ length: totalItems }, (_, index) => (
        <View key={index} style={[styles.dot, { backgroundColor: index === activeItem ? active : rest }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 8, padding: 24, gap: 16 },
  picture: { alignSelf: 'center' },
  loading: { marginVertical: 16, alignItems: 'center' },
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 2 },
});
