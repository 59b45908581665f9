import { useState } from 'react';

import { code, object, text } from '@/core/fields';
import { usePagedList } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import { CardListItem, FeedbackRequestError, Loading, LongList, NextPage, QuestionDialog } from '@/design-system';
import { goBack } from '@/navigation/moves';
import { ReimbursementScreensEnum } from '@/navigation/names';

import { ServicesTaggingEnum, tell } from '../../kit/events';
import { Header } from '../../kit/Header';
import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';
import { StepFrame } from '../../kit/StepFrame';
import { RequestReimbursementStepsTaggingEnum, useStepEvent } from '../stepEvent';
import { useRequest, useRequestOperations, type Service } from '../store';
import { useReimbursementSteps } from '../../kit/useReimbursementSteps';

const service = object({ code, description: text });
const names: Record<string, string | undefined> = { INTERNACAO: 'Internação' };

async function loadPage(page: number) {
  const answer = await reimbursementService().getModalities({ limit: 20, page });
  if (answer.statusCode !== 200) {
    tell('ERROR_LOADING_PAGE');
    throw new Error(`modalities: ${answer.statusCode}`);
  }
  return readPage(answer, 'modalities', service);
}

/** What kind of care the money is asked back for. */
export function SelectService() {
  const { selectedBeneficiary } = useAuth();
  const { data: hasTherapies = false } = useFeatureFlagQuery(FeatureNameEnum.THERAPY_REQUEST_REIMBURSEMENT);
  const { now, chooseService } = useRequestOperations();
  const { next } = useReimbursementSteps();
  const totalSteps = useRequest(({ isTherapyJourneyFlow }) => (isTherapyJourneyFlow ? 6 : 5));
  const [waiting, setWaiting] = useState<Service>();
  const list = usePagedList({ queryKey: ['modalities', selectedBeneficiary?.cdUsuarioC], loadPage });
  useStepEvent(RequestReimbursementStepsTaggingEnum.SELECT_SERVICE);

  const goOn = (chosen: Service) => {
    chooseService(chosen, hasTherapies);
    next(ReimbursementScreensEnum.RECEIPT_REGISTER);
  };
  const choose = (chosen: Service) => {
    const event = ServicesTaggingEnum[chosen.modality];
    if (event) void RegisterEvent(event);
    const known = now().service;
    if (known && String(known.modalityCode) !== String(chosen.modalityCode)) setWaiting(chosen);
    else goOn(chosen);
  };
  return (
    <StepFrame
      stage={{ activeStep: 2, totalSteps }}
      disableScrollView
      onBack={() => {
        tell('CLICK_STEP_BACK');
        goBack();
      }}
    >
      <Header text={t('REIMBURSEMENT.SELECT_SERVICE_TYPE')} />
      {list.isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : list.items.length === 0 ? (
        <FeedbackRequestError onRetry={list.retry} />
      ) : (
        <LongList
          data={list.items}
          keyExtractor={(item) => String(item.code)}
          contentContainerStyle={{ gap: 8, padding: 16 }}
          onEndReached={list.isError ? undefined : list.loadMore}
          ListFooterComponent={<NextPage {...list} />}
          renderItem={({ item: { code: modalityCode, description } }) => (
            <CardListItem
              text={capitalizeOnlyFirstLetter(names[description] ?? description)}
              verticalPadding={24}
              onPress={() => choose({ modality: description, modalityCode })}
            />
          )}
        />
      )}
      <QuestionDialog
        visible={waiting !== undefined}
        title={t('COMMON.ATTENTION')}
        iconType="confirm"
        heading={t('REIMBURSEMENT.CHANGE_SERVICE_TYPE_MODAL.TITLE')}
        text={t('REIMBURSEMENT.CHANGE_SERVICE_TYPE_MODAL.DESCRIPTION')}
        onDismiss={() => setWaiting(undefined)}
        cancelLabel={t('COMMON.NO_AND_BACK')}
        onConfirm={() => {
          setWaiting(undefined);
          if (waiting) goOn(waiting);
        }}
      />
    </StepFrame>
  );
}
