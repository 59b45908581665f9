import { Text, type StyleProp, type TextStyle } from 'react-native';

import codes from '@/assets/fonts/icons.json';

export type IconName = keyof typeof codes;

export interface IconProps {
  name: IconName;
  size?: number;
  color?: TextStyle['color'];
  style?: StyleProp<TextStyle>;
}

/** A glyph of the icon font. It says nothing to screen readers: the control around it carries the label. */
export default function Icon({ name, size = 24, color, style }: IconProps) {
  const code = codes[name];
  if (!code) {
    // oxlint-disable-next-line eslint/no-console -- tells the developer, never the member
    if (__DEV__) console.warn(`The icon font has no glyph "${name}".`);
    return null;
  }
  return (
    <Text
      aria-hidden
      allowFontScaling={false}
      selectable={false}
      style={[{ fontFamily: 'crvsuperapp', fontWeight: 'normal', fontSize: size, lineHeight: size, color }, style]}
    >
      {String.fromCodePoint(code)}
    </Text>
  );
}
