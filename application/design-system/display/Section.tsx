/*
 * Lays out a heading row, with an optional title and text button, above the children. Remaining
 * View props, style included, go to the outermost View, so they affect the heading and the body
 * together. Large letters let the heading row wrap, which moves the button below a title that
 * leaves it no room.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { About } from '../foundation/About';
import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { useLargeLetters } from '../foundation/useLargeLetters';

export interface SectionProps extends ViewProps {
  title?: string;
  titleSize?: number;
  titleColor?: string;
  /**
   * Any value but 'default' turns the title white, unless titleColor is handed on as its custom
   * colour.
   */
  mode?: string;
  /**
   * A lower bound only: size 18 with line height 18 gives max(18, 22.68), so 22.68 is used.
   */
  lineHeight?: number;
  /**
   * Takes away the side padding of the whole heading row, button included; the 16 above and below
   * remain.
   */
  titleNoHorizontalPadding?: boolean;
  internalPadding?: boolean;
  /**
   * A titleSize of 0 counts as none and gives 16.
   */
  action?: { title: string; titleSize?: number; onAction: () => void };
  disabledAction?: boolean;
  children?: ReactNode;
}

/** A titled block of a screen, with an action beside its title. */
export function Section({
  title,
  titleSize = 18,
  titleColor,
  mode = 'default',
  lineHeight = 18,
  titleNoHorizontalPadding = false,
  internalPadding = false,
  action,
  disabledAction = false,
  children,
  ...others
}: SectionProps) {
  const largeLetters = useLargeLetters();
  return (
    <View {...others}>
      <View style={[styles.head, titleNoHorizontalPadding && styles.wideHead, largeLetters && styles.wrapped]}>
        {title && (
          <Text
            role="heading"
            weight={600}
            size={titleSize}
            // a lower line cuts off the letters' feet on Android
            lineHeight={Math.max(lineHeight, titleSize * 1.26)}
            color={mode === 'default' ? 'GRAY_TEXT' : 'WHITE'}
            customColor={titleColor}
            wrap
          >
            {title}
          </Text>
        )}
        {action && (
          <About value={title ?? ''}>
            <Button
              mode="text"
              compact
              edge="right"
              disabled={disabledAction}
              onPress={action.onAction}
              labelStyle={{ fontSize: action.titleSize || 16 }}
              style={styles.action}
            >
              {action.title}
            </Button>
          </About>
        )}
      </View>
      <View style={internalPadding && styles.body}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
  wideHead: { paddingHorizontal: 0 },
  wrapped: { flexWrap: 'wrap', rowGap: 16 },
  // Keeps the row as high as its title; below the title it stands at the left edge.
  action: { marginVertical: -12, marginLeft: -8 },
  body: { paddingHorizontal: 16 },
});
