import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '../theme';
import { SearchPill, type SearchPillProps } from './SearchPill';

export type SearchBarProps = Omit<SearchPillProps, 'iconColor' | 'style'> & {
  disabled?: boolean;
  /** takes the focus when it is first shown and keeps its look */
  focused?: boolean;
};

export function SearchBar({ disabled = false, focused = false, ...input }: SearchBarProps) {
  const { colors } = useTheme();
  const [hasFocus, setHasFocus] = useState(false);
  const { onPressIn, showSoftInputOnFocus = true, placeholderTextColor = colors.INPUT_PLACEHOLDER } = input;
  const style = [
    styles.bar,
    { borderColor: hasFocus || focused ? colors.PRIMARY : colors.GRAY_BORDER },
    disabled && { backgroundColor: colors.GRAY_DISABLED },
  ];

  // Without a keyboard there is nothing to type: the bar is a way to the screen that searches.
  if (onPressIn && !showSoftInputOnFocus) {
    return (
      <Pressable role="button" aria-label={input.placeholder} disabled={disabled} onPress={onPressIn}>
        <SearchPill
          {...input}
          aria-hidden
          editable={false}
          tabIndex={-1}
          placeholderTextColor={placeholderTextColor}
          style={[style, styles.untouched]}
        />
      </Pressable>
    );
  }
  return (
    <SearchPill
      editable={!disabled}
      autoFocus={focused}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      {...input}
      placeholderTextColor={placeholderTextColor}
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 42 },
  untouched: { pointerEvents: 'none' },
});
