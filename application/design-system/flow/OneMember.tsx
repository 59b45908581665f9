import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';

import { useAuth } from '@/core/session';
import { memberKey } from '@/core/storage';
import { carried } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

/**
 * Closes the screen if what it shows is gone, or if another person has been chosen since it was opened. If another
 * screen lies above it, this happens once the member is back.
 */
function useIsOver(isGone: boolean): boolean {
  const member = memberKey(useAuth().selectedBeneficiary);
  const [opener] = useState(member);
  // While the session ends, nobody is chosen.
  const isOver = isGone || (member !== undefined && member !== opener);
  useFocusEffect(
    useCallback(() => {
      if (isOver) goBack();
    }, [isOver]),
  );
  return isOver;
}

/**
 * Stands around a form, a page or a whole flow. It belongs to the person for whom it was opened, and closes when
 * another one is chosen.
 */
export function OneMember({ children }: { children: ReactNode }) {
  return useIsOver(false) ? null : children;
}

/**
 * Returns the record that `goTo` has handed to a screen of details. The screen closes if the record is gone, as after a
 * reload, or if another person has been chosen.
 */
export function useOwnRecord<T>(params: { carried?: string } | undefined): T | undefined {
  const record = carried<T>(params);
  return useIsOver(record === undefined) ? undefined : record;
}
