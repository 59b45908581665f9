import { createContext, useCallback, useContext, useEffect, useRef, useState, type ReactNode } from 'react';

import { t } from '@/core/translations';
import { Button, MessageDialog } from '@/design-system';

import { openMenu } from './openMenu';

/**
 * Opens the dialog. `again` makes the failed request again. Without it, the dialog closes and the member can try again
 * themselves.
 */
type Show = (again?: () => unknown) => void;
const ShowContext = createContext<Show>(() => undefined);

/**
 * Opens the error dialog that all flows of reimbursement share. It stays closed if the member has already left the
 * component that asks for it.
 */
export function useUnexpectedErrorModalReimbursement(): Show {
  const show = useContext(ShowContext);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useCallback((again) => (isOpen.current ? show(again) : undefined), [show]);
}

export function UnexpectedErrorModalReimbursementProvider({ children }: { children: ReactNode }) {
  const [shown, setShown] = useState<{ again?: () => unknown }>();
  const show = useCallback<Show>((again) => setShown({ again }), []);
  const hide = () => setShown(undefined);
  return (
    <ShowContext value={show}>
      {children}
      <MessageDialog
        visible={shown !== undefined}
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
        <Button
          mode="contained"
          onPress={() => {
            hide();
            shown?.again?.();
          }}
        >
          {t('REIMBURSEMENT.GENERIC_ERROR_MODAL.TRY_AGAIN')}
        </Button>
      </MessageDialog>
    </ShowContext>
  );
}
