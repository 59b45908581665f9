import { t } from '@/core/translations';
import { loadingStatesEnum } from '@/core/vocabulary';
import { Loading, MessageDialog, Modal } from '@/design-system';

interface SentMessageModalProps {
  visible: boolean;
  loading: loadingStatesEnum;
  hideModal: () => void;
}

/** What became of the message. */
export function SentMessageModal({ visible, loading, hideModal }: SentMessageModalProps) {
  if (loading === loadingStatesEnum.PENDING) {
    return (
      <Modal visible={visible} title={`${t('COMMON.WAIT')}...`} onDismiss={hideModal}>
        <Loading modalMode text={t('COMMON.SENDING_MESSAGE')} />
      </Modal>
    );
  }
  const isSent = loading === loadingStatesEnum.DONE;
  return (
    <MessageDialog
      visible={visible}
      title={t(isSent ? 'COMMON.MESSAGE_SEND' : 'COMMON.ERROR_SENDING')}
      iconType={isSent ? 'success' : 'errored'}
      heading={t(isSent ? 'COMMON.MESSAGE_SEND_SUCCESS' : 'COMMON.ERROR_SENDING_MESSAGE')}
      text={t(isSent ? 'REPORT_BUG.THANKS_REPORTING_BUG' : 'COMMON.TRY_AGAIN_LATER')}
      onDismiss={hideModal}
      button={t('COMMON.CLOSE')}
    />
  );
}
