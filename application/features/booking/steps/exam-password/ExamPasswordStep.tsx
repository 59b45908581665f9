import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useOpening } from '@/core/query';
import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, Text } from '@/design-system';
import { ScheduleStepsNames, type ScheduleExam } from '@/features/booking-core';
import { PasswordForm } from '@/features/booking-gates';
import { carried } from '@/navigation/carried';
import { holdPlace } from '@/navigation/place';

import { ErrorDialog } from '../../components/ErrorDialog';
import { useAuthorizations } from '../../components/useAuthorizations';
import { useShownEvent } from '../../components/useStepEvents';
import { useBooking, useBookingOperations, useSource, useSteps } from '../../flow';

/**
 * Asks for the password with which an exam was authorized. The exam is either a parameter of the route or already part
 * of the booking.
 */
export function ExamPasswordStep() {
  const chosen = useBooking(({ scheduleData }) => scheduleData.exam);
  const exam = carried<ScheduleExam>(useRoute().params) ?? chosen;
  const { next, back } = useSteps();
  const { chooseExam } = useBookingOperations();
  const source = useSource();
  const authorizations = useAuthorizations();
  const [fault, setFault] = useState<'wrong' | 'failed'>();

  useShownEvent(ScheduleStepsNames.AUTHORIZATION_EXAM);
  useEffect(() => {
    if (!exam) back();
  }, [exam, back]);
  const check = async (password: string) => {
    if (!exam) return undefined;
    const verdict = (await source.checkPassword?.(exam, password)) ?? 'failed';
    return () => {
      if (verdict !== 'accepted') return setFault(verdict);
      // Choosing the same exam anew would turn the move of an appointment into a second one.
      if (exam.cdTipoExame !== chosen?.cdTipoExame) chooseExam(exam);
      return next('units');
    };
  };
  // The form opens a dialog of its own meanwhile.
  const units = useOpening(check, undefined, holdPlace);
  if (!exam) return null;

  return (
    <>
      <PasswordForm
        title={t('SCHEDULE.AUTHORIZATION_PASSWORD')}
        heading={t('SCHEDULE.INFORM_AUTHORIZATION_PASSWORD')}
        label={t('SCHEDULE.INFORM_PASSWORD_OR_PRE_PASSWORD')}
        placeholder={t('SCHEDULE.PASSWORD_OR_PRE_PASSWORD')}
        minLength={6}
        isSending={units.isOpening}
        takesFocus
        onSubmit={units.open}
        onEdit={() => setFault(undefined)}
        onClose={back}
      >
        <Text size={16} lineHeight={24} color="GRAY_DARK">
          {t('SCHEDULE.SELECTED_EXAM')} <Text bold weight={600}>{`(${ConvertTitleCase(exam.dsTipoExame)})`}</Text>{' '}
          {t('SCHEDULE.REQUIRES_AUTHORIZATION_SCHEDULE')}
        </Text>
        <Button mode="outlined" loading={authorizations.isOpening} onPress={authorizations.open}>
          {t('COMMON.GO_TO_AUTHORIZATION_SOLICITATIONS')}
        </Button>
      </PasswordForm>
      <ErrorDialog
        visible={fault !== undefined}
        title={t(fault === 'wrong' ? 'SCHEDULE.INVALID_PASSWORD' : 'COMMON.CONFIRMING_ERROR')}
        subTitle={t(fault === 'wrong' ? 'SCHEDULE.INVALID_AUTHORIZATION_PASSWORD' : 'SCHEDULE.VALIDATE_PASSWORD_ERROR')}
        description={t(
          fault === 'wrong'
            ? 'SCHEDULE.PASSWORD_INVALID_PROCEDURE_AUTHORIZATION'
            : 'SCHEDULE.NOT_VALIDATE_AUTHORIZATION_PASSWORD',
        )}
        buttonText={t('COMMON.CLOSE')}
        onClose={() => setFault(undefined)}
      />
    </>
  );
}
