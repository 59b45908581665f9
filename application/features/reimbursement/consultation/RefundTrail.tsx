import { useQuery } from '@tanstack/react-query';
import type { RefObject } from 'react';

import { integer, list, object, text } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { formatDateString } from '@/core/utils';
import { StatusTrail, StatusTrailDrawer, Text, type BottomDrawerHandle } from '@/design-system';

import { reimbursementService } from '../kit/ReimbursementService';
import { StatusChip } from './cardPieces';
import { tell } from './events';
import { ProtocolTitle } from './RefundCard';
import { consultStatusPresentation, statusOf, type Refund } from './refunds';

const histories = object({ situationHistories: list(object({ situationCode: integer, situationAt: text })) });

/** The newest first, at "dd/MM/yyyy HH:mm:ss". A status that the app does not know hides them all. */
async function getTrail({ protocolCode = '' }: Refund) {
  const answer = await reimbursementService().getProtocolStatus({ protocolCode });
  return readAnswer(answer, histories, 'history', []).situationHistories.map(({ situationCode, situationAt }) => {
    const name = consultStatusPresentation[situationCode]?.text;
    if (!name) throw new Error(`There is no status ${situationCode}`);
    return { title: t(name), date: situationAt };
  });
}

/** What became of a request. */
export function RefundTrail({ drawer, refund }: { drawer: RefObject<BottomDrawerHandle | null>; refund?: Refund }) {
  return (
    <StatusTrailDrawer
      modalRef={drawer}
      onClose={(isButton) => tell(isButton ? 'CLOSE_SEE_MORE_CHECK_REFUND' : 'CLOSE_DETAILS_REFUND_INQUIRY')}
    >
      {refund && <Trail refund={refund} />}
    </StatusTrailDrawer>
  );
}

function Trail({ refund }: { refund: Refund }) {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['get-protocol-status-details', selectedBeneficiary?.cdUsuarioC, refund.protocolCode],
    queryFn: () => getTrail(refund),
  });
  const lastUpdate = formatDateString(data?.[0]?.date, 'dd/MM/yyyy HH:mm:ss', 'dd/MM/yyyy às HH:mm');
  return (
    <StatusTrail
      trail={data ?? []}
      isLoading={isFetching && !data}
      isError={!data}
      onRetry={() => void refetch()}
      failure={{
        title: t(
          'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_LOAD_INFO_MODAL.DESCRIPTION_PRIMARY',
        ),
        subtitle: t(
          'REIMBURSEMENT.COMPLEMENTARY_DOCUMENTS.SEARCH_REIMBURSEMENT.UNABLE_LOAD_INFO_MODAL.DESCRIPTION_SECOND',
        ),
      }}
      heading={
        <>
          <ProtocolTitle protocol={refund.protocol} />
          <StatusChip status={statusOf(refund)} />
          {lastUpdate ? (
            <Text size={16} color="GRAY_DARK">
              {t('REIMBURSEMENT.SEARCH.CONSULT_RESULT.LAST_UPDATE_AT', { lastUpdate })}
            </Text>
          ) : null}
        </>
      }
    />
  );
}
