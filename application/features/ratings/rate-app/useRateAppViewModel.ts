import { yupResolver } from '@hookform/resolvers/yup';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { createRatedTypes, RatedTypes } from '@/core/database';
import { useFirestore } from '@/core/platform/documentDatabase';
import { SendError } from '@/core/reporting';
import { useAuth } from '@/core/session';
import type { TextKey } from '@/core/translations';
import { SchedulingType } from '@/core/vocabulary';
import { goBack, goTo, replaceWith } from '@/navigation/moves';
import { Navigators, RatingAppScreens } from '@/navigation/names';

import { completeFeedbackDocument, partialFeedbackDocument } from './feedbackDocuments';
import { getRateAppSchema } from './getRateAppSchema';
import type { ReviewResultParams } from './ReviewSubmissionResultScreen';
import type { FeedbackMode } from './SatisfactionIndicator';
import { REVIEWS, useInitialReviewDocument } from './useInitialReviewDocument';
import { useRateApp } from './useRateApp';

export interface RateAppParams {
  specialty?: string;
  /** The kind of booking that was just made. */
  type?: string;
  /** Without a kind: asks about what was rated or booked last. */
  rateLastAppointment?: boolean;
  selectedScore?: number;
}

interface ReviewForm {
  score: number;
  review_comment: string;
}

const titles: Record<string, TextKey> = {
  [SchedulingType.health]: 'RATE_APP.YOUR_OPINION.HEALTH',
  [SchedulingType.teleconsultation]: 'RATE_APP.YOUR_OPINION.TELECONSULTATION',
  [SchedulingType.odonto]: 'RATE_APP.YOUR_OPINION.DENTAL',
  [SchedulingType.exam]: 'RATE_APP.YOUR_OPINION.EXAM',
  [RatedTypes.app]: 'RATE_APP.YOUR_OPINION.APP',
};

const MINUTE = 60_000;

function useLastAppointment(enabled: boolean) {
  const { getLastAppointment } = useRateApp();
  const { selectedBeneficiary } = useAuth();
  return useQuery({
    queryKey: ['lastAppointment', selectedBeneficiary?.cdUsuarioC],
    queryFn: getLastAppointment,
    enabled,
    staleTime: 5 * MINUTE,
    gcTime: 10 * MINUTE,
  });
}

/** After a failure the form stays beneath, with all that was written, for another try. */
function showResult(result: ReviewResultParams): void {
  const open = result.isReviewResultSuccessful ? replaceWith : goTo;
  open(Navigators.RATING_APP_NAVIGATOR, RatingAppScreens.REVIEW_SUBMISSION_RESULT, { ...result });
}

export function useRateAppViewModel({ specialty, type, rateLastAppointment, selectedScore }: RateAppParams = {}) {
  const { token, selectedPlan } = useAuth();
  const { updateDocument } = useFirestore();
  const { registerRateApp, runningVersion } = useRateApp();
  const { data: last } = useLastAppointment(!type && !!token && rateLastAppointment === true);
  const kind = type ?? last;
  const getDocumentId = useInitialReviewDocument({ token, planName: selectedPlan?.nmPlano, specialty });
  const [feedbackMode, handleFeedbackMode] = useState<FeedbackMode>('default');
  const form = useForm<ReviewForm>({
    defaultValues: { score: selectedScore, review_comment: '' },
    resolver: yupResolver(getRateAppSchema()),
  });

  const selectedEmoji: number | undefined = useWatch({ control: form.control, name: 'score' });

  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const send = async ({ score, review_comment: comment }: ReviewForm) => {
    Keyboard.dismiss();
    let result: ReviewResultParams;
    try {
      const id = await getDocumentId();
      await updateDocument(REVIEWS, id, partialFeedbackDocument(score, comment));
      await updateDocument(REVIEWS, id, completeFeedbackDocument(score, comment));
      // After a good score the invitation to the store decides.
      if (score <= 3) await registerRateApp({ lastAppointment: kind, ...createRatedTypes(kind, runningVersion()) });
      result = { isReviewResultSuccessful: true, feedbackType: 'positive', scheduleType: kind };
    } catch (error) {
      SendError(error);
      result = { isReviewResultSuccessful: false, feedbackType: feedbackMode };
    }
    if (isOpen.current) showResult(result);
  };

  return {
    title: titles[kind ?? RatedTypes.app],
    selectedEmoji,
    setSelectedEmoji: (score: number) => {
      form.clearErrors();
      form.setValue('score', score, { shouldTouch: true });
    },
    handleFeedbackMode,
    control: form.control,
    errors: form.formState.errors,
    isSending: form.formState.isSubmitting,
    onAddFeedback: () => void form.handleSubmit(send)(),
    onRateAppDeny: () => {
      Keyboard.dismiss();
      void registerRateApp({ lastAppointment: kind, ...createRatedTypes(kind) });
      goBack();
    },
    /** Who comes from a booking closes the question instead of going back. */
    hideArrowBackButton: type !== undefined && type !== RatedTypes.app && type in titles,
  };
}
