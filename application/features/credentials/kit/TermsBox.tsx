import { RegisterAndTermsTextsAndLinks, TermsModal } from '@/features/sign-in';

import type { useTermsGate } from './useTermsGate';

/** The terms as a dialog, for members who have not accepted them on this phone, and as a line with links. */
export function TermsBox({ gate }: { gate: Omit<ReturnType<typeof useTermsGate>, 'submit'> }) {
  return (
    <>
      <TermsModal
        visible={gate.isAsking}
        onDismiss={gate.close}
        onAcceptTerms={gate.accept}
        resetFormData={gate.refuse}
      />
      <RegisterAndTermsTextsAndLinks />
    </>
  );
}
