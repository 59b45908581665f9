import { t } from '@/core/translations';
import { Button, MessageDialog, Text } from '@/design-system';
import { goHome } from '@/navigation/moves';

import { tell } from '../events';

interface NotFoundProps {
  visible: boolean;
  onClose: () => void;
  /** Leads to where the number can be looked up. */
  onConfirm: () => void;
  /** Whether members can search by both kinds of numbers. */
  isFlagEnabled: boolean;
}

/** There is no reimbursement of this number. */
export function ProtocolNotFoundModal({ visible, onClose, onConfirm, isFlagEnabled }: NotFoundProps) {
  const [first, second, third] = isFlagEnabled
    ? ([
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.DESCRIPTION_PRIMARY_REIMBURSEMENT',
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.DESCRIPTION_SECOND_REIMBURSEMENT',
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.DESCRIPTION_THIRD_REIMBURSEMENT',
      ] as const)
    : ([
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.DESCRIPTION_PRIMARY',
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.DESCRIPTION_SECOND',
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.DESCRIPTION_THIRD',
      ] as const);
  return (
    <MessageDialog
      visible={visible}
      title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.TITLE')}
      iconType="info-filled"
      heading={t(first)}
      text={t(second)}
      details={
        <Text size={16} center>
          {t(third)}
        </Text>
      }
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={onClose}>
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.CLOSE')}
      </Button>
      <Button
        mode="outlined"
        onPress={() => {
          onClose();
          onConfirm();
        }}
      >
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.PROTOCOL_NOT_FOUND_MODAL.CONFIRM')}
      </Button>
    </MessageDialog>
  );
}

/** The reimbursement takes no documents. */
export function UnableAddDocumentModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  const close = (event: Parameters<typeof tell>[0]) => () => {
    tell(event);
    onClose();
  };
  return (
    <MessageDialog
      visible={visible}
      title={t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_ADD_DOCUMENT_MODAL.TITLE')}
      iconType="info-filled"
      heading={t(
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_ADD_DOCUMENT_MODAL.DESCRIPTION_PRIMARY',
      )}
      text={t(
        'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_ADD_DOCUMENT_MODAL.DESCRIPTION_SECOND',
      )}
      onDismiss={close('CLICK_CLOSE_MODAL_CANNOT_SEND_DOCS')}
    >
      <Button
        mode="outlined"
        onPress={() => {
          close('CLICK_BUTTON_BACK_TO_INITIAL')();
          goHome();
        }}
      >
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_ADD_DOCUMENT_MODAL.CONFIRM')}
      </Button>
      <Button mode="contained" onPress={close('CLICK_BUTTON_BACK_TO_SEND_DOCS')}>
        {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_ADD_DOCUMENT_MODAL.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
