import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Text, type TextProps } from '../foundation/Text';
import { TouchReach } from '../foundation/TouchReach';

export type LinkProps = Omit<TextProps, 'style' | 'onPress'> & {
  onPress?: PressableProps['onPress'];
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

export function Link({ onPress, containerStyles, textStyles, ...others }: LinkProps) {
  return (
    <Pressable role="link" onPress={onPress} style={({ pressed }) => [pressed && styles.pressed, containerStyles]}>
      <Text {...others} style={textStyles} />
      <TouchReach />
    </Pressable>
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.2 } });
