import { t } from '@/core/translations';
import { TextBox } from '@/design-system';

import type { ConsultedProtocol } from '../ConsultingProtocolsService';

interface ProtocolFactsProps {
  protocol: ConsultedProtocol;
  closingDate: string;
  /** Whether the reason is shown. Protocols without one may have a description instead. */
  hasMotivation: boolean;
}

/** When a request was closed, and what it was about. */
export function ProtocolFacts({ protocol, closingDate, hasMotivation }: ProtocolFactsProps) {
  const { motivoDescricao, observacao } = protocol;
  return (
    <>
      <TextBox icon="event-filled" title={t('CONSULTING_PROTOCOLS.CLOSING_DATE')} content={closingDate} />
      {hasMotivation && (
        <TextBox
          icon="content-paste-search-filled"
          title={t('CONSULTING_PROTOCOLS.MOTIVATION')}
          content={motivoDescricao || '-'}
        />
      )}
      {!hasMotivation && observacao ? (
        <TextBox icon="notes-filled" title={t('COMMON.DESCRIPTION')} content={observacao} />
      ) : null}
    </>
  );
}
