import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { areErrorsHushed, onUnexpectedError, type RouteTarget } from '@/core/feedback';
import { t } from '@/core/translations';
import { goTo } from '@/navigation/moves';

import { Button } from '../foundation/Button';
import { MessageDialog } from './MessageDialog';

export type UnexpectedErrorModalProps = { onClose?: () => void; handleGoInitial?: () => void };

/** Says that the request cannot go on. It repeats nothing: that is up to the screen below. */
export function UnexpectedErrorModal({ onClose = () => {}, handleGoInitial }: UnexpectedErrorModalProps) {
  return (
    <MessageDialog
      title={t('COMPONENTS.UNEXPECTED_ERROR_MODAL.UNEXPECTED_ERROR')}
      iconType="info-filled"
      heading={t('COMPONENTS.UNEXPECTED_ERROR_MODAL.UNEXPECTED_ERROR_OCCURRED')}
      textSize={18}
      text={t('COMPONENTS.UNEXPECTED_ERROR_MODAL.WORKING_SOLVE_ERROR')}
      onDismiss={onClose}
    >
      <Button mode="contained" onPress={onClose}>
        {t('COMPONENTS.UNEXPECTED_ERROR_MODAL.TRY_AGAIN')}
      </Button>
      {handleGoInitial ? (
        <Button mode="outlined" onPress={handleGoInitial}>
          {t('COMPONENTS.UNEXPECTED_ERROR_MODAL.GO_TO_INITIAL')}
        </Button>
      ) : null}
    </MessageDialog>
  );
}

type Accessor = { showUnexpectedErrorModal: (target?: RouteTarget) => void };

// Empty outside of the provider.
const UnexpectedErrorModalContext = createContext<Accessor>({} as Accessor);

export const useUnexpectedErrorModal = () => useContext(UnexpectedErrorModalContext);

export function UnexpectedErrorModalProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const [target, setTarget] = useState<RouteTarget>();
  const value = useMemo<Accessor>(
    () => ({
      showUnexpectedErrorModal: (offered) => {
        if (areErrorsHushed()) return;
        if (offered) setTarget(offered);
        setVisible(true);
      },
    }),
    [],
  );
  useEffect(() => onUnexpectedError(value.showUnexpectedErrorModal), [value]);

  const close = () => {
    setVisible(false);
    setTarget(undefined);
  };
  const leave =
    target &&
    (() => {
      goTo(target.navigator, target.screen);
      close();
    });
  return (
    <UnexpectedErrorModalContext value={value}>
      {children}
      {visible ? <UnexpectedErrorModal onClose={close} handleGoInitial={leave} /> : null}
    </UnexpectedErrorModalContext>
  );
}
