import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { HttpStatusCode } from '@/core/vocabulary';

import { declineRequest } from './answers';
import { AssessmentRequestEnum, fiveStarsService, type PendingAssessment } from './FiveStarsServiceHttp';
import { dropReview } from './usePendingReviews';

/** The question whether to leave an attendance without an opinion, and what follows from it. */
export function useDecline(onDeclined: () => void | Promise<void>) {
  const [open, setOpen] = useState<'confirmation' | 'retry'>();
  const { mutate, isPending } = useMutation({
    mutationKey: [AssessmentRequestEnum.PUT_ASSESSMENT],
    mutationFn: async (assessment: PendingAssessment) => {
      const { statusCode } = await fiveStarsService().toDenyEvaluate(declineRequest(assessment));
      if (statusCode !== HttpStatusCode.ok) throw new Error('The attendance is still to be rated.');
      dropReview(assessment);
      await onDeclined();
    },
    onSuccess: () => setOpen(undefined),
    onError: () => setOpen('retry'),
  });
  return {
    ask: () => setOpen('confirmation'),
    close: () => setOpen(undefined),
    decline: mutate,
    isDeclining: isPending,
    isModalDisposedVisible: open === 'confirmation',
    visibleDimissRetry: open === 'retry',
  };
}
