import { useQuery } from '@tanstack/react-query';

import { badStatusOf } from '@/core/http';
import { useHeld } from '@/core/query';
import { contactsQuery, judgeContacts } from '@/core/services';
import { useAuth } from '@/core/session';

/** The selected beneficiary's phone, e-mail and address. */
export function useContacts() {
  const { selectedBeneficiary } = useAuth();
  // The contacts may have been changed elsewhere, so they are loaded again. Meanwhile the known ones show.
  const { data, isFetching, refetch } = useQuery({
    ...contactsQuery(selectedBeneficiary?.cdUsuarioC),
    refetchOnMount: 'always',
  });
  const isKnown = data !== undefined && !badStatusOf(data);
  const isLoading = useHeld(!isKnown && isFetching);
  return {
    contacts: data?.body?.contato,
    /** Whether the back end has said which there are, or that there are none. */
    isKnown,
    isLoading,
    hasFailed: !isKnown && !isLoading,
    hasMalformedEmail: judgeContacts(data).email === 'malformed',
    retry: () => void refetch(),
  };
}
