/*
 * Draws a tile with an icon and title that shows a spinner while its action runs. A press
 * registers the analytics event, if there is one, then awaits the item's onPress, and errors from
 * either go to SendError. Large letters make the tile full width and leave its title unbroken,
 * since the forced line break suits only narrow tiles.
 */
import { useState } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
  useWindowDimensions,
} from 'react-native';

import { RegisterEvent, SendError } from '@/core/reporting';

import { appWidth } from '../foundation/appWidth';
import Icon, { type IconName } from '../foundation/Icon';
import { Spinner } from '../foundation/Spinner';
import { Text } from '../foundation/Text';
import { useDebouncedCallback } from '../foundation/useDebouncedCallback';
import { useLargeLetters } from '../foundation/useLargeLetters';
import { useTheme } from '../theme';

export interface ShortcutItem {
  icon: IconName;
  title: string;
  /**
   * A returned promise keeps the spinner until it settles; anything else ends the wait at once.
   */
  onPress: () => unknown;
  analyticsData?: { eventName: string };
}

export interface ShortcutProps extends Omit<PressableProps, 'style' | 'children'> {
  item: ShortcutItem;
  /** In the colour of the member's plan line. */
  active?: boolean;
  fillContainer?: boolean;
  fontSize?: number;
  dontBreakLine?: boolean;
  breakLineType?: 1 | 2;
  rowCount?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Computed once, when the module loads: an appWidth of 360 gives 156, so two tiles leave 48 for
 * the space around them.
 */
const width = appWidth / 2 - 24;

/** A short title on two lines: the last word on its own. */
export function breakTitle(title: string, type: 1 | 2 = 1): string {
  // The slash divides only titles without a space: "Rede/Exames" becomes "Rede/" and "Exames".
  const parts = title.split(title.includes(' ') ? ' ' : '/');
  const last = parts[parts.length - 1] ?? '';
  // The u flag is what makes \p{L} match accented letters. A title that ends in neither a word nor
  // a quoted run, such as one closing with a bracket, comes back unbroken.
  if (type === 2) return title.replace(/([\p{L}\d_]+|"[^"]*")$/u, `\n${last}`);
  // The last occurrence counts: "dia a dia" is cut at 6, where a search from the front would cut
  // at 0.
  return `${title.slice(0, title.lastIndexOf(last))}\n${last}`;
}

/** A tile that starts a feature. */
export function Shortcut({
  item,
  active = false,
  fillContainer = false,
  fontSize = 12,
  dontBreakLine = false,
  breakLineType = 1,
  rowCount: _,
  style,
  ...others
}: ShortcutProps) {
  const { colors } = useTheme();
  const largeLetters = useLargeLetters();
  // An appWidth of 390 at a scale of 1.2 counts as 325, below 360, and gets the smaller padding.
  const { fontScale } = useWindowDimensions();
  // The longest word, "encaminhamentos", finds room on narrow phones and beside larger letters.
  const paddingHorizontal = appWidth / fontScale < 360 ? 7 : 12;
  // A second press may end before the first one, which is still shown then.
  const [running, setRunning] = useState(0);
  const busy = running > 0;

  const press = useDebouncedCallback(async () => {
    // Updated from the previous count, as overlapping presses may hold a value from an older
    // render.
    setRunning((count) => count + 1);
    try {
      if (item.analyticsData) await RegisterEvent(item.analyticsData.eventName);
      await item.onPress();
    } catch (error) {
      // Caught here so that the count below still goes down after a failure; otherwise the spinner
      // would stay.
      SendError(error);
    }
    setRunning((count) => count - 1);
  }, 500);

  return (
    <Pressable
      role="button"
      aria-label={item.title}
      aria-busy={busy}
      {...others}
      onPress={press}
      style={({ pressed }) => [
        styles.tile,
        { width: fillContainer || largeLetters ? '100%' : width, borderColor: colors.GRAY_DIVIDER },
        { paddingHorizontal, backgroundColor: active ? colors.HIGHLIGHT_ITEM : colors.WHITE },
        pressed && { opacity: 0.7 },
        style,
      ]}
    >
      {busy ? (
        <Spinner size={24} color={active ? colors.PRIMARY_MAIN : colors.PRIMARY} />
      ) : (
        <>
          <Icon name={item.icon} size={16} color={active ? colors.WHITE : colors.PRIMARY} />
          <Text weight={600} size={fontSize} color={active ? 'WHITE' : 'GRAY_DARK'} wrap>
            {dontBreakLine || largeLetters ? item.title : breakTitle(item.title, breakLineType)}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 52,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
});
