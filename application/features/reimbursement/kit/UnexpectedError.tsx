import { createContext, useCallback, useContext, useState, type ReactNode } from 'react';

import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

import { openMenu } from './openMenu';

const ShowContext = createContext<() => void>(() => undefined);

/** Opens the dialog that all flows of reimbursement share. */
export const useUnexpectedErrorModalReimbursement = () => useContext(ShowContext);

export function UnexpectedErrorModalReimbursementProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const show = useCallback(() => setVisible(true), []);
  const hide = () => setVisible(false);
  return (
    <ShowContext value={show}>
      {children}
      <MessageDialog
        visible={visible}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.GENERIC_ERROR_MODAL.TITLE')}
        text={t('REIMBURSEMENT.GENERIC_ERROR_MODAL.DESCRIPTION')}
        textSize={16}
        color="GRAY_DARK"
        onDismiss={hide}
      >
        <Button
          mode="outlined"
          onPress={() => {
            hide();
            openMenu();
          }}
        >
          {t('REIMBURSEMENT.GENERIC_ERROR_MODAL.BACK')}
        </Button>
        <Button mode="contained" onPress={hide}>
          {t('REIMBURSEMENT.GENERIC_ERROR_MODAL.TRY_AGAIN')}
        </Button>
      </MessageDialog>
    </ShowContext>
  );
}
