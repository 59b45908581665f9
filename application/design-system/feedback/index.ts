export { AlertInfo } from './AlertInfo';
export { Chip, type ChipProps, type ChipTheme } from './Chip';
export { ProfileRequiredModal, WrongContactInfoModalWarning, WrongFieldEnum, useProfileWay } from './ContactModals';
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
export { FlowAbandonmentConfirmationModal } from './FlowAbandonmentConfirmationModal';
export { Link } from './Link';
export { LoadingModal, ModalLoading } from './LoadingModal';
export { LoadingOverlapping } from './LoadingOverlapping';
export { MessageDialog } from './MessageDialog';
export { ProfileInvitation } from './ProfileInvitation';
export { QuestionDialog } from './QuestionDialog';
export { UnexpectedErrorModal, UnexpectedErrorModalProvider, useUnexpectedErrorModal } from './UnexpectedErrorModal';
export { useFlowAbandonmentConfirmationModal } from './useFlowAbandonmentConfirmationModal';
export { WebPage } from './WebPage';
export { WithoutConnectionModal } from './WithoutConnectionModal';
export { ALPHABET_ARRAY, SearchFilter } from './search-filter';
