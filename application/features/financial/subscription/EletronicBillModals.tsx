import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { later, Modal, ModalLoading, Spinner } from '@/design-system';

import { closeSubscription, useSubscription } from './subscription';

const SubscriptionDialogs = later(() => import('./SubscriptionDialogs'), 'SubscriptionDialogs');

interface EletronicBillModalsProps {
  /** Where a new subscriber goes on to. */
  onGoToMyInvoices?: () => void;
}

/** The dialogs of the digital invoice. Each screen that offers it holds them; they show on the one in front. */
export function EletronicBillModals({ onGoToMyInvoices }: EletronicBillModalsProps) {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  useLayoutEffect(() => closeSubscription, [memberCode]);
  const isFocused = useIsFocused();
  const dialog = useSubscription((subscription) => subscription.dialog);
  if (!isFocused || !dialog) return null;
  if (dialog === 'loading') {
    return (
      <Modal visible title={t('DIGITAL_BOLETO_SUBSCRIPTION.MODALS.CONFIRMATION.TITLE')} onDismiss={closeSubscription}>
        <ModalLoading>
          <Spinner size={32} />
        </ModalLoading>
      </Modal>
    );
  }
  return <SubscriptionDialogs onGoToMyInvoices={onGoToMyInvoices} />;
}
