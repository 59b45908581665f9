import type { ReactElement, ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Overlay } from './Overlay';
import { Row } from './Row';

export type ModalProps = {
  visible: boolean;
  title?: string;
  children?: ReactNode;
  footer?: ReactElement | null;
  /** called by a tap beside the dialog, Escape, the back button and the close icon, which shows only with it */
  onDismiss?: () => void;
  /** whether a tap beside the dialog, Escape and the back button dismiss */
  dismissable?: boolean;
  hasBorderFooter?: boolean;
  removeMaxHeight?: boolean;
  withoutTitle?: boolean;
  customCallToAction?: boolean;
  theme?: unknown;
  testID?: string;
};

export function Modal({ visible, title, children, footer, onDismiss, dismissable = true, testID }: ModalProps) {
  if (!visible) return null;
  const dismiss = dismissable ? onDismiss : undefined;
  return (
    <Overlay onRequestClose={dismiss} label={title} testID={testID}>
      <Pressable onPress={dismiss} tabIndex={-1} accessible={false} style={[StyleSheet.absoluteFill, styles.backdrop]} />
      <View style={styles.center}>
        {title ? <Text>{title}</Text> : null}
        <ScrollView style={styles.body}>{children}</ScrollView>
        {footer}
      </View>
    </Overlay>
  );
}

Modal.FooterActionsRow = function FooterActionsRow({ children }: { children: ReactNode }) {
  return (
    <Row contentPosition="space-between" gap={8}>
      {children}
    </Row>
  );
};

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  center: { flex: 1, justifyContent: 'center', padding: 16, pointerEvents: 'box-none' },
  body: { flexGrow: 0, backgroundColor: '#FFFFFF' },
});
