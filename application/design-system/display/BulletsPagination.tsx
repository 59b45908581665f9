import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '../theme';

export interface BulletsPaginationProps extends ViewProps {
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
  dots: { flexDirection: 'row', justifyContent: 'center', marginVertical: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 2 },
});
