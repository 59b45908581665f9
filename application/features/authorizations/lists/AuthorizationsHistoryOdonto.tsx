import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { list, object, type Field } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { CrvDivider, IconBox, PaperBox, type BottomDrawerHandle } from '@/design-system';
import { useDocuments } from '@/features/documents';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { dentalRecord, type AuthorizationHistoryOdontoRecord } from '../service/records';
import { AuthorizationList } from './AuthorizationList';
import { AuthorizationCard, CardTitle, PasswordBox, procedureOf, validityText } from './CardPieces';
import { dentalReceived, dentalStatuses } from './statuses';
import { DentalTrail } from './Trails';
import { useStatusFilter } from './useStatusFilter';

/** An item whose status is null is not meant to be seen. */
const item: Field<AuthorizationHistoryOdontoRecord | 'hidden'> = {
  missing: 'refused',
  read: (given, name) =>
    (given as { dsStatusItemAutor?: unknown } | null)?.dsStatusItemAutor === null
      ? 'hidden'
      : dentalRecord.read(given, name),
};
const answer = object({ content: list(item) });

function useDentalAuthorizations() {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  const service = new AuthorizationAndSolicitationsService();
  return useQuery({
    queryKey: [service.routes.getAuthorizationsHistoryOdonto, beneficiary],
    queryFn: async () => {
      const records = readAnswer(await service.getAuthorizationsHistoryOdonto(), answer, 'dental authorizations');
      return records?.content.filter((one) => one !== 'hidden') ?? [];
    },
    enabled: Boolean(beneficiary),
  });
}

/** All dental authorizations. They come at once, and the phone filters them. */
export function AuthorizationsHistoryOdonto() {
  const filter = useStatusFilter(dentalStatuses);
  const { data = [], isPending, isFetching, isError, refetch } = useDentalAuthorizations();
  const drawer = useRef<BottomDrawerHandle>(null);
  const [chosen, setChosen] = useState<AuthorizationHistoryOdontoRecord>();
  const items = filter.isOn ? data.filter((item) => item.dsStatusItemAutor === filter.applied) : data;
  const openTrail = (item: AuthorizationHistoryOdontoRecord) => {
    setChosen(item);
    drawer.current?.open();
  };
  return (
    <AuthorizationList
      items={items}
      total={items.length}
      isLoading={isPending || (isError && isFetching && items.length === 0)}
      isLoadingMore={isError && isFetching}
      isError={isError}
      retry={() => void refetch()}
      filter={filter}
      heading="COMMON.HISTORY"
      failure="AUTHORIZATION_AND_SOLICITATIONS.FAILED_TO_LOAD_HISTORY.TITLE"
      advice={t('COMMON.TRY_AGAIN')}
      keyOf={({ cdAutorizacao }) => cdAutorizacao}
      renderCard={(item) => <AuthorizationHistoryOdontoItem item={item} onSeeMorePress={() => openTrail(item)} />}
    >
      <DentalTrail modalRef={drawer} item={chosen} />
    </AuthorizationList>
  );
}

function AuthorizationHistoryOdontoItem({
  item,
  onSeeMorePress,
}: {
  item: AuthorizationHistoryOdontoRecord;
  onSeeMorePress: () => void;
}) {
  const { dsStatusItemAutor, dtValidadeAutorizacao } = item;
  const status = dentalStatuses[dsStatusItemAutor] ?? dentalReceived;
  const name = procedureOf(item);
  const isCompleted = dsStatusItemAutor === 'CONCLUIDO';
  const isRefused = dsStatusItemAutor === 'INDEFERIDO';
  return (
    <AuthorizationCard status={status} about={name}>
      <CardTitle status={status} onSeeMorePress={onSeeMorePress}>
        {name}
      </CardTitle>
      <CrvDivider />
      {isCompleted && (
        <>
          <IconBox
            inverted
            iconName="calendar-focused-filled"
            capitalizeTitle={false}
            title={item.dtSolicitacaoAutorizacao}
            subtitle={t('AUTHORIZATION_AND_SOLICITATIONS.SOLICITATION_DATE')}
          />
          <IconBox
            inverted
            iconName="assignment-filled"
            capitalizeTitle={false}
            title={item.nuProtocolo || item.protocolo}
            subtitle={t('COMMON.PROTOCOL')}
          />
        </>
      )}
      <IconBox iconName="assignment-lnd-filled" title={item.nmPrestador || '-'} />
      {isCompleted && <PasswordBox password={String(item.cdAutorizacao)} validUntil={dtValidadeAutorizacao} />}
      {!isCompleted && !isRefused && dsStatusItemAutor !== 'CANCELADO' && (
        <IconBox iconName="event-filled" title={validityText(dtValidadeAutorizacao)} />
      )}
      {isRefused && Number(item.cdRestricao) !== 0 && item.cdRestricao && <DentalLetterButton {...item} />}
    </AuthorizationCard>
  );
}

function DentalLetterButton({ cdAutorizacao, nuItem, cdRestricao }: AuthorizationHistoryOdontoRecord) {
  const { save, isSaving } = useDocuments();
  const path = new AuthorizationAndSolicitationsService().routes.getOdontoDeniedLetter;
  const source = { path, params: { cdAutorizacao, nuItem, cdRestricao } };
  return (
    <PaperBox
      text={t('AUTHORIZATION_AND_SOLICITATIONS.NEGATIVE_LETTER')}
      loading={isSaving}
      onPress={() => void save({ source, name: `termo-de-indeferimento-${cdAutorizacao}` })}
    />
  );
}
