import { useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { useSingleMutation } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { useDocuments, type DocumentSource } from '@/features/documents';
import type { Obligation } from '@/features/home-data';
import { holdPlace } from '@/navigation/place';

import { documentOf } from './billDocument';

/**
 * One way to keep a bill: saving or sharing it. Each press loads the document anew. Members who have left meanwhile
 * aren't told of a failure.
 */
function useWay(bill: Obligation, take: (source: DocumentSource) => Promise<unknown>, onMissing: () => void) {
  const { mutate, isPending } = useSingleMutation({
    mutationFn: async () => {
      const isSamePerson = person.hold();
      const isHere = holdPlace();
      try {
        const source = await documentOf(bill);
        if (!isSamePerson()) return;
        if (source) await take(source);
        else if (isHere()) onMissing();
      } catch (error) {
        if (!isSamePerson()) return;
        SendError(error);
        if (isHere()) showUnexpectedError();
      }
    },
  });
  return [() => mutate(), isPending] as const;
}

/** Saves and shares a bill. */
export function useBillDocument(bill: Obligation) {
  const { save, share } = useDocuments();
  const [isMissing, setIsMissing] = useState(false);
  const tell = () => setIsMissing(true);
  const title = t('MY_FINANCIAL.SAVE_TICKET');
  const [saveBill, isSaving] = useWay(bill, (source) => save({ source, kind: 'bill' }), tell);
  const [shareBill, isSharing] = useWay(bill, (source) => share({ source, kind: 'bill' }, { title }), tell);
  return { saveBill, shareBill, isSaving, isSharing, isMissing, closeMissing: () => setIsMissing(false) };
}
