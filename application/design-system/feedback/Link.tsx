import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useWholeName } from '../foundation/About';
import { Text, wordsOf, type TextProps } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';

export type LinkProps = Omit<TextProps, 'style' | 'onPress'> & {
  onPress?: PressableProps['onPress'];
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function Link({ onPress, disabled = false, containerStyles, textStyles, ...others }: LinkProps) {
  const wholeName = useWholeName(wordsOf(others.children));
  return (
    <Pressable
      role="link"
      aria-label={wholeName}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [(pressed || disabled) && styles.faint, containerStyles]}
    >
      <Text {...others} style={textStyles} />
      <TouchReach />
    </Pressable>
  );
}

const styles = StyleSheet.create({ faint: { opacity: 0.4 } });
