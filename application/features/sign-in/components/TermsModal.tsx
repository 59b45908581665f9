import { keyValue } from '@/core/platform/keyValue';
import { later } from '@/design-system';

import { TermsStorage } from '../names';

const TermsDialog = later(() => import('@/features/terms'), 'TermsDialog');

interface TermsModalProps {
  visible: boolean;
  onDismiss?: () => void;
  onAcceptTerms?: () => void;
  /** Forgets what waits for the terms to be accepted. */
  resetFormData?: () => void;
}

/** Asks for the member's word on the terms of use. Whoever agrees is not asked again on this phone. */
export function TermsModal({ visible, onDismiss, onAcceptTerms, resetFormData }: TermsModalProps) {
  const accept = async () => {
    await keyValue.setItem(TermsStorage, 'true');
    onAcceptTerms?.();
    onDismiss?.();
  };
  const dismiss = () => {
    resetFormData?.();
    onDismiss?.();
  };
  return <TermsDialog visible={visible} onDismiss={dismiss} onAgree={() => void accept()} />;
}
