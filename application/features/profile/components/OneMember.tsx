import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';

import { useAuth } from '@/core/session';
import { goBack } from '@/navigation/moves';

/** Closes the screen around it, once it is the one in front. */
export function useLeaveUnless(isInPlace: boolean) {
  useFocusEffect(
    useCallback(() => {
      if (!isInPlace) goBack();
    }, [isInPlace]),
  );
}

/** A form belongs to the beneficiary for whom it was opened: it closes when another one is chosen. */
export function OneMember({ children }: { children: ReactNode }) {
  const code = useAuth().selectedBeneficiary?.cdUsuarioC;
  const [opener] = useState(code);
  useLeaveUnless(code === opener);
  return code === opener ? children : null;
}
