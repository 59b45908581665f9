import { Children, createContext, isValidElement, useContext, type ReactNode, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  Text as PlatformText,
  type GestureResponderEvent,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';

import { MarkedText, Trans } from '@/core/translations';
import { spellCodes } from '@/core/utils';

import { useTheme, type ThemeColor } from '../theme';
import { useWholeName } from './About';
import { LiveText } from './LiveText';
import { Unbroken } from './Unbroken';

export interface TextProps extends PlatformTextProps {
  ref?: Ref<PlatformText>;
  size?: number;
  weight?: number;
  bold?: boolean;
  /** A colour of the theme, by name. */
  color?: ThemeColor;
  /** A colour by value. */
  customColor?: TextStyle['color'];
  center?: boolean;
  textAlign?: TextStyle['textAlign'];
  lineHeight?: number;
  letterSpacing?: number;
  textDecoration?: TextStyle['textDecorationLine'];
  /** Lets the text wrap inside a row. */
  wrap?: boolean;
  /** What phones read out in place of the text, where they would misread it. */
  spoken?: string;
  /** Whose words these are, or which field they are about: read out before them, and not shown. */
  before?: string;
}

/** Each weight is a family of its own; a `fontWeight` beside it would thicken the letters once more. */
export function fontFamily(weight = 400) {
  if (weight < 400) return 'SourceSansPro-Light';
  if (weight < 500) return 'SourceSansPro-Regular';
  return weight < 700 ? 'SourceSansPro-SemiBold' : 'SourceSansPro-Bold';
}

const InsideText = createContext(false);

/** "e-mail", postal codes, and the numbers of persons and companies. */
const hyphenated = /(\be-mails?\b|\b\d{5}-\d{3}\b|\b[\d.]+\.\d{3}(?:\/\d{4})?-\d{2}\b)/i;
const isHyphenated = (child: ReactNode): child is string => typeof child === 'string' && hyphenated.test(child);
/** Other components than these may write words of their own. */
const isKnown = (node: ReactNode): boolean =>
  Children.toArray(node).every(
    (child) =>
      !isValidElement<{ children?: ReactNode }>(child) ||
      drawsWords(child.type) ||
      (child.type === Text && isKnown(child.props.children)),
  );
/** What phones would misread, as it is said. */
const readable = (children: ReactNode) => {
  const words = wordsOf(children);
  const spelled = spellCodes(words);
  return (spelled !== words || hyphenated.test(words)) && isKnown(children) ? spelled : undefined;
};
const unbroken = (child: ReactNode) =>
  isHyphenated(child)
    ? // Every second part is such a word.
      child.split(hyphenated).map((part, place) => (place % 2 ? <Unbroken key={place}>{part}</Unbroken> : part))
    : child;

/** The operator's records have blanks in front and doubled, which would show. Within a text a first blank parts two words. */
const tidy = (children: ReactNode, isWithin: boolean) =>
  typeof children === 'string' ? (isWithin ? children : children.trimStart()).replace(/ {2,}/g, ' ') : children;

export function Text({
  size,
  weight,
  bold,
  color,
  customColor,
  center,
  textAlign = center ? 'center' : undefined,
  lineHeight,
  letterSpacing,
  textDecoration,
  wrap,
  style,
  onPress,
  children: given,
  'aria-hidden': isHidden,
  // On phones such a word is shown with another hyphen.
  spoken = isHidden ? undefined : readable(given),
  before,
  ...others
}: TextProps) {
  const { colors } = useTheme();
  const nested = useContext(InsideText);
  const children = tidy(given, nested);
  const wholeName = useWholeName(onPress && wordsOf(children));
  // A text inside a text goes on in the look of the outer one.
  const own: TextStyle = {
    ...(!nested && { fontFamily: fontFamily(), fontSize: 14, color: colors.text }),
    ...((weight !== undefined || bold) && { fontFamily: fontFamily(weight ?? 700) }),
    ...(size !== undefined && { fontSize: size }),
    ...(color && { color: colors[color] }),
    ...(customColor && { color: customColor }),
    ...(textAlign && { textAlign }),
    ...(lineHeight !== undefined && { lineHeight }),
    ...(letterSpacing !== undefined && { letterSpacing }),
    ...(textDecoration && { textDecorationLine: textDecoration }),
    ...(wrap && { flexShrink: 1 }),
  };
  const words = [before, spoken ?? wordsOf(children)].filter(Boolean).join(': ');
  const shown = Children.toArray(children).some(isHyphenated) ? Children.map(children, unbroken) : children;
  const text = {
    style: [own, style],
    'aria-hidden': isHidden,
    ...((spoken || before) && Platform.OS !== 'web' && { 'aria-label': words }),
    ...(wholeName && { 'aria-label': wholeName }),
    ...(onPress && linkProps(onPress)),
    ...others,
    children:
      before && Platform.OS === 'web' ? (
        <>
          <PlatformText style={styles.unseen}>{`${before}: `}</PlatformText>
          {shown}
        </>
      ) : (
        shown
      ),
  };
  const isLive = !!others['aria-live'] || others.role === 'alert';
  return (
    <InsideText value={true}>{isLive ? <LiveText words={words} {...text} /> : <PlatformText {...text} />}</InsideText>
  );
}

/** What draws a text of the dictionary. */
const drawsWords = (type: unknown): type is (props: object) => ReactNode => type === Trans || type === MarkedText;

export const wordsOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((child) => {
      if (!isValidElement<{ children?: ReactNode }>(child)) return child;
      return wordsOf(drawsWords(child.type) ? child.type(child.props) : child.props.children);
    })
    .join('');

function linkProps(onPress: (event: GestureResponderEvent) => void) {
  const onKeyDown = (event: { key: string } & GestureResponderEvent) => event.key === 'Enter' && onPress(event);
  return { role: 'link' as const, onPress, ...(Platform.OS === 'web' && { onKeyDown }) };
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
