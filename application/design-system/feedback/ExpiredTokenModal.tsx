import { createContext, useContext, useEffect, useMemo, useState, type ReactNode } from 'react';

import { onExpiredToken } from '@/core/feedback';
import { t } from '@/core/translations';

import { MessageDialog } from './MessageDialog';

/** Says that a new sign-in is needed. It signs nobody out. */
export function ExpiredTokenModal({ onClose }: { onClose: () => void }) {
  return (
    <MessageDialog
      title={t('COMPONENTS.EXPIRED_TOKEN_MODAL.EXPIRED_ACCESS')}
      iconType="expired"
      heading={t('COMPONENTS.EXPIRED_TOKEN_MODAL.APP_ACCESS_EXPIRED')}
      textSize={18}
      text={t('COMPONENTS.EXPIRED_TOKEN_MODAL.LOG_IN_AGAIN')}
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
  const value = useMemo(() => ({ showExpiredTokenModal: () => setVisible(true) }), []);
  useEffect(() => onExpiredToken(() => setVisible(true)), []);
  return (
    <ExpiredTokenModalContext value={value}>
      {children}
      {visible ? <ExpiredTokenModal onClose={() => setVisible(false)} /> : null}
    </ExpiredTokenModalContext>
  );
}
