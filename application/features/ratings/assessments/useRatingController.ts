import { yupResolver } from '@hookform/resolvers/yup';
import { useNavigation } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { SendError } from '@/core/reporting';
import { t } from '@/core/translations';
import { carried } from '@/navigation/carried';
import { goHome, returnTo, useWayBack } from '@/navigation/moves';
import { RatingAppScreens } from '@/navigation/names';

import {
  answerOfStep,
  assessmentRequest,
  assessmentSchema,
  questionsOf,
  stepsOf,
  withAnswer,
  withStep,
  type Answer,
  type StepAnswer,
  type StepForm,
} from './answers';
import { AssessmentRequestEnum, fiveStarsService, type PendingAssessment } from './FiveStarsServiceHttp';
import {
  clockTime,
  differenceTwoDatesInHoursMinAndSec,
  NOT_INFORMED,
  placeOf,
  tag,
  tagEndOfVisit,
  tagValue,
} from './tagging';
import { useDecline } from './useDecline';
import { settle, usePendingReviews } from './usePendingReviews';

const emptyStep: StepForm = { score: 0, answers: [], comment: '' };

/** The attendance to rate travels in memory. After a reload it is gone, and the home knows what there is to rate. */
export const useCarriedAssessment = (params?: { carried?: string }) => {
  const assessment = carried<PendingAssessment>(params);
  const hasSteps = !!assessment && stepsOf(assessment).length > 0;
  useEffect(() => {
    if (!hasSteps) goHome();
  }, [hasSteps]);
  return hasSteps ? assessment : undefined;
};

export function useRatingController(assessment: PendingAssessment) {
  const [start] = useState(() => new Date());
  const [step, setStep] = useState(1);
  const [saved, setSaved] = useState<StepAnswer[]>([]);
  const hasLeft = useRef(false);
  const reviews = usePendingReviews({ enabled: false });

  const motivators = stepsOf(assessment);
  const TOTAL_STEPS = motivators.length;
  const currentMotivation = motivators[step - 1]!;
  const questions = questionsOf(currentMotivation);
  const form = useForm<StepForm>({
    defaultValues: emptyStep,
    resolver: yupResolver(assessmentSchema(questions.length)),
    reValidateMode: 'onSubmit',
  });
  const { score, answers } = useWatch({ control: form.control }) as StepForm;

  const stage = { avaliacao_etapa_atual: `${step} de ${TOTAL_STEPS}` };
  const place = placeOf(assessment);
  const about = { ...stage, ...place, categoria_avaliacao: assessment.keys.tipo };
  const former = saved.find(({ id_motivador }) => id_motivador === String(motivators[step - 2]?.id));
  const given = {
    questao_avaliacao: currentMotivation.titulo || motivators[step]?.titulo || NOT_INFORMED,
    resposta_avaliacao: former ? `${former.nota} estrelas` : NOT_INFORMED,
  };

  useEffect(() => tagValue('START_TIMER_REVIEW', clockTime(start)), [start]);
  const stepTag = JSON.stringify(about);
  useEffect(() => tag('STEPS_RATE', JSON.parse(stepTag)), [stepTag]);

  const sending = useMutation({
    mutationKey: [AssessmentRequestEnum.POST_ASSESSMENT],
    mutationFn: async (all: StepAnswer[]) => {
      Keyboard.dismiss();
      await settle(assessment, () => fiveStarsService().toEvaluate(assessmentRequest(assessment, all)));
    },
    onSuccess: () => {
      const now = new Date();
      tag('FINISH_RATE', { ...place, categoria_avaliacao: assessment.keys.tipo });
      tagValue('END_TIMER_REVIEW', clockTime(now));
      tagValue('TIME_INTERACTION_REVIEW', differenceTwoDatesInHoursMinAndSec(start, now));
    },
    onError: SendError,
    onSettled: () => tagEndOfVisit(start),
  });

  const navigation = useNavigation();
  const close = useWayBack();
  const declining = useDecline(async () => {
    const { data = [], isError } = await reviews.refetch();
    // A link may have opened something else meanwhile.
    if (!navigation.isFocused()) return close();
    if (data.length > 0 && !isError) returnTo(RatingAppScreens.REPRESENTATIVE_REVIEWS);
    else goHome();
  });

  const handleNexStep = (values: StepForm) => {
    const all = withStep(saved, answerOfStep(currentMotivation, values));
    setSaved(all);
    if (step === TOTAL_STEPS) return sending.mutate(all);
    tag('CLICK_ADVANCE_RATE', about);
    form.reset(emptyStep);
    return setStep(step + 1);
  };

  const handleGoBackStep = () => {
    tag('CLICK_BACK_RATE', about);
    // The answers stay until the member has said that they may go.
    if (step === 1) return declining.ask();
    form.reset(emptyStep);
    return setStep(step - 1);
  };

  return {
    step,
    TOTAL_STEPS,
    score,
    answers,
    currentMotivation,
    questions,
    control: form.control,
    errors: form.formState.errors,
    submitCount: form.formState.submitCount,
    textButtonByStep: t(step === TOTAL_STEPS ? 'COMMON.FINISH' : 'COMMON.GO_ADVANCE'),
    showQuestion: score > 0 && score < 4,
    declining,
    isSubmitting: sending.isPending,
    isSent: sending.isSuccess,
    hasFailed: sending.isError,
    handleScore: (stars: number) => {
      tag('CLICK_STARS_RATE', {
        questao_avaliacao: currentMotivation.titulo,
        resposta_avaliacao: `${stars} estrelas`,
        ...stage,
        ...place,
      });
      if (stars < 4) tagValue('QUANTITY_OF_QUESTIONS', questions.length);
      else form.setValue('answers', []);
      // With fewer than four stars new questions appear. They aren't marked as missing before the member could answer
      // them.
      form.clearErrors(score > 0 && stars < 4 ? 'score' : undefined);
      form.setValue('score', stars);
    },
    handleAnswer: (answer: Answer, question: string) => {
      tag('RATE_QUESTIONS', { questao_avaliacao: question, resposta_avaliacao: answer.resposta, ...about });
      form.setValue('answers', withAnswer(answers, answer));
    },
    handleNexStep: () => void form.handleSubmit(handleNexStep)(),
    handleRetry: () => sending.mutate(saved),
    handleCloseRetry: sending.reset,
    handleGoBackStep,
    handleDisposeAssessment: () => {
      Keyboard.dismiss();
      tag('CLICK_CLOSE', { ...given, ...about });
      declining.ask();
    },
    handleCancelDisposeAssessment: () => {
      tag('CLICK_BACK_AND_RATE');
      declining.close();
    },
    handleConfirmDisposeAssessment: () => {
      tagEndOfVisit(start);
      tag('CLICK_DISCARD_RATE', { ...given, ...stage, ...place });
      declining.decline(assessment);
    },
    /** Called by the member's press and by the dialog itself after a while, but leads home only once. */
    handleGoBackSuccessConfirmation: () => {
      if (hasLeft.current) return;
      hasLeft.current = true;
      goHome();
    },
  };
}
