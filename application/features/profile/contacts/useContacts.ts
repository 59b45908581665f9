import { useQuery } from '@tanstack/react-query';

import { failureOf } from '@/core/http';
import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';

/** The selected beneficiary's phone, e-mail and address. */
export function useContacts() {
  const { selectedBeneficiary } = useAuth();
  const { data, isFetching, refetch } = useQuery(contactsQuery(selectedBeneficiary?.cdUsuarioC));
  const hasFailed = data !== undefined && failureOf(data) !== undefined;
  return {
    contacts: data?.body?.contato,
    isLoading: data === undefined || (hasFailed && isFetching),
    /** Nothing is known: that is not the same as none. */
    hasFailed: hasFailed && !isFetching,
    hasMalformedEmail: judgeContacts(data).email === 'malformed',
    retry: () => void refetch(),
  };
}
