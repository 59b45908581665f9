import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Text } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';
import { useTheme } from '../theme';
import { Pill, SearchPill, type SearchPillProps } from './SearchPill';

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
      <Pressable role="button" disabled={disabled} onPress={onPressIn}>
        <Pill icon={input.icon} style={style}>
          <Text wrap size={16} customColor={placeholderTextColor}>
            {input.placeholder}
          </Text>
        </Pill>
        <TouchReach />
      </Pressable>
    );
  }
  return (
    <SearchPill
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
});
