import { useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { useDocuments } from '@/features/documents';
import type { Obligation } from '@/features/home-data';

import { documentOf } from './billDocument';

/** Saves and shares a bill; each press asks for its document anew. */
export function useBillDocument(bill: Obligation) {
  const { save, share, isSaving, isSharing } = useDocuments();
  const isLooking = useRef(false);
  const [isMissing, setIsMissing] = useState(false);

  const withDocument = async (work: typeof share): Promise<void> => {
    if (isLooking.current) return;
    isLooking.current = true;
    const isSamePerson = person.hold();
    try {
      const source = await documentOf(bill);
      if (!isSamePerson()) return;
      if (source) await work({ source, kind: 'bill' }, { title: t('MY_FINANCIAL.SAVE_TICKET') });
      else setIsMissing(true);
    } catch (error) {
      if (!isSamePerson()) return;
      SendError(error);
      showUnexpectedError(() => withDocument(work));
    } finally {
      isLooking.current = false;
    }
  };

  return {
    saveBill: () => void withDocument((document) => save(document)),
    shareBill: () => void withDocument(share),
    isSaving,
    isSharing,
    isMissing,
    closeMissing: () => setIsMissing(false),
  };
}
