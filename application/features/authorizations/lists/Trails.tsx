import { useQuery } from '@tanstack/react-query';
import type { RefObject } from 'react';

import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter, readAnyDate, writeDate, writeHour } from '@/core/utils';
import {
  formatDateTimeline,
  StatusTrail,
  StatusTrailDrawer,
  Text,
  Timeline,
  type BottomDrawerHandle,
} from '@/design-system';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import {
  dentalTrail,
  type AuthorizationHistoryOdontoRecord,
  type AuthorizationHistoryRecord,
} from '../service/records';
import { HistoryTitle } from './AuthorizationHistoryItem';
import { CardTitle, procedureOf } from './CardPieces';
import { dentalReceived, dentalStatuses, historyStatuses } from './statuses';

type Drawer = RefObject<BottomDrawerHandle | null>;

/** A step as the back end writes it, with the accents and capitals of the two boards that it names. */
export const formatTrailTitle = (step: string) =>
  capitalizeOnlyFirstLetter(step)
    .replace(/auditoria medica/i, t('AUTHORIZATION_AND_SOLICITATIONS.AUDIT_MEDICAL_CAPITALIZED'))
    .replace(/junta medica/i, t('AUTHORIZATION_AND_SOLICITATIONS.MEDICAL_BOARD_CAPITALIZED'));

function minuteOf(text = ''): string {
  const date = readAnyDate(text);
  if (Number.isNaN(date.getTime())) return '';
  return `${writeDate(date)} às ${writeHour(date)}`;
}

const LastUpdate = ({ date }: { date?: string }) =>
  date ? <Text color="GRAY_DARK">{t('AUTHORIZATION_AND_SOLICITATIONS.TRAIL_LAST_UPDATE_IN', { date })}</Text> : null;

/** What became of an authorization. The list has brought it along. */
export function HealthTrail({
  modalRef,
  authorization,
}: {
  modalRef: Drawer;
  authorization?: AuthorizationHistoryRecord;
}) {
  const status = historyStatuses[authorization?.dsSituacao ?? ''];
  return (
    <StatusTrailDrawer modalRef={modalRef}>
      {authorization && status && (
        <>
          <CardTitle status={status}>
            <HistoryTitle {...authorization} />
          </CardTitle>
          <LastUpdate date={minuteOf(authorization.trilhaStatus[0]?.dtRegistro)} />
          <Timeline
            disableCapitalize
            flexibleText
            data={authorization.trilhaStatus.map(({ dsTrilha, dtRegistro }) => ({
              title: formatTrailTitle(dsTrilha),
              date: dtRegistro,
            }))}
          />
        </>
      )}
    </StatusTrailDrawer>
  );
}

/** The back end's own hour, in UTC−3. A date that can't be read leaves its step without one. */
export function instantOf(text: string): string | undefined {
  const [, day, month, year, time] = /^(\d{2})\/(\d{2})\/(\d{4}) (\d{2}:\d{2}:\d{2})$/.exec(text) ?? [];
  return day && `${year}-${month}-${day}T${time}-03:00`;
}

/** What became of a dental item, asked for when it is chosen. */
export function DentalTrail({ modalRef, item }: { modalRef: Drawer; item?: AuthorizationHistoryOdontoRecord }) {
  return <StatusTrailDrawer modalRef={modalRef}>{item && <DentalTrailContent item={item} />}</StatusTrailDrawer>;
}

function DentalTrailContent({ item }: { item: AuthorizationHistoryOdontoRecord }) {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  const service = new AuthorizationAndSolicitationsService();
  const { cdAutorizacao, cdProcedimento, nuChvProcedimento } = item;
  const { data, isFetching, isError, refetch } = useQuery({
    queryKey: [
      service.routes.getStatusAuthorizationOdonto,
      beneficiary,
      cdAutorizacao,
      cdProcedimento,
      nuChvProcedimento,
    ],
    queryFn: async () => {
      const answer = await service.getAuthorizationsStatusOdonto({
        authorizationCode: cdAutorizacao,
        procedureCode: cdProcedimento,
        procedureKeyCode: nuChvProcedimento,
      });
      const { content = [] } = readAnswer(answer, dentalTrail, 'dental trail') ?? {};
      return content.map((step) => ({
        title: step.statusAuthorization,
        date: instantOf(step.statusAuthorizationDate),
      }));
    },
  });
  const trail = data ?? [];
  return (
    <StatusTrail
      trail={trail}
      disableCapitalize
      isLoading={isFetching}
      isError={isError}
      onRetry={() => void refetch()}
      failure={{
        title: t('COMPONENTS.FEEDBACK_REQUEST_ERROR.TITLE'),
        subtitle: t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION'),
      }}
      heading={
        <>
          <CardTitle status={dentalStatuses[item.dsStatusItemAutor] ?? dentalReceived}>{procedureOf(item)}</CardTitle>
          <LastUpdate date={formatDateTimeline(trail[0]?.date)} />
        </>
      }
    />
  );
}
