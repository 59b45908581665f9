import { useQuery } from '@tanstack/react-query';
import type { RefObject } from 'react';

import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import {
  formatDateOnly,
  formatDateTimeline,
  StatusTrail,
  StatusTrailDrawer,
  Text,
  type BottomDrawerHandle,
} from '@/design-system';

import { ConsultingProtocolsService, trailAnswer, type ConsultedProtocol } from '../ConsultingProtocolsService';
import { hasTrail } from '../rules/hasTrail';
import { ProtocolFacts } from './ProtocolFacts';
import { ProtocolHeading } from './ProtocolHeading';

async function getTrail(registerNumber: string) {
  const answer = await new ConsultingProtocolsService().getTimelineProtocols(registerNumber);
  const { trilha = [] } = readAnswer(answer, trailAnswer, 'trail') ?? {};
  return trilha.map(({ dsTrilha, dtRegistro }) => ({ title: dsTrilha, date: dtRegistro }));
}

interface DetailsBottomDrawerProps {
  modalRef: RefObject<BottomDrawerHandle | null>;
  protocol?: ConsultedProtocol;
}

/** A protocol, and what has happened to it. */
export function DetailsBottomDrawer({ modalRef, protocol }: DetailsBottomDrawerProps) {
  return <StatusTrailDrawer modalRef={modalRef}>{protocol && <Details protocol={protocol} />}</StatusTrailDrawer>;
}

function Details({ protocol }: { protocol: ConsultedProtocol }) {
  const { selectedBeneficiary } = useAuth();
  const register = String(protocol.nuRegistro);
  const isTracked = hasTrail(protocol);
  const {
    data: trail = [],
    isLoading,
    isError,
    refetch,
  } = useQuery({
    queryKey: ['consultingProtocols-timeline', selectedBeneficiary?.cdUsuarioC, register],
    queryFn: () => getTrail(register),
    enabled: isTracked,
    retryOnMount: false,
  });

  return (
    <StatusTrail
      trail={trail}
      isLoading={isLoading}
      isError={isError}
      onRetry={() => void refetch()}
      heading={
        <>
          <ProtocolHeading
            protocolNumber={protocol.registro}
            protocolType={protocol.tipoProtocolo}
            status={protocol.statusDescricao}
          />
          {trail.length > 0 && (
            <Text color="GRAY_TEXT">
              {t('CONSULTING_PROTOCOLS.LAST_UPDATE')} {formatDateTimeline(trail[0]?.date)}
            </Text>
          )}
        </>
      }
    >
      <ProtocolFacts
        protocol={protocol}
        closingDate={formatDateOnly(protocol.dtEncerramento)}
        hasMotivation={isTracked}
      />
    </StatusTrail>
  );
}
