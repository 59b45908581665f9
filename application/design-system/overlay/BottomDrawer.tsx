import type { ReactNode, Ref } from 'react';
import { Text, View } from 'react-native';

import { BottomSheet, type BottomDrawerHandle, type BottomSheetProps } from './BottomSheet';

export type { BottomDrawerHandle };

export type BottomDrawerProps = BottomSheetProps & {
  /** the caller opens and closes the drawer through it */
  modalRef?: Ref<BottomDrawerHandle>;
};

export function BottomDrawer({ modalRef, ...props }: BottomDrawerProps) {
  return <BottomSheet ref={modalRef} {...props} />;
}

export type BottomDrawerHeaderProps = { children?: ReactNode; onClose?: () => void; marginTop?: number };

export function BottomDrawerHeader({ children }: BottomDrawerHeaderProps) {
  return <Text>{children}</Text>;
}

export function SafeBottomDrawerAreaView({ children }: { children?: ReactNode }) {
  return <View>{children}</View>;
}

BottomDrawer.Header = BottomDrawerHeader;
BottomDrawer.SafeBottomDrawerAreaView = SafeBottomDrawerAreaView;
