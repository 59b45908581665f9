import { useCanceledContract, useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { WarningAlert } from '@/design-system';
import { CanceledWarning } from '@/features/plans';

/** What everybody who sees the card must know about the contract: that it was cancelled, or else that it is suspended. */
export function useContractAlert() {
  const { isCancelled, cancellationDate } = useCanceledContract();
  const { isSuspended } = useSuspendedContract();
  if (isCancelled) return <CanceledWarning cancellationDate={cancellationDate} />;
  if (!isSuspended) return undefined;
  return (
    <WarningAlert
      type="warning"
      align="center"
      padding="8px 16px"
      noMarginTop
      description={t('SUSPENDED_CONTRACT.TITLE')}
    />
  );
}
