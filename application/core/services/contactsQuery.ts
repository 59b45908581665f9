import { queryOptions } from '@tanstack/react-query';

import { badStatusOf, refusalIn, type HttpResponse } from '@/core/http';
import { queryClient, QueryKeys, tellChange } from '@/core/query';

import { ChangeDataService, contactsAnswer, type ContactsRecord } from './ChangeDataService';

export type Contacts = HttpResponse<{ contato?: ContactsRecord }>;

const keyOf = (memberCode?: string) => [QueryKeys.ELETRONIC_BILL_CONTACT_INFO_QUERY_KEY, memberCode];
const isKnown = (answer?: Contacts) => answer !== undefined && !badStatusOf(answer);

async function loadContacts(memberCode?: string): Promise<Contacts> {
  const { statusCode: given, body } = await new ChangeDataService().getContacts();
  // A refusal with a good status tells of no contacts, nor that there are none.
  const statusCode = refusalIn(body) && !badStatusOf({ statusCode: given }) ? 0 : given;
  const answer = badStatusOf({ statusCode })
    ? { statusCode }
    : { statusCode, body: contactsAnswer.read(body ?? {}, 'contacts') };
  if (answer.body?.contato) return answer;
  // What is known stays when asking anew fails, or brings nothing.
  const former = queryClient.getQueryData<Contacts>(keyOf(memberCode));
  return former && isKnown(former) ? former : answer;
}

/** The member's contacts, one whole answer for all screens. Who changes them invalidates it. */
export const contactsQuery = (memberCode?: string) =>
  queryOptions<Contacts>({
    queryKey: keyOf(memberCode),
    queryFn: () => loadContacts(memberCode),
    staleTime: ({ state }) => (isKnown(state.data) ? Infinity : 0),
  });

/**
 * After a change of phone, e-mail or address. Whoever shows them has the new ones at once; then they, and how complete the
 * profile is, are asked for anew.
 */
export async function contactsChanged(memberCode: string | undefined, saved: ContactsRecord = {}): Promise<void> {
  const { queryKey } = contactsQuery(memberCode);
  void tellChange<Contacts>(queryKey, (known) =>
    known && isKnown(known) ? { ...known, body: { contato: { ...known.body?.contato, ...saved } } } : undefined,
  );
  void tellChange([QueryKeys.GET_PROGRESS_MY_PROFILE, memberCode]);
  await tellChange(queryKey);
}
