import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '../theme';
import { Overlay } from './Overlay';

export type WalkthroughTooltipProps = {
  isVisible?: boolean;
  content?: ReactNode;
  /** the side of the child on which the bubble stands */
  placement?: 'top' | 'bottom';
  /** called by a tap outside, Escape and the back button */
  onClose?: () => void;
  /** a tap outside doesn't close it */
  staysOnTouch?: boolean;
  /** dims the rest of the screen */
  backgroundColor?: string;
  /** whether the child can be used meanwhile */
  allowChildInteraction?: boolean;
  /** false: the child is dimmed like the rest */
  showChildInTooltip?: boolean;
  arrowSize?: { width: number; height: number };
  arrowStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  tooltipStyle?: StyleProp<ViewStyle>;
  disableShadow?: boolean;
  /** points by which the bubble stands lower than measured */
  topAdjustment?: number;
  /** accepted for its callers: the bubble always waits until the child rests */
  useInteractionManager?: boolean;
  children?: ReactNode;
};

type Box = { x: number; y: number; width: number; height: number };

/** A bubble with an arrow that points at its child. */
export function WalkthroughTooltip({ isVisible = false, children, ...bubble }: WalkthroughTooltipProps) {
  const anchor = useRef<View>(null);
  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {isVisible ? (
        <Overlay passesTouches onRequestClose={bubble.onClose}>
          <Bubble anchor={anchor} {...bubble} />
        </Overlay>
      ) : null}
    </View>
  );
}

const EDGE = 16;

function Bubble({
  anchor,
  content,
  placement = 'top',
  onClose,
  staysOnTouch = false,
  backgroundColor,
  allowChildInteraction = true,
  showChildInTooltip = true,
  arrowSize = { width: 16, height: 8 },
  arrowStyle,
  contentStyle,
  tooltipStyle,
  disableShadow = false,
  topAdjustment = 0,
}: WalkthroughTooltipProps & { anchor: RefObject<View | null> }) {
  const { colors } = useTheme();
  const layer = useRef<View>(null);
  const place = useRestingPlace(anchor, layer);
  const [measured, setMeasured] = useState({ room: 0, width: 0 });

  const { x, y, width: anchorWidth, height } = place?.anchor ?? { x: 0, y: 0, width: 0, height: 0 };
  const room = place?.layer ?? { width: 0, height: 0 };
  // As wide as the window lets it be, from its edge on: measured at its place it would have less room there, and would
  // grow and move with each further look.
  const width = measured.room === room.width ? measured.width : 0;
  const top = y + topAdjustment;
  const middle = x + anchorWidth / 2;
  const left = width ? Math.max(EDGE, Math.min(middle - width / 2, room.width - EDGE - width)) : EDGE;
  const onTop = placement === 'top';
  const ground = (StyleSheet.flatten(contentStyle)?.backgroundColor ?? colors.WHITE) as string;

  const arrow = (
    <View
      style={[
        {
          alignSelf: 'flex-start',
          marginLeft: middle - left - arrowSize.width / 2,
          borderLeftWidth: arrowSize.width / 2,
          borderRightWidth: arrowSize.width / 2,
          borderLeftColor: 'transparent',
          borderRightColor: 'transparent',
          [onTop ? 'borderTopWidth' : 'borderBottomWidth']: arrowSize.height,
          [onTop ? 'borderTopColor' : 'borderBottomColor']: ground,
        },
        arrowStyle,
      ]}
    />
  );
  // four panes around the child leave it in view and within reach
  const panes: ViewStyle[] = showChildInTooltip
    ? [
        { top: 0, left: 0, right: 0, height: Math.max(0, y) },
        { top: y + height, left: 0, right: 0, bottom: 0 },
        { top: y, left: 0, width: Math.max(0, x), height },
        { top: y, left: x + anchorWidth, right: 0, height },
      ]
    : [{ top: 0, left: 0, right: 0, bottom: 0 }];

  return (
    <View ref={layer} collapsable={false} style={[StyleSheet.absoluteFill, styles.layer]}>
      {place
        ? panes.map((pane, index) => (
            <Pressable
              key={index}
              testID="tooltip-outside"
              accessible={false}
              tabIndex={-1}
              onPress={staysOnTouch ? undefined : onClose}
              style={[styles.placed, pane, { backgroundColor: backgroundColor ?? colors.backdrop }]}
            />
          ))
        : null}
      {showChildInTooltip && !allowChildInteraction ? (
        <View style={[styles.placed, { top: y, left: x, width: anchorWidth, height }]} />
      ) : null}
      <View
        key={room.width}
        onLayout={(event) => setMeasured({ room: room.width, width: event.nativeEvent.layout.width })}
        style={[
          styles.placed,
          onTop ? { bottom: room.height - top } : { top: top + height },
          { left, maxWidth: room.width - 2 * EDGE },
          // out of reach as well: a press on what jumps to its place is lost
          !(place && width) && styles.unplaced,
          tooltipStyle,
        ]}
      >
        {onTop ? null : arrow}
        <View style={[styles.content, { backgroundColor: ground }, !disableShadow && styles.shadow, contentStyle]}>
          {content}
        </View>
        {onTop ? arrow : null}
      </View>
    </View>
  );
}

/** Where the child stands in the layer, once it has stopped moving: screens slide in and lists settle. */
function useRestingPlace(anchor: RefObject<View | null>, layer: RefObject<View | null>) {
  const [place, setPlace] = useState<{ anchor: Box; layer: Box }>();
  useEffect(() => {
    let last = '';
    const look = () =>
      layer.current?.measureInWindow((left, top, layerWidth, layerHeight) =>
        anchor.current?.measureInWindow((x, y, width, height) => {
          // Nothing has a place while another screen is in front.
          if (!layerWidth) return;
          const next = {
            anchor: { x: x - left, y: y - top, width, height },
            layer: { x: left, y: top, width: layerWidth, height: layerHeight },
          };
          const now = JSON.stringify(next);
          if (now === last) setPlace((shown) => (JSON.stringify(shown) === now ? shown : next));
          last = now;
        }),
      );
    look();
    const timer = setInterval(look, 100);
    return () => clearInterval(timer);
  }, [anchor, layer]);
  return place;
}

const styles = StyleSheet.create({
  layer: { pointerEvents: 'box-none' },
  placed: { position: 'absolute' },
  unplaced: { opacity: 0, pointerEvents: 'none' },
  content: { padding: 8, borderRadius: 4 },
  shadow: { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)' },
});
