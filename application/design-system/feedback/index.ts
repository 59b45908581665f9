export { AlertInfo, type AlertInfoProps } from './AlertInfo';
export { Chip, type ChipProps, type ChipTheme } from './Chip';
export {
  ProfileRequiredModal,
  WrongContactInfoModalWarning,
  WrongFieldEnum,
  type ProfileRequiredModalProps,
  type WrongContactInfoModalWarningProps,
  useProfileWay,
} from './ContactModals';
export { CanceledWarning, ContractWarning } from './ContractWarning';
export { ErrorModal, type ErrorModalProps } from './ErrorModal';
export { ExpiredTokenModal, ExpiredTokenModalProvider, useExpiredTokenModal } from './ExpiredTokenModal';
export {
  ButtonBox,
  Container as FeedbackContainer,
  Content as FeedbackContent,
  Feedback,
  Subtitle as FeedbackSubtitle,
  type FeedbackProps,
} from './Feedback';
export {
  FlowAbandonmentConfirmationModal,
  type FlowAbandonmentConfirmationModalProps,
} from './FlowAbandonmentConfirmationModal';
export { Link, type LinkProps } from './Link';
export { LoadingModal, ModalLoading } from './LoadingModal';
export { LoadingOverlapping } from './LoadingOverlapping';
export { MessageDialog, type MessageDialogProps } from './MessageDialog';
export { ProfileInvitation } from './ProfileInvitation';
export { QuestionDialog, type QuestionDialogProps } from './QuestionDialog';
export {
  UnexpectedErrorModal,
  UnexpectedErrorModalProvider,
  useUnexpectedErrorModal,
  type UnexpectedErrorModalProps,
} from './UnexpectedErrorModal';
export { useFlowAbandonmentConfirmationModal } from './useFlowAbandonmentConfirmationModal';
export { WebPage } from './WebPage';
export { WithoutConnectionModal } from './WithoutConnectionModal';
export { ALPHABET_ARRAY, SearchFilter } from './search-filter';
