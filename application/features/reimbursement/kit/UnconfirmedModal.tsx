import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { ReimbursementNavigatorsEnum } from '@/navigation/names';

import { useReimbursementSteps } from './useReimbursementSteps';

interface Props {
  visible: boolean;
  onDismiss: () => void;
}

/** Tells the member that an estimate may have been made, though no answer came. No request can check it. */
export function UnconfirmedModal({ visible, onDismiss }: Props) {
  const { next } = useReimbursementSteps();
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.UNCONFIRMED.TITLE')}
      text={t('REIMBURSEMENT.UNCONFIRMED.ESTIMATE_MADE')}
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
