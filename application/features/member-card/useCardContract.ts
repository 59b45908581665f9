import { useNetworkStatus } from '@/core/platform/network';
import { cancellationDateOf, useCanceledContract, useSuspendedContract, useUserCardOffline } from '@/core/session';

/** The state of the contract whose card is shown: without network that may be another one than the session's. */
export function useCardContract() {
  const isConnected = useNetworkStatus() === true;
  const { cancellationDate } = useCanceledContract();
  const { isSuspended } = useSuspendedContract();
  const { selectedBeneficiary: chosen } = useUserCardOffline();
  return { cancellationDate: isConnected ? cancellationDate : cancellationDateOf(chosen), isSuspended };
}
