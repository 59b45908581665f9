import { StyleSheet, View } from 'react-native';

/**
 * Stands inside a pressable whose drawing may be smaller than a finger needs: what answers is 44 points
 * high and wide at the least, around the drawing's middle.
 */
export const TouchReach = () => (
  <View style={styles.middle}>
    {/* a phone leaves out views that draw nothing, unless told not to */}
    <View aria-hidden collapsable={false} style={styles.reach} />
  </View>
);

const styles = StyleSheet.create({
  middle: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  reach: { width: '100%', height: '100%', minWidth: 44, minHeight: 44 },
});
