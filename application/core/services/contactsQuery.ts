import { queryOptions } from '@tanstack/react-query';

import { failureOf, type HttpResponse } from '@/core/http';
import { QueryKeys } from '@/core/query';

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
