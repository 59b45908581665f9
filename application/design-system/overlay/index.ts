export {
  BottomDrawer,
  BottomDrawerHeader,
  SafeBottomDrawerAreaView,
  type BottomDrawerHandle,
  type BottomDrawerProps,
} from './BottomDrawer';
export { CustomView, DialogIcon, type DialogIconProps, type DialogIconType } from './DialogIcon';
export { DraggableBottomDrawer, DrawerContent, type DraggableBottomDrawerProps } from './DraggableBottomDrawer';
export { LoadingModalV2, type LoadingModalProps } from './LoadingModalV2';
export { Modal, type ModalProps } from './Modal';
export { ModalContent } from './ModalPieces';
export * as ModalStyles from './ModalPieces';
export { OverlayProvider } from './OverlayProvider';
export { Portal } from './Portal';
export { Row, type RowProps } from './Row';
export { SideDrawer, DRAWER_WIDTH, OVERLAY_OPACITY, type SideDrawerHandle, type SideDrawerProps } from './SideDrawer';
export { ToastProvider, useToast, type ToastRequest } from './Toast';
export { useProgress } from './useProgress';
export { LeadText } from './LeadText';
export { WalkthroughTooltip, type WalkthroughTooltipProps } from './WalkthroughTooltip';
