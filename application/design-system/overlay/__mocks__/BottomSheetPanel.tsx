import { useImperativeHandle, type Ref } from 'react';

import type { BottomDrawerHandle, BottomSheetProps } from '../BottomSheet';

/** The open sheet without its animation: the library's own mock leaves out header and footer. */
export default function BottomSheetPanel(props: BottomSheetProps & { ref?: Ref<BottomDrawerHandle> }) {
  useImperativeHandle(props.ref, () => ({
    open: () => {},
    close: () => {
      props.onClose?.();
      props.onClosed?.();
    },
  }));
  return (
    <>
      {props.HeaderComponent}
      {props.children}
      {props.FooterComponent}
      {props.FloatingComponent}
    </>
  );
}
