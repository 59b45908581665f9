import { StyleSheet, View } from 'react-native';

import Icon from '../foundation/Icon';
import { useTheme } from '../theme';

type MarkProps = { kind: 'checkbox' | 'radio'; checked: boolean; disabled?: boolean; uncheckedColor?: string };

/** The box or ring of a choice. The row around it takes the press. */
export function Mark({ kind, checked, disabled = false, uncheckedColor }: MarkProps) {
  const { colors } = useTheme();
  const color = disabled
    ? colors.GRAY_DISABLED_ICON
    : checked
      ? colors.PRIMARY
      : (uncheckedColor ?? colors.GRAY_TRANSPARENT);
  const filled = checked && { backgroundColor: color };
  return (
    <View style={[styles.room, kind === 'radio' && styles.flush]}>
      {kind === 'radio' ? (
        <View style={[styles.ring, { borderColor: color }]}>
          <View style={[styles.dot, filled]} />
        </View>
      ) : (
        <View style={[styles.box, { borderColor: color }, filled]}>
          {checked ? <Icon name="check-default" size={16} color={colors.WHITE} /> : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center' },
  // the ring begins where the texts above it begin
  flush: { marginLeft: -8 },
  box: { width: 18, height: 18, borderWidth: 2, borderRadius: 2, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 20, height: 20, borderWidth: 2, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
