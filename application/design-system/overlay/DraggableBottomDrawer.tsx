import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { BottomDrawer, BottomDrawerHeader, type BottomDrawerHandle } from './BottomDrawer';

export type DraggableBottomDrawerProps = {
  /** opens the drawer; its close button closes it by the same way */
  modalizeDrawerRef: RefObject<BottomDrawerHandle | null>;
  title?: string;
  children?: ReactNode;
};

/** A bottom drawer with title and close button. */
export function DraggableBottomDrawer({ modalizeDrawerRef, title, children }: DraggableBottomDrawerProps) {
  return (
    <BottomDrawer modalRef={modalizeDrawerRef}>
      <BottomDrawerHeader onClose={() => modalizeDrawerRef.current?.close()}>{title}</BottomDrawerHeader>
      <DrawerContent>{children}</DrawerContent>
    </BottomDrawer>
  );
}

export function DrawerContent({ style, ...others }: ViewProps) {
  return <View style={[styles.content, style]} {...others} />;
}

const styles = StyleSheet.create({ content: { margin: 16 } });
