import { useImperativeHandle, useRef, useState, type ReactElement, type ReactNode, type Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

import { showUnexpectedError } from '@/core/feedback';
import { t } from '@/core/translations';
import { useCloseOnLeaving } from '@/navigation/place';

import { Backdrop } from './Backdrop';
import { Overlay } from './Overlay';
import { useProgress } from './useProgress';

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

// The sheet's animation and gesture libraries are a third of the web app: fetched on the first opening.
type Panel = typeof import('./BottomSheetPanel').default;

/** A sheet from the bottom edge. Its body is mounted while it is open. */
export function BottomSheet({ ref, ...props }: BottomSheetProps & { ref?: Ref<BottomDrawerHandle> }) {
  const [phase, setPhase] = useState<'closed' | 'open' | 'leaving'>('closed');
  const [Panel, setPanel] = useState<Panel | null>(null);
  const [round, setRound] = useState(0);
  const panel = useRef<BottomDrawerHandle>(null);
  // what the handle knows at once, before the next drawing
  const now = useRef({ phase, reopen: false });

  const enter = (next: typeof phase) => {
    now.current = { phase: next, reopen: false };
    setPhase(next);
  };
  const leave = () => {
    if (now.current.phase !== 'open') return;
    enter('leaving');
    props.onClose?.();
  };
  const end = () => {
    leave();
    const { reopen } = now.current;
    enter('closed');
    props.onClosed?.();
    if (reopen) open();
  };
  const open = () => {
    if (now.current.phase !== 'closed') {
      // the sheet cannot turn round while it slides out: it comes back when it is gone
      now.current.reopen = now.current.phase === 'leaving';
      return;
    }
    enter('open');
    setRound((last) => last + 1);
    import('./BottomSheetPanel').then(
      (module) => setPanel(() => module.default),
      () => {
        end();
        showUnexpectedError(open);
      },
    );
  };
  const close = () => {
    now.current.reopen = false;
    if (now.current.phase !== 'open') return;
    leave();
    if (panel.current) panel.current.close();
    else end();
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useCloseOnLeaving(props.isAboveScreens && phase === 'open', close);

  if (phase === 'closed') return null;
  return (
    <Overlay onRequestClose={close} isLeaving={phase === 'leaving'} label={t('COMMON.DETAILS')} testID={props.testID}>
      <SheetBackdrop
        shown={phase === 'open'}
        onPress={() => {
          props.onOverlayPress?.();
          if (props.closeOnOverlayTap !== false) close();
        }}
      />
      {Panel ? <Panel key={round} {...props} ref={panel} onClose={leave} onClosed={end} /> : null}
    </Overlay>
  );
}

function SheetBackdrop({ shown, onPress }: { shown: boolean; onPress: () => void }) {
  return <Backdrop opacity={useProgress(shown, { opening: 250 })} onPress={onPress} />;
}
