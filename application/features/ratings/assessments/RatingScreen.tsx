import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '@/core/translations';
import {
  Button,
  createStyles,
  CustomHeader,
  Layout,
  MessageField,
  SightProvider,
  StepperProgressBar,
  useFaultFinder,
  useSight,
} from '@/design-system';

import { CardScaleStars, QuestionCard } from './Cards';
import type { PendingAssessment } from './FiveStarsServiceHttp';
import { DisposeModal, RetryDismissModal, RetrySendingModal, SuccessRatingModal } from './Modals';
import { useCarriedAssessment, useRatingController } from './useRatingController';

const LONGEST_COMMENT = 256;

/** Takes the member through one attendance, step by step. */
export function RatingScreen({ route }: { route: { params?: { carried?: string } } }) {
  const assessment = useCarriedAssessment(route.params);
  return assessment ? <Assessment assessment={assessment} /> : null;
}

const say = (key?: string) => (key ? t(key as TextKey) : undefined);

function Assessment({ assessment }: { assessment: PendingAssessment }) {
  const controller = useRatingController(assessment);
  const { step, TOTAL_STEPS, currentMotivation, questions, answers, errors, declining } = controller;
  const styles = useStyles();
  const sight = useSight();
  useFaultFinder(sight, controller.submitCount);
  return (
    <>
      <Layout
        key={step}
        externalScrollRef={sight.scroll}
        backgroundColor="GRAY_20"
        isBusy={controller.isSubmitting}
        header={
          <CustomHeader
            title={t('RATING.RATE_SERVICE')}
            rightButtonAction={controller.handleDisposeAssessment}
            footer={
              <View style={sizes.progress}>
                <StepperProgressBar removeBg activeStep={step} totalSteps={TOTAL_STEPS} />
              </View>
            }
          />
        }
        footer={
          <View style={sizes.buttons}>
            <Button mode="contained" loading={controller.isSubmitting} onPress={controller.handleNexStep}>
              {controller.textButtonByStep}
            </Button>
            <Button mode="outlined" disabled={controller.isSubmitting} onPress={controller.handleGoBackStep}>
              {t('COMMON.GO_BACK')}
            </Button>
          </View>
        }
      >
        <View ref={sight.start} style={sizes.content}>
          <SightProvider value={sight}>
            <CardScaleStars
              motivation={currentMotivation}
              score={controller.score}
              handleScore={controller.handleScore}
              error={say(errors.score?.message)}
            />
            {controller.showQuestion && (
              <>
                {questions.map((question) => {
                  const id = question.id_quest_3estrelas_abaixo;
                  return (
                    <QuestionCard
                      key={id}
                      question={question}
                      answer={answers.find((answer) => answer.id === id)}
                      onAnswer={(resposta) => controller.handleAnswer({ id, resposta }, question.descricao)}
                      error={say(errors.answers?.message)}
                    />
                  );
                })}
                <View style={styles.card}>
                  <MessageField
                    control={controller.control}
                    name="comment"
                    title={t('RATE_SERVICE.INPUTS.LABEL')}
                    placeholder={t('RATE_SERVICE.INPUTS.PLACEHOLDER')}
                    hint={t('RATE_SERVICE.INPUTS.HELPER', { max: LONGEST_COMMENT })}
                    longest={LONGEST_COMMENT}
                    maxLength={LONGEST_COMMENT}
                    lines={5}
                  />
                </View>
              </>
            )}
          </SightProvider>
        </View>
      </Layout>
      <DisposeModal
        visible={declining.isModalDisposedVisible}
        isLoading={declining.isDeclining}
        onClose={controller.handleCancelDisposeAssessment}
        onConfirm={controller.handleConfirmDisposeAssessment}
      />
      <RetryDismissModal
        visible={declining.visibleDimissRetry}
        isLoadingRetry={declining.isDeclining}
        onClose={declining.close}
        onConfirm={controller.handleConfirmDisposeAssessment}
      />
      <RetrySendingModal
        visible={controller.hasFailed}
        onClose={controller.handleCloseRetry}
        onConfirm={controller.handleRetry}
      />
      <SuccessRatingModal visible={controller.isSent} onConfirm={controller.handleGoBackSuccessConfirmation} />
    </>
  );
}

const sizes = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingBottom: 64 },
  buttons: { gap: 8 },
  // The bar brings margins of its own.
  progress: { marginHorizontal: -16 },
});
const useStyles = createStyles((colors) => ({ card: { padding: 16, borderRadius: 8, backgroundColor: colors.WHITE } }));
