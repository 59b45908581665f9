import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { ReimbursementNavigatorsEnum } from '@/navigation/names';

import { useMoves } from '../kit/useMoves';

/** The answer to a new estimate was lost. No request tells the codes of one that was made, so the member looks first. */
export function UnconfirmedModal({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { next } = useMoves();
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.PREVIEW_UNCONFIRMED.TITLE')}
      text={t('REIMBURSEMENT.PREVIEW_UNCONFIRMED.TEXT')}
      textSize={16}
      onDismiss={onDismiss}
    >
      <Button
        mode="contained"
        onPress={() => {
          onDismiss();
          next(ReimbursementNavigatorsEnum.REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR);
        }}
      >
        {t('REIMBURSEMENT.PREVIEW_REQUEST_FLOW.CHECK_REIMBURSEMENT_PREVIEW')}
      </Button>
      <Button mode="outlined" onPress={onDismiss}>
        {t('COMMON.CLOSE')}
      </Button>
    </MessageDialog>
  );
}
