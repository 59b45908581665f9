// The tester mode's own pieces: black and white, so that nobody takes them for the app.
import { useState, type ReactNode } from 'react';
import { Animated, Dimensions, PanResponder, Pressable, StyleSheet, View, type PressableProps } from 'react-native';

import { t } from '@/core/translations';
import { Icon, Text, useTheme, type IconName } from '@/design-system';

interface ButtonProps extends Omit<PressableProps, 'children' | 'style'> {
  text?: string;
  iconLeft?: IconName;
  iconRight?: IconName;
  themeStyle?: 'primary' | 'secondary';
  fullWidth?: boolean;
  /** Stands on what lies under it, without a line between them. */
  isTab?: boolean;
}

export function Button({
  text,
  iconLeft,
  iconRight,
  themeStyle = 'primary',
  fullWidth,
  isTab,
  ...others
}: ButtonProps) {
  const { colors } = useTheme();
  const [front, back] = themeStyle === 'primary' ? [colors.GRAY_DARK, colors.WHITE] : [colors.WHITE, colors.BLACK];
  return (
    <Pressable
      role="button"
      style={[styles.button, { backgroundColor: back }, fullWidth && styles.wide, isTab && styles.tab]}
      {...others}
    >
      {iconLeft && <Icon name={iconLeft} size={20} color={front} />}
      {text && (
        <Text size={13} bold center customColor={front} style={styles.label}>
          {text}
        </Text>
      )}
      {iconRight && <Icon name={iconRight} size={20} color={front} />}
    </Pressable>
  );
}

interface DrawerProps {
  maxHeight?: number;
  headerContent?: ReactNode;
  children?: ReactNode;
  onClose: () => void;
}

/** A panel at the bottom of the screen, over whatever stands there. */
export function Drawer({ maxHeight = 300, headerContent, children, onClose }: DrawerProps) {
  const { colors } = useTheme();
  return (
    <View style={[styles.drawer, { maxHeight, backgroundColor: colors.WHITE, borderColor: colors.GRAY_40 }]}>
      <View style={styles.header}>
        <View style={styles.title}>{headerContent}</View>
        <Button aria-label={t('COMMON.CLOSE')} iconLeft="close-filled" onPress={onClose} />
      </View>
      {children}
    </View>
  );
}

const room = Dimensions.get('window');
const between = (least: number, value: number, most: number) => Math.max(least, Math.min(value, most));

function createDrag() {
  let place = { x: 10, y: room.height - 120 };
  const offset = new Animated.ValueXY(place);
  const moved = (dx: number, dy: number) => ({
    x: between(0, place.x + dx, room.width - 80),
    y: between(50, place.y + dy, room.height - 120),
  });
  const { panHandlers } = PanResponder.create({
    // A press that trembles is still a press.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.hypot(dx, dy) > 4,
    onPanResponderMove: (_, { dx, dy }) => offset.setValue(moved(dx, dy)),
    onPanResponderEnd: (_, { dx, dy }) => {
      place = moved(dx, dy);
    },
  });
  return { transform: offset.getTranslateTransform(), panHandlers };
}

/** The button that opens the log; it can be dragged out of the way, and stays there. */
export function DragButton({ onPress, show }: { onPress: () => void; show: boolean }) {
  const [{ transform, panHandlers }] = useState(createDrag);
  return (
    <Animated.View style={[styles.floating, { transform }]} {...panHandlers}>
      {show && (
        <Button
          themeStyle="secondary"
          text={`\u{1F440} ${t('QA_MODE.BUTTON.LOGS')}`}
          iconRight="drag-indicator"
          onPress={onPress}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    minWidth: 44,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: 'black',
    borderRadius: 8,
  },
  wide: { flex: 1 },
  tab: { flex: 1, borderBottomWidth: 0, borderBottomLeftRadius: 0, borderBottomRightRadius: 0, paddingHorizontal: 4 },
  label: { flexShrink: 1 },
  drawer: {
    margin: 10,
    pointerEvents: 'box-none',
    padding: 12,
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: 'black',
  },
  title: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  floating: { position: 'absolute', top: 0, left: 0 },
});
