import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { declineRequest } from './answers';
import { AssessmentRequestEnum, fiveStarsService, type PendingAssessment } from './FiveStarsServiceHttp';
import { dropReview, settle } from './usePendingReviews';

/** The question whether to leave an attendance without an opinion, and what follows from it. */
export function useDecline(onDeclined: () => void | Promise<void>) {
  const [open, setOpen] = useState<'confirmation' | 'retry'>();
  const { mutate, isPending, variables } = useMutation({
    mutationKey: [AssessmentRequestEnum.PUT_ASSESSMENT],
    mutationFn: async (assessment: PendingAssessment) => {
      await settle(assessment, () => fiveStarsService().toDenyEvaluate(declineRequest(assessment)));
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
    /** What another try is about, whatever is on show by then. */
    failed: open === 'retry' ? variables : undefined,
    isModalDisposedVisible: open === 'confirmation',
    visibleDimissRetry: open === 'retry',
  };
}
