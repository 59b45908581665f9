import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/translations';

import { IconButton } from '../foundation/IconButton';
import { SafeBottomAreaView } from '../foundation/SafeBottomAreaView';
import { useTheme } from '../theme';
import { BottomSheet, type BottomDrawerHandle, type BottomSheetProps } from './BottomSheet';
import { OverlayTitle } from './OverlayTitle';
import { Row } from './Row';

export type { BottomDrawerHandle };

export type BottomDrawerProps = Omit<BottomSheetProps, 'fitContent'> & {
  /** the caller opens and closes the drawer through it */
  modalRef?: Ref<BottomDrawerHandle>;
  /** true: never as low as its content, but `modalHeight` or the full height */
  adjustToContentHeight?: boolean;
};

/** The app's bottom sheet. What the member enters in its body is gone when it closes: keep it with the caller. */
export function BottomDrawer({
  modalRef,
  adjustToContentHeight,
  FooterComponent,
  FloatingComponent,
  children,
  ...others
}: BottomDrawerProps) {
  const padded = !FooterComponent && !FloatingComponent;
  return (
    <BottomSheet
      ref={modalRef}
      fitContent={adjustToContentHeight !== true}
      FooterComponent={FooterComponent && <SafeBottomAreaView>{FooterComponent}</SafeBottomAreaView>}
      FloatingComponent={FloatingComponent && <SafeBottomAreaView>{FloatingComponent}</SafeBottomAreaView>}
      {...others}
    >
      {padded ? <SafeBottomAreaView>{children}</SafeBottomAreaView> : children}
    </BottomSheet>
  );
}

export type BottomDrawerHeaderProps = {
  children?: ReactNode;
  onClose?: () => void;
  marginTop?: number;
  closeColor?: string;
};

/** A drawer's title with the close button. */
export function BottomDrawerHeader({ children, onClose, marginTop, closeColor }: BottomDrawerHeaderProps) {
  const { colors } = useTheme();
  return (
    <Row contentPosition="space-between" gap={16} style={[styles.header, { marginTop: marginTop || 32 }]}>
      {children ? <OverlayTitle color="GRAY_DARK">{children}</OverlayTitle> : <View />}
      <IconButton
        borderless
        icon="close-filled"
        size={24}
        color={closeColor ?? colors.GRAY_SECONDARY}
        label={t('COMMON.CLOSE')}
        testID="bottom-drawer-header-close-button"
        onPress={onClose}
      />
    </Row>
  );
}

export function SafeBottomDrawerAreaView({ children }: { children?: ReactNode }) {
  return <SafeBottomAreaView>{children}</SafeBottomAreaView>;
}

BottomDrawer.Header = BottomDrawerHeader;
BottomDrawer.SafeBottomDrawerAreaView = SafeBottomDrawerAreaView;

const styles = StyleSheet.create({
  header: { minHeight: 48, paddingHorizontal: 16 },
});
