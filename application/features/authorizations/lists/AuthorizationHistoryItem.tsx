import { showUnexpectedError } from '@/core/feedback';
import { openAddress } from '@/core/platform/links';
import { isWebAddress } from '@/core/platform/webFrame.types';
import { done, unexpected, useRequests } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';
import { CrvDivider, formatDateTimeline, IconBox, PaperBox, Text } from '@/design-system';
import { useDocuments } from '@/features/documents';
import { holdPress } from '@/navigation/place';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import type { AuthorizationHistoryRecord } from '../service/records';
import { AuthorizationCard, CardTitle, PasswordBox, validityText } from './CardPieces';
import { historyStatuses } from './statuses';

interface ItemProps {
  authorization: AuthorizationHistoryRecord;
  onSeeMorePress?: (authorization: AuthorizationHistoryRecord) => void;
}

export function AuthorizationHistoryItem({ authorization, onSeeMorePress }: ItemProps) {
  const { dsSituacao = '', dtAutorizacao, dtValidade, nuProtocolo, nmPrestador } = authorization;
  const status = historyStatuses[dsSituacao];
  if (!status) return null;
  const validUntil = formatDateTimeline(dtValidade) ?? '';
  const day = formatDateTimeline(dtAutorizacao) || '-';
  const about = `${capitalizeOnlyFirstLetter(authorization.nmProcedimento)}, ${day}`;
  return (
    <AuthorizationCard status={status} about={about}>
      <CardTitle status={status} onSeeMorePress={onSeeMorePress && (() => onSeeMorePress(authorization))}>
        <HistoryTitle {...authorization} />
      </CardTitle>
      <CrvDivider />
      <IconBox
        inverted
        iconName="calendar-focused-filled"
        capitalizeTitle={false}
        title={day}
        subtitle={t('AUTHORIZATION_AND_SOLICITATIONS.SOLICITATION_DATE')}
      />
      <IconBox
        inverted
        iconName="assignment-filled"
        capitalizeTitle={false}
        title={nuProtocolo}
        subtitle={t('COMMON.PROTOCOL')}
      />
      <IconBox iconName="assignment-lnd-filled" title={nmPrestador || '-'} />
      {dsSituacao === 'LIBERADO' && (
        <>
          <PasswordBox password={authorization.cdSenha} validUntil={validUntil} />
          <GuideButton {...authorization} />
        </>
      )}
      {dsSituacao === 'PENDENTE' && <IconBox iconName="event-filled" title={validityText(validUntil)} />}
      {dsSituacao === 'INDEFERIDO' && Number(authorization.nuRegistro) !== 0 && authorization.nuRegistro && (
        <LetterButton number={authorization.nuRegistro} />
      )}
    </AuthorizationCard>
  );
}

export function HistoryTitle({
  cdProcedimento,
  nmProcedimento,
}: Pick<AuthorizationHistoryRecord, 'cdProcedimento' | 'nmProcedimento'>) {
  return (
    <>
      <Text bold size={20} color="GRAY_DARK">
        {cdProcedimento}
      </Text>
      {` - ${capitalizeOnlyFirstLetter(nmProcedimento)}`}
    </>
  );
}

const logDownload = (label: string) =>
  void RegisterEvent(events.DOWNLOAD, { event_action: 'Download', event_category: 'Download', event_label: label });

/** Opens the guide that the provider asks for, outside the app. */
function GuideButton({ cdPrestador, cdAutorizacaoSenha }: AuthorizationHistoryRecord) {
  const { ask, isLoading } = useRequests(holdPress);
  const label = t('AUTHORIZATION_AND_SOLICITATIONS.PRINT_GUIDE');
  const open = async () => {
    logDownload(label);
    const guide = { cdPrestador, cdSenha: cdAutorizacaoSenha.replace('N', '') };
    const address = await ask(() => new AuthorizationAndSolicitationsService().printGuide(guide), {
      // `mensagem` contains the address, or a message instead of it.
      [HttpStatusCode.ok]: ({ body }) => {
        const { mensagem } = (body ?? {}) as { mensagem?: unknown };
        return isWebAddress(mensagem) ? done(mensagem) : unexpected();
      },
      other: () => unexpected(),
    });
    if (address) await openAddress(address).catch(() => showUnexpectedError());
  };
  return <PaperBox text={label} loading={isLoading} onPress={() => void open()} />;
}

function LetterButton({ number }: { number: string | number }) {
  const { save, isSaving } = useDocuments();
  const label = t('AUTHORIZATION_AND_SOLICITATIONS.DOWNLOAD_NEGATIVE_LETTER');
  const saveLetter = async () => {
    const path = new AuthorizationAndSolicitationsService().routes.getDeniedLetter;
    const source = { path, params: { nu_controle: number } };
    if ((await save({ source, name: `termo-de-indeferimento-${number}` })) === 'done') logDownload(label);
  };
  return <PaperBox text={label} loading={isSaving} onPress={() => void saveLetter()} />;
}
