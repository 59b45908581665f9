import { createContext, useCallback, useContext, useEffect, useRef, useState, type ReactNode } from 'react';

import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

import { openMenu } from './openMenu';

const ShowContext = createContext<() => void>(() => undefined);

/**
 * Opens the error dialog that all flows of reimbursement share. It stays closed if the member has already left the
 * component that asks for it.
 */
export function useUnexpectedErrorModalReimbursement(): () => void {
  const show = useContext(ShowContext);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback(() => (isOpen.current ? show() : undefined), [show]);
}

export function UnexpectedErrorModalReimbursementProvider({ children }: { children: ReactNode }) {
  const [isShown, setIsShown] = useState(false);
  const show = useCallback(() => setIsShown(true), []);
  const hide = () => setIsShown(false);
  return (
    <ShowContext value={show}>
      {children}
      <MessageDialog
        visible={isShown}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('REIMBURSEMENT.GENERIC_ERROR_MODAL.TITLE')}
        text={t('REIMBURSEMENT.GENERIC_ERROR_MODAL.DESCRIPTION')}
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
