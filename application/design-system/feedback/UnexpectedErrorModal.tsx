import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { onUnexpectedError, type Remedy, type RouteTarget } from '@/core/feedback';
import { networkStatus } from '@/core/platform/network';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { goTo } from '@/navigation/moves';

import { Button } from '../foundation/Button';
import { MessageDialog } from './MessageDialog';
import { WithoutConnectionModal } from './WithoutConnectionModal';

export type UnexpectedErrorModalProps = {
  onClose?: () => void;
  handleGoInitial?: () => void;
  /** Makes the request once more; without it that is up to the screen. */
  onRetry?: () => unknown;
};

/** Says that the request cannot go on, or that there is no network for it. */
export function UnexpectedErrorModal({ onClose = () => {}, handleGoInitial, onRetry }: UnexpectedErrorModalProps) {
  const [isOffline] = useState(() => networkStatus() === false);
  const retry = () => {
    onClose();
    onRetry?.();
  };
  const buttons = (
    <>
      <Button mode="contained" onPress={retry}>
        {t('COMPONENTS.UNEXPECTED_ERROR_MODAL.TRY_AGAIN')}
      </Button>
      {handleGoInitial ? (
        <Button mode="outlined" onPress={handleGoInitial}>
          {t('COMPONENTS.UNEXPECTED_ERROR_MODAL.GO_TO_INITIAL')}
        </Button>
      ) : null}
    </>
  );
  if (isOffline) return <WithoutConnectionModal hideModal={onClose}>{buttons}</WithoutConnectionModal>;
  return (
    <MessageDialog
      title={t('COMPONENTS.UNEXPECTED_ERROR_MODAL.UNEXPECTED_ERROR')}
      iconType="info-filled"
      heading={t('COMPONENTS.UNEXPECTED_ERROR_MODAL.UNEXPECTED_ERROR_OCCURRED')}
      text={t('COMPONENTS.UNEXPECTED_ERROR_MODAL.WORKING_SOLVE_ERROR')}
      onDismiss={onClose}
    >
      {buttons}
    </MessageDialog>
  );
}

type Accessor = { showUnexpectedErrorModal: (remedy?: Remedy) => void };

// Empty outside the provider: the urgency drawer lies there and only asks whether the function exists.
const UnexpectedErrorModalContext = createContext<Accessor>({} as Accessor);

export const useUnexpectedErrorModal = () => useContext(UnexpectedErrorModalContext);

export function UnexpectedErrorModalProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const [target, setTarget] = useState<RouteTarget>();
  const [retry, setRetry] = useState<{ run: () => unknown }>();
  const value = useMemo(
    () => ({
      showUnexpectedErrorModal: (remedy?: Remedy) => {
        if (typeof remedy === 'function') {
          const isSamePerson = person.hold();
          setRetry({ run: () => isSamePerson() && remedy() });
        } else if (remedy) setTarget(remedy);
        setVisible(true);
      },
    }),
    [],
  );
  useEffect(() => onUnexpectedError(value.showUnexpectedErrorModal), [value]);

  const close = () => {
    setVisible(false);
    setTarget(undefined);
    setRetry(undefined);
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
      {visible ? <UnexpectedErrorModal onClose={close} handleGoInitial={leave} onRetry={retry?.run} /> : null}
    </UnexpectedErrorModalContext>
  );
}
