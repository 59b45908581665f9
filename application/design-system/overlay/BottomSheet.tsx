import { useImperativeHandle, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import {
  Animated,
  ScrollView,
  useWindowDimensions,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { t } from '@/core/translations';
import { useCloseOnLeaving } from '@/navigation/place';

import { ScrollViewContainer } from '../foundation/LayoutStyles';
import { bringFieldIntoSight } from '../foundation/sight';
import { useStillness } from '../foundation/useStillness';
import { createStyles } from '../theme';
import { Backdrop } from './Backdrop';
import { Overlay } from './Overlay';
import { useDragDown } from './useDragDown';
import { useIsLong } from './useIsLong';
import { moveTo, useProgress } from './useProgress';

export type BottomDrawerHandle = { open: () => void; close: () => void };

export type BottomSheetProps = {
  /** gap kept between the top of the window and a sheet at its full height */
  modalTopOffset?: number;
  /** as high as its content, as long as that fits; otherwise always the full height */
  fitContent?: boolean;
  /** a fixed height */
  modalHeight?: number;
  panGestureEnabled?: boolean;
  withHandle?: boolean;
  handlePosition?: 'inside' | 'outside';
  handleStyle?: StyleProp<ViewStyle>;
  closeOnOverlayTap?: boolean;
  /** it is written above all screens, and closes when another one opens beneath it */
  isAboveScreens?: boolean;
  onOverlayPress?: () => void;
  /** no bouncing while the whole body is in view */
  disableScrollIfPossible?: boolean;
  closeAnimationConfig?: { timing?: { duration?: number } };
  scrollViewProps?: ScrollViewProps;
  /** stays above the scrolling body; dragging it moves the sheet */
  HeaderComponent?: ReactElement | null;
  /** stays under the scrolling body */
  FooterComponent?: ReactElement | null;
  /** as the footer, but without a ground of its own */
  FloatingComponent?: ReactElement | null;
  /** the sheet begins to close */
  onClose?: () => void;
  /** the sheet is gone */
  onClosed?: () => void;
  testID?: string;
  children?: ReactNode;
};

type Phase = 'closed' | 'open' | 'leaving';

/** A sheet from the bottom edge. Its body is mounted while it is open. */
export function BottomSheet({ ref, ...props }: BottomSheetProps & { ref?: Ref<BottomDrawerHandle> }) {
  const [phase, setPhase] = useState<Phase>('closed');
  const [round, setRound] = useState(0);
  // what the handle knows at once, before the next drawing
  const now = useRef({ phase, reopen: false });

  const enter = (next: Phase) => {
    now.current = { phase: next, reopen: false };
    setPhase(next);
  };
  const open = () => {
    if (now.current.phase !== 'closed') {
      // whatever was in it is gone before it comes back
      now.current.reopen = now.current.phase === 'leaving';
      return;
    }
    enter('open');
    setRound((last) => last + 1);
  };
  const close = () => {
    now.current.reopen = false;
    if (now.current.phase !== 'open') return;
    enter('leaving');
    props.onClose?.();
  };
  const end = () => {
    const { reopen } = now.current;
    enter('closed');
    props.onClosed?.();
    if (reopen) open();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useCloseOnLeaving(props.isAboveScreens && phase === 'open', close);

  if (phase === 'closed') return null;
  return (
    <Overlay onRequestClose={close} isLeaving={phase === 'leaving'} label={t('COMMON.DETAILS')} testID={props.testID}>
      <Sheet key={round} {...props} isOpen={phase === 'open'} close={close} onGone={end} />
    </Overlay>
  );
}

const SLIDE = 250;

interface SheetProps extends BottomSheetProps {
  isOpen: boolean;
  close: () => void;
  onGone: () => void;
}

function Sheet({ isOpen, close, onGone, ...props }: SheetProps) {
  const { modalTopOffset = 60, fitContent = true, modalHeight, panGestureEnabled = true } = props;
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  const { isLong, measure } = useIsLong();
  const [floating, setFloating] = useState(0);
  // as high as the window until it is measured
  const [height, setHeight] = useState(useWindowDimensions().height);
  const slide = useStillness() ? 0 : SLIDE;
  const progress = useProgress(isOpen, {
    opening: slide,
    closing: Math.min(slide, props.closeAnimationConfig?.timing?.duration ?? SLIDE),
    onEnd: (shown) => !shown && onGone(),
  });
  const drag = useDragDown({
    isEnabled: isOpen && panGestureEnabled,
    move: (by) => isOpen && progress.setValue(1 - by / height),
    drop: (at) => {
      if (at > height / 2) close();
      else if (isOpen) moveTo(progress, 1, slide).start();
    },
  });

  return (
    <>
      <Backdrop
        opacity={progress}
        isLeaving={!isOpen}
        onPress={() => {
          props.onOverlayPress?.();
          if (props.closeOnOverlayTap !== false) close();
        }}
      />
      <ScrollViewContainer style={[styles.room, { paddingTop: modalTopOffset }]}>
        <Animated.View
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[
            styles.sheet,
            !isOpen && styles.leaving,
            !fitContent && (modalHeight === undefined ? styles.full : { height: modalHeight }),
            { transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }] },
          ]}
        >
          <View {...drag.frame}>{props.HeaderComponent}</View>
          <View {...drag.body} style={[styles.body, !fitContent && styles.full]}>
            <ScrollView
              ref={scroll}
              keyboardShouldPersistTaps="handled"
              scrollEnabled={isLong || props.disableScrollIfPossible === false}
              {...(props.scrollViewProps ?? { showsVerticalScrollIndicator: false })}
              {...drag.scroll}
              onContentSizeChange={measure.onContentSizeChange}
              onLayout={(event) => {
                measure.onLayout(event);
                void bringFieldIntoSight(scroll.current);
              }}
            >
              {props.children}
              <View style={{ height: floating }} />
            </ScrollView>
            {props.FloatingComponent ? (
              <View onLayout={({ nativeEvent }) => setFloating(nativeEvent.layout.height)} style={styles.floating}>
                {props.FloatingComponent}
              </View>
            ) : null}
          </View>
          <View {...drag.frame}>{props.FooterComponent}</View>
          {props.withHandle === false ? null : (
            <View {...drag.frame} style={[styles.grip, props.handlePosition === 'outside' && styles.above]}>
              <View style={[styles.handle, props.handleStyle]} />
            </View>
          )}
        </Animated.View>
      </ScrollViewContainer>
    </>
  );
}

const useStyles = createStyles((colors) => ({
  room: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: { flexShrink: 1, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: colors.WHITE },
  // whoever presses what they still see of it doesn't mean what lies beneath
  leaving: { pointerEvents: 'box-only' },
  full: { flexGrow: 1 },
  body: { flexShrink: 1 },
  floating: { position: 'absolute', right: 0, bottom: 0, left: 0, pointerEvents: 'box-none' },
  // lies over the body, whose own space above leaves room for it
  grip: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: 88,
    height: 20,
    alignItems: 'center',
    paddingTop: 8,
  },
  above: { top: -20 },
  handle: { width: 44, height: 4, borderRadius: 2, backgroundColor: colors.GRAY_45 },
}));
