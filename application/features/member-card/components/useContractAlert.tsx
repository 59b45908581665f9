import { t } from '@/core/translations';
import { CanceledWarning, ContractWarning } from '@/design-system';

import { useCardContract } from '../useCardContract';

/** What everybody who sees the card must know about the contract: that it was cancelled, or else that it is suspended. */
export function useContractAlert() {
  const { cancellationDate, isSuspended } = useCardContract();
  if (cancellationDate) return <CanceledWarning cancellationDate={cancellationDate} />;
  return isSuspended ? <ContractWarning text={t('SUSPENDED_CONTRACT.TITLE')} /> : undefined;
}
