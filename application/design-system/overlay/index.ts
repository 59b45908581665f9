export { OverlayProvider } from './OverlayProvider';
export { Portal } from './Portal';
export { Row, type RowProps } from './Row';
export { DialogIcon, type DialogIconProps, type DialogIconType } from './DialogIcon';
export { Modal, type ModalProps } from './Modal';
export { LoadingModalV2, type LoadingModalProps } from './LoadingModalV2';
export {
  BottomDrawer,
  BottomDrawerHeader,
  SafeBottomDrawerAreaView,
  type BottomDrawerHandle,
  type BottomDrawerProps,
} from './BottomDrawer';
export { ToastProvider, useToast, type ToastRequest } from './Toast';
