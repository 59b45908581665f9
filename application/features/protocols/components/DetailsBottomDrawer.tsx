import { useQuery } from '@tanstack/react-query';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import {
  BottomDrawer,
  Button,
  CrvDivider,
  FeedbackRequestError,
  formatDateOnly,
  formatDateTimeline,
  Skeleton,
  Text,
  Timeline,
  type BottomDrawerHandle,
} from '@/design-system';

import { ConsultingProtocolsService, trailAnswer, type ConsultedProtocol } from '../ConsultingProtocolsService';
import { hasTrail } from '../rules/hasTrail';
import { ProtocolFacts } from './ProtocolFacts';
import { ProtocolHeading } from './ProtocolHeading';

async function getTrail(registerNumber: string) {
  const { statusCode, body } = await new ConsultingProtocolsService().getTimelineProtocols(registerNumber);
  if (statusCode === HttpStatusCode.noContent) return [];
  if (statusCode !== HttpStatusCode.ok) throw new Error('Invalid');
  const { trilha } = trailAnswer.read(body, 'trail');
  return trilha.map(({ dsTrilha, dtRegistro }) => ({ title: dsTrilha, date: dtRegistro }));
}

interface DetailsBottomDrawerProps {
  modalRef: RefObject<BottomDrawerHandle | null>;
  protocol?: ConsultedProtocol;
}

/** A protocol, and what has happened to it. */
export function DetailsBottomDrawer({ modalRef, protocol }: DetailsBottomDrawerProps) {
  const close = () => modalRef.current?.close();
  return (
    <BottomDrawer
      modalRef={modalRef}
      scrollViewProps={{ showsVerticalScrollIndicator: false }}
      HeaderComponent={<BottomDrawer.Header onClose={close}>{t('COMMON.DETAILS')}</BottomDrawer.Header>}
      FooterComponent={
        <View style={styles.footer}>
          <Button mode="contained" onPress={close}>
            {t('COMMON.CLOSE')}
          </Button>
        </View>
      }
    >
      <View style={styles.body}>{protocol && <Details protocol={protocol} />}</View>
    </BottomDrawer>
  );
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

  if (isLoading) return <SkeletonLoading />;
  if (isError) {
    return (
      <FeedbackRequestError
        noMarginTop
        subtitle={`${t('COMPONENTS.FEEDBACK_REQUEST_ERROR.DESCRIPTION')}.`}
        onRetry={() => void refetch()}
      />
    );
  }
  return (
    <>
      <ProtocolHeading
        protocolNumber={protocol.registro}
        protocolType={protocol.tipoProtocolo}
        status={protocol.statusDescricao}
      />
      {trail.length > 0 && (
        <>
          <Text color="GRAY_TEXT">
            {t('CONSULTING_PROTOCOLS.LAST_UPDATE')} {formatDateTimeline(trail[0]?.date)}
          </Text>
          <View>
            <Timeline data={trail} flexibleText />
          </View>
          <CrvDivider />
        </>
      )}
      <ProtocolFacts
        protocol={protocol}
        closingDate={formatDateOnly(protocol.dtEncerramento)}
        hasMotivation={isTracked}
      />
    </>
  );
}

function SkeletonLoading() {
  return (
    <>
      <Skeleton rounded infinite width="100%" height={32} />
      {[0, 1, 2, 3].map((line) => (
        <View key={line} style={styles.line}>
          <Skeleton rounded infinite width="45%" height={16} />
          <Skeleton rounded infinite width="70%" height={16} />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, padding: 16 },
  footer: { padding: 16 },
  line: { gap: 8 },
});
