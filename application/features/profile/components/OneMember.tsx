import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';

import { useAuth } from '@/core/session';
import { goBack } from '@/navigation/moves';

/** A form belongs to the beneficiary for whom it was opened: it closes when another one is chosen. */
export function OneMember({ children }: { children: ReactNode }) {
  const code = useAuth().selectedBeneficiary?.cdUsuarioC;
  const [opener] = useState(code);
  // There is none while the session ends.
  const isOther = code !== undefined && code !== opener;
  useFocusEffect(
    useCallback(() => {
      if (isOther) goBack();
    }, [isOther]),
  );
  return isOther ? null : children;
}
