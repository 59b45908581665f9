import { StyleSheet, View } from 'react-native';

import { Skeleton } from '@/design-system';

interface SkeletonStyledProps {
  height: number;
  /** Room below it. */
  bottom?: number;
}

/** Holds the place of a section of the home. */
export function SkeletonStyled({ height, bottom = 0 }: SkeletonStyledProps) {
  return (
    <View style={[styles.place, { marginBottom: bottom }]}>
      <Skeleton rounded infinite radius={8} width="100%" height={height} />
    </View>
  );
}

const styles = StyleSheet.create({ place: { paddingHorizontal: 16 } });
