import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { onExpiredToken } from '@/core/feedback';
import { t } from '@/core/translations';
import type { Left } from '@/navigation/openWork';

import { MessageDialog } from './MessageDialog';

interface Props {
  /** What the member had open: they read what became of it. */
  left?: Left;
  onClose: () => void;
}

const wordsFor = (left?: Left) => {
  if (left === undefined) return 'COMPONENTS.EXPIRED_TOKEN_MODAL.LOG_IN_AGAIN';
  return left === 'halfDone' || left === 'step' ? 'SESSION_END.LOST' : 'SESSION_END.UNCONFIRMED';
};

/** Says that a new sign-in is needed. It signs nobody out. */
export function ExpiredTokenModal({ left, onClose }: Props) {
  return (
    <MessageDialog
      title={t('COMPONENTS.EXPIRED_TOKEN_MODAL.EXPIRED_ACCESS')}
      iconType="expired"
      heading={t('COMPONENTS.EXPIRED_TOKEN_MODAL.APP_ACCESS_EXPIRED')}
      textSize={18}
      text={t(wordsFor(left))}
      onDismiss={onClose}
      button={t('COMMON.CLOSE')}
    />
  );
}

type Accessor = { showExpiredTokenModal: () => void };

const ExpiredTokenModalContext = createContext<Accessor>({} as Accessor);

export const useExpiredTokenModal = () => useContext(ExpiredTokenModalContext);

export function ExpiredTokenModalProvider({ children }: { children: ReactNode }) {
  const [visible, setVisible] = useState(false);
  const [left, setLeft] = useState<Left>();
  const value = useMemo(() => ({ showExpiredTokenModal: () => setVisible(true) }), []);
  useEffect(
    () =>
      onExpiredToken((lost) => {
        // Several requests may be refused. Only one of them ends the session.
        if (lost) setLeft(lost);
        setVisible(true);
      }),
    [],
  );
  const close = () => {
    setVisible(false);
    setLeft(undefined);
  };
  return (
    <ExpiredTokenModalContext value={value}>
      {children}
      {visible ? <ExpiredTokenModal left={left} onClose={close} /> : null}
    </ExpiredTokenModalContext>
  );
}
