import {
  lazy,
  Suspense,
  useImperativeHandle,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

import { Overlay } from './Overlay';

export type BottomDrawerHandle = { open: () => void; close: () => void };

export type BottomSheetProps = {
  /** gap kept between the top of the window and a sheet at its full height */
  modalTopOffset?: number;
  /** as high as its content; otherwise always the full height */
  adjustToContentHeight?: boolean;
  /** a fixed height */
  modalHeight?: number;
  panGestureEnabled?: boolean;
  withHandle?: boolean;
  handlePosition?: 'inside' | 'outside';
  handleStyle?: StyleProp<ViewStyle>;
  closeOnOverlayTap?: boolean;
  onOverlayPress?: () => void;
  /** no scrolling while the whole body is in view */
  disableScrollIfPossible?: boolean;
  closeAnimationConfig?: { timing?: { duration?: number } };
  scrollViewProps?: ScrollViewProps;
  /** stays above the scrolling body; dragging it moves the sheet */
  HeaderComponent?: ReactElement | null;
  /** stays below the scrolling body */
  FooterComponent?: ReactElement | null;
  /** lies over the end of the body */
  FloatingComponent?: ReactElement | null;
  onOpened?: () => void;
  /** the sheet begins to close */
  onClose?: () => void;
  /** the sheet is gone */
  onClosed?: () => void;
  testID?: string;
  children?: ReactNode;
};

// The sheet's animation and gesture libraries are a third of the web app: fetched on the first opening.
const Panel = lazy(() => import('./BottomSheetPanel'));

export function BottomSheet({ ref, ...props }: BottomSheetProps & { ref?: Ref<BottomDrawerHandle> }) {
  const [open, setOpen] = useState(false);
  const panel = useRef<BottomDrawerHandle>(null);
  const close = () => (panel.current ? panel.current.close() : setOpen(false));
  useImperativeHandle(ref, () => ({
    open: () => {
      setOpen(true);
      panel.current?.open(); // when it is still sliding out
    },
    close,
  }));

  if (!open) return null;
  return (
    <Overlay onRequestClose={close} testID={props.testID}>
      <Suspense fallback={null}>
        <Panel
          {...props}
          ref={panel}
          onClosed={() => {
            setOpen(false);
            props.onClosed?.();
          }}
        />
      </Suspense>
    </Overlay>
  );
}
