import { useBankAccount } from '@/features/bank-account';

import { useContacts } from '../../kit/holder/useHolder';
import { useRequest } from '../store';

/** Account and contacts as a review shows them: they may have been changed since the first step, above it or elsewhere. */
export function useHolderNow() {
  const known = useRequest((request) => request.contacts);
  const bank = useRequest((request) => request.bank);
  const { contacts = known } = useContacts();
  const { account, isLoading } = useBankAccount();
  return {
    holder: { contacts, bank: account ?? bank },
    /** Nobody sends what they can't see yet, or without an account. */
    isReady: !isLoading && account !== null,
  };
}
