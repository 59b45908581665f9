import { createContext, useContext, useEffect, useMemo, useRef, useState, type ReactNode } from 'react';

import { areErrorsHushed, onUnexpectedError, type Remedy, type RouteTarget } from '@/core/feedback';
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
  /** Closes the dialog and makes the request once more; without it there is nothing to repeat. */
  onRetry?: () => unknown;
  /** Why the back end says no, in its own words. */
  reason?: string;
};

/** Says that the request cannot go on, or that there is no network for it. */
export function UnexpectedErrorModal({
  onClose = () => {},
  handleGoInitial,
  onRetry,
  reason = t('COMPONENTS.UNEXPECTED_ERROR_MODAL.WORKING_SOLVE_ERROR'),
}: UnexpectedErrorModalProps) {
  const [isOffline] = useState(() => networkStatus() === false);
  const buttons = (
    <>
      <Button mode="contained" onPress={onRetry ?? onClose}>
        {t(onRetry ? 'COMPONENTS.UNEXPECTED_ERROR_MODAL.TRY_AGAIN' : 'COMMON.UNDERSTOOD')}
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
      textSize={18}
      text={reason}
      onDismiss={onClose}
    >
      {buttons}
    </MessageDialog>
  );
}

type Accessor = { showUnexpectedErrorModal: (remedy?: Remedy, onGivenUp?: () => void, reason?: string) => void };

// Empty outside of the provider. The urgency drawer stands there, and only asks whether there is a function.
const UnexpectedErrorModalContext = createContext<Accessor>({} as Accessor);

export const useUnexpectedErrorModal = () => useContext(UnexpectedErrorModalContext);

export function UnexpectedErrorModalProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const [target, setTarget] = useState<RouteTarget>();
  const [retry, setRetry] = useState<{ run: () => unknown }>();
  const [reason, setReason] = useState<string>();
  const giveUp = useRef<() => void>(undefined);
  const value = useMemo<Accessor>(
    () => ({
      showUnexpectedErrorModal: (remedy, onGivenUp, why) => {
        if (areErrorsHushed()) return onGivenUp?.();
        setReason(why);
        if (typeof remedy === 'function') {
          const isSamePerson = person.hold();
          giveUp.current?.();
          giveUp.current = onGivenUp;
          setRetry({ run: () => (isSamePerson() ? remedy() : onGivenUp?.()) });
        } else if (remedy) setTarget(remedy);
        setVisible(true);
      },
    }),
    [],
  );
  useEffect(
    () =>
      onUnexpectedError(({ remedy, onGivenUp, reason: why }) => value.showUnexpectedErrorModal(remedy, onGivenUp, why)),
    [value],
  );

  const hide = () => {
    setVisible(false);
    setTarget(undefined);
    setRetry(undefined);
    giveUp.current = undefined;
  };
  const close = () => {
    giveUp.current?.();
    hide();
  };
  const tryAgain =
    retry &&
    (() => {
      hide();
      retry.run();
    });
  const leave =
    target &&
    (() => {
      goTo(target.navigator, target.screen);
      close();
    });
  return (
    <UnexpectedErrorModalContext value={value}>
      {children}
      {visible ? (
        <UnexpectedErrorModal onClose={close} handleGoInitial={leave} onRetry={tryAgain} reason={reason} />
      ) : null}
    </UnexpectedErrorModalContext>
  );
}
