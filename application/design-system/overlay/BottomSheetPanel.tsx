import Sheet, {
  BottomSheetFooter,
  BottomSheetScrollView,
  useBottomSheetInternal,
  useBottomSheetTimingConfigs,
  type BottomSheetBackgroundProps,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import { createContext, useContext, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { createStyles } from '../theme';
import type { BottomDrawerHandle, BottomSheetProps } from './BottomSheet';

type PanelProps = BottomSheetProps & { ref?: Ref<BottomDrawerHandle> };

/** The open sheet. It slides in when mounted and reports `onClosed` once it has slid out. */
export default function BottomSheetPanel(props: PanelProps) {
  const { modalTopOffset = 60, fitContent = true, modalHeight, panGestureEnabled = true, scrollViewProps } = props;
  const styles = useStyles();
  const sheet = useRef<Sheet>(null);
  const moved = useRef(false);
  const [footerHeight, setFooterHeight] = useState(0);
  // the default spring needs 0.7 s to come to rest, and only then is the sheet reported closed
  const animation = useBottomSheetTimingConfigs({ duration: 250 });
  useImperativeHandle(props.ref, () => ({
    open: () => sheet.current?.expand(),
    close: () => {
      // before its first move it does not listen yet
      if (!moved.current) return props.onClosed?.();
      const duration = props.closeAnimationConfig?.timing?.duration;
      sheet.current?.close(duration === undefined ? undefined : { duration });
    },
  }));

  return (
    <GestureHandlerRootView style={[StyleSheet.absoluteFill, styles.root]}>
      <Slots value={{ ...props, onFooterLayout: (event) => setFooterHeight(event.nativeEvent.layout.height) }}>
        <Sheet
          ref={sheet}
          topInset={modalTopOffset}
          snapPoints={fitContent ? undefined : [modalHeight ?? '100%']}
          enableDynamicSizing={fitContent}
          enablePanDownToClose={panGestureEnabled}
          enableContentPanningGesture={panGestureEnabled}
          enableHandlePanningGesture={panGestureEnabled}
          keyboardBehavior="interactive"
          keyboardBlurBehavior="restore"
          // by default it calls itself a slider, in English
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          animationConfigs={animation}
          backgroundComponent={Ground}
          handleComponent={Head}
          footerComponent={props.FooterComponent || props.FloatingComponent ? Foot : undefined}
          onAnimate={(_from, to) => {
            moved.current = true;
            if (to === -1) props.onClose?.();
          }}
          onClose={props.onClosed}
        >
          <BottomSheetScrollView
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={props.disableScrollIfPossible === false}
            {...(scrollViewProps ?? { showsVerticalScrollIndicator: false })}
          >
            <Fields>{props.children}</Fields>
            {/* The footer lies over the end of the body. Room for it has to be a view: the web does not
                report a change of padding, and the library's own margin counts the footer twice there. */}
            <View style={{ height: footerHeight }} />
          </BottomSheetScrollView>
        </Sheet>
      </Slots>
    </GestureHandlerRootView>
  );
}

// The sheet mounts its head and foot anew when their component changes, and an input in them would lose
// the focus: so the components stay and what they show comes by this way.
const Slots = createContext<BottomSheetProps & { onFooterLayout?: (event: LayoutChangeEvent) => void }>({});

/** The sheet rises above the keyboard only for text fields of its own making: this tells it of all others. */
function Fields({ children }: { children?: ReactNode }) {
  const { animatedKeyboardState: keyboard } = useBottomSheetInternal();
  const tell = (target?: number) => keyboard.set((state) => ({ ...state, target }));
  return (
    <View onFocus={() => tell(1)} onBlur={() => tell(undefined)}>
      {children}
    </View>
  );
}

function Ground({ style }: BottomSheetBackgroundProps) {
  return <View style={[style, useStyles().sheet]} />;
}

function Head() {
  const { HeaderComponent, withHandle = true, handlePosition = 'inside', handleStyle } = useContext(Slots);
  const styles = useStyles();
  return (
    <View>
      <Fields>{HeaderComponent}</Fields>
      {withHandle ? (
        <View style={[styles.grip, handlePosition === 'outside' && styles.above]}>
          <View style={[styles.handle, handleStyle]} />
        </View>
      ) : null}
    </View>
  );
}

function Foot(props: BottomSheetFooterProps) {
  const { FooterComponent, FloatingComponent, onFooterLayout } = useContext(Slots);
  const styles = useStyles();
  return (
    <BottomSheetFooter {...props}>
      <View onLayout={onFooterLayout}>
        <Fields>
          {FloatingComponent}
          {FooterComponent ? <View style={styles.footer}>{FooterComponent}</View> : null}
        </Fields>
      </View>
    </BottomSheetFooter>
  );
}

const useStyles = createStyles((colors) => ({
  root: { pointerEvents: 'box-none' },
  sheet: { borderRadius: 12, backgroundColor: colors.WHITE },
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
  footer: { backgroundColor: colors.WHITE },
}));
