import { useCallback, useEffect, useRef } from 'react';

import { useFirestore } from '@/core/platform/documentDatabase';
import { readTokenPayload } from '@/core/session';
import { t } from '@/core/translations';

import { notStartedFeedbackDocument } from './feedbackDocuments';

export const REVIEWS = 'reviews';
/** Milliseconds to wait before each try when the screen opens. If all fail, sending the review tries once more. */
const pauses = [0, 1000, 3000];

interface Subject {
  token?: string | null;
  planName?: string;
  specialty?: string;
}

/** Creates the review's document as the screen opens. Gives the function that tells its identifier. */
export function useInitialReviewDocument({ token, planName = '', specialty }: Subject) {
  const { createDocumentWithId, getDocument } = useFirestore();
  const creation = useRef<Promise<string | undefined>>(undefined);

  const create = useCallback(async (): Promise<string | undefined> => {
    if (!token) return undefined;
    const timestamp = new Date();
    const userId = readTokenPayload(token).data?.cdPessoa ?? '';
    const id = `${userId}${timestamp.getTime()}`;
    const { success } = await createDocumentWithId(
      REVIEWS,
      id,
      notStartedFeedbackDocument({
        userId,
        planName,
        specialty: specialty || t('RATE_APP.UNINFORMED_SPECIALTY'),
        timestamp,
      }),
    );
    return success && (await getDocument(REVIEWS, id)) ? id : undefined;
  }, [createDocumentWithId, getDocument, token, planName, specialty]);

  useEffect(() => {
    let isOpen = true;
    const tryOften = async () => {
      for (const pause of pauses) {
        await new Promise((done) => void setTimeout(done, pause));
        const id = isOpen ? await create() : undefined;
        if (id || !isOpen) return id;
      }
      return undefined;
    };
    creation.current = tryOften();
    return () => {
      isOpen = false;
    };
  }, [create]);

  return async (): Promise<string> => {
    const id = (await creation.current) ?? (await create());
    if (!id) throw new Error('The review has no document.');
    creation.current = Promise.resolve(id);
    return id;
  };
}
