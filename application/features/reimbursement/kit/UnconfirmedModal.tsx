import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';
import { ReimbursementNavigatorsEnum } from '@/navigation/names';

import { useReimbursementSteps } from './useReimbursementSteps';

const { REIMBURSEMENT_CONSULT_NAVIGATOR, REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR } = ReimbursementNavigatorsEnum;

interface Props {
  visible: boolean;
  about: 'REQUEST_SENT' | 'ESTIMATE_SENT' | 'ESTIMATE_MADE';
  /** Tries again. Only pass it if that can't create the same thing twice. */
  onTryAgain?: () => void;
  onDismiss: () => void;
}

/**
 * Tells the member that an answer got lost and where they can look up what became of it. For what no request can check.
 */
export function UnconfirmedModal({ visible, about, onTryAgain, onDismiss }: Props) {
  const { next } = useReimbursementSteps();
  const isRefund = about === 'REQUEST_SENT';
  return (
    <MessageDialog
      visible={visible}
      title={t('COMMON.WARNING')}
      iconType="info-filled"
      heading={t('REIMBURSEMENT.UNCONFIRMED.TITLE')}
      text={t(`REIMBURSEMENT.UNCONFIRMED.${about}`)}
      onDismiss={onDismiss}
    >
      {onTryAgain && (
        <Button mode="contained" onPress={onTryAgain}>
          {t('REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.TRY_AGAIN')}
        </Button>
      )}
      <Button
        mode={onTryAgain ? 'outlined' : 'contained'}
        onPress={() => {
          onDismiss();
          next(isRefund ? REIMBURSEMENT_CONSULT_NAVIGATOR : REIMBURSEMENT_PREVIEW_CONSULT_NAVIGATOR);
        }}
      >
        {t(
          isRefund ? 'REIMBURSEMENT.CONSULT_HEADER' : 'REIMBURSEMENT.PREVIEW_REQUEST_FLOW.CHECK_REIMBURSEMENT_PREVIEW',
        )}
      </Button>
      {!onTryAgain && (
        <Button mode="outlined" onPress={onDismiss}>
          {t('COMMON.CLOSE')}
        </Button>
      )}
    </MessageDialog>
  );
}
