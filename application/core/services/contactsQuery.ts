import { queryOptions } from '@tanstack/react-query';

import { failureOf, type HttpResponse } from '@/core/http';
import { queryClient, QueryKeys } from '@/core/query';

import { ChangeDataService, contactsAnswer, type ContactsRecord } from './ChangeDataService';

export type Contacts = HttpResponse<{ contato?: ContactsRecord }>;

async function loadContacts(): Promise<Contacts> {
  const { statusCode, body } = await new ChangeDataService().getContacts();
  return failureOf({ statusCode }) ? { statusCode } : { statusCode, body: contactsAnswer.read(body ?? {}, 'contacts') };
}

/** The member's contacts, one whole answer for all screens. Who changes them invalidates it. */
export const contactsQuery = (memberCode?: string) =>
  queryOptions<Contacts>({
    queryKey: [QueryKeys.ELETRONIC_BILL_CONTACT_INFO_QUERY_KEY, memberCode],
    queryFn: loadContacts,
    staleTime: ({ state }) => (state.data && !failureOf(state.data) ? Infinity : 0),
  });

/** After a change of phone, e-mail or address: whoever shows them, or how complete the profile is, asks anew. */
export async function contactsChanged(memberCode?: string): Promise<void> {
  void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_PROGRESS_MY_PROFILE, memberCode] });
  await queryClient.invalidateQueries({ queryKey: contactsQuery(memberCode).queryKey });
}
