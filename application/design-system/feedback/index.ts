export { ErrorModal, type ErrorModalProps } from './ErrorModal';
export { ExpiredTokenModal, ExpiredTokenModalProvider, useExpiredTokenModal } from './ExpiredTokenModal';
export { LoadingModal, ModalLoading } from './LoadingModal';
export { MessageDialog, type MessageDialogProps } from './MessageDialog';
export {
  UnexpectedErrorModal,
  UnexpectedErrorModalProvider,
  useUnexpectedErrorModal,
  type UnexpectedErrorModalProps,
} from './UnexpectedErrorModal';
export { useFlowAbandonmentConfirmationModal } from './useFlowAbandonmentConfirmationModal';
