import Sheet, {
  BottomSheetBackdrop,
  BottomSheetFooter,
  BottomSheetScrollView,
  useBottomSheetTimingConfigs,
  type BottomSheetBackdropProps,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet';
import { useCallback, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import type { BottomDrawerHandle, BottomSheetProps } from './BottomSheet';

const FULL_HEIGHT = ['100%'];

/** The open sheet. It slides in when mounted and reports `onClosed` once it has slid out. */
export default function BottomSheetPanel({
  ref,
  modalTopOffset = 60,
  adjustToContentHeight = true,
  panGestureEnabled = true,
  closeOnOverlayTap = true,
  scrollViewProps,
  HeaderComponent,
  FooterComponent,
  onOpened,
  onClosed,
  children,
}: BottomSheetProps & { ref?: Ref<BottomDrawerHandle> }) {
  const sheet = useRef<Sheet>(null);
  const [footerHeight, setFooterHeight] = useState(0);
  // the default spring needs 0.7 s to come to rest, and only then is the sheet reported closed
  const animation = useBottomSheetTimingConfigs({ duration: 250 });
  useImperativeHandle(ref, () => ({ open: () => sheet.current?.expand(), close: () => sheet.current?.close() }));

  // The sheet remounts these when their identity changes, and an input in them would lose the focus.
  const renderBackdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        accessible={false}
        accessibilityLabel=""
        accessibilityHint=" "
        pressBehavior={closeOnOverlayTap ? 'close' : 'none'}
      />
    ),
    [closeOnOverlayTap],
  );
  const renderHeader = useCallback(
    () => (
      <View style={styles.header}>
        <View style={styles.handle} />
        {HeaderComponent}
      </View>
    ),
    [HeaderComponent],
  );
  const renderFooter = useCallback(
    (props: BottomSheetFooterProps) => (
      <BottomSheetFooter {...props}>
        <View style={styles.footer} onLayout={(event) => setFooterHeight(event.nativeEvent.layout.height)}>
          {FooterComponent}
        </View>
      </BottomSheetFooter>
    ),
    [FooterComponent],
  );

  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill}>
      <Sheet
        ref={sheet}
        topInset={modalTopOffset}
        snapPoints={adjustToContentHeight ? undefined : FULL_HEIGHT}
        enableDynamicSizing={adjustToContentHeight}
        enablePanDownToClose={panGestureEnabled}
        enableContentPanningGesture={panGestureEnabled}
        enableHandlePanningGesture={panGestureEnabled}
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        android_keyboardInputMode="adjustResize"
        accessible={false}
        animationConfigs={animation}
        backdropComponent={renderBackdrop}
        handleComponent={renderHeader}
        footerComponent={FooterComponent ? renderFooter : undefined}
        onChange={(index) => index === 0 && onOpened?.()}
        onClose={onClosed}
      >
        <BottomSheetScrollView keyboardShouldPersistTaps="handled" {...scrollViewProps}>
          {children}
          {/* The footer lies over the end of the body. Room for it has to be a view: the web does not
              report a change of padding, and the library's own margin counts the footer twice there. */}
          <View style={{ height: footerHeight }} />
        </BottomSheetScrollView>
      </Sheet>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: 8 },
  handle: { alignSelf: 'center', width: 40, height: 4, borderRadius: 2, backgroundColor: '#C4C4C4' },
  footer: { backgroundColor: '#FFFFFF' },
});
