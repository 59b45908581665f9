import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';

import { useAuth } from '@/core/session';
import { memberKey } from '@/core/storage';
import { carried } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

/** Closes the screen once it is in front, if what it stands for is gone or another beneficiary was chosen meanwhile. */
function useIsOver(isGone: boolean): boolean {
  const member = memberKey(useAuth().selectedBeneficiary);
  const [opener] = useState(member);
  // There is none while the session ends.
  const isOver = isGone || (member !== undefined && member !== opener);
  useFocusEffect(
    useCallback(() => {
      if (isOver) goBack();
    }, [isOver]),
  );
  return isOver;
}

/** A form belongs to the beneficiary for whom it was opened: it closes when another one is chosen. */
export function OneMember({ children }: { children: ReactNode }) {
  return useIsOver(false) ? null : children;
}

/**
 * The record that `goTo` carried to a screen of details. Where it is gone, as after a reload, and where another
 * beneficiary is chosen the screen closes.
 */
export function useOwnRecord<T>(params: { carried?: string } | undefined): T | undefined {
  const record = carried<T>(params);
  return useIsOver(record === undefined) ? undefined : record;
}
