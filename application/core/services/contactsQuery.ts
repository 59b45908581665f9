import { queryOptions } from '@tanstack/react-query';

import { badStatusOf, hasOnlyReason, type HttpResponse } from '@/core/http';
import { queryClient, QueryKeys, tellChange } from '@/core/query';

import { ChangeDataService, contactsAnswer, type ContactsRecord } from './ChangeDataService';

export type Contacts = HttpResponse<{ contato?: ContactsRecord }>;

const keyOf = (memberCode?: string) => [QueryKeys.ELETRONIC_BILL_CONTACT_INFO_QUERY_KEY, memberCode];
const isKnown = (answer?: Contacts) => answer !== undefined && !badStatusOf(answer);

async function loadContacts(memberCode?: string): Promise<Contacts> {
  const { statusCode: given, body } = await new ChangeDataService().getContacts();
  // A reason with a good status doesn't say whether there are contacts.
  const statusCode = hasOnlyReason(body) && !badStatusOf({ statusCode: given }) ? 0 : given;
  const answer = badStatusOf({ statusCode })
    ? { statusCode }
    : { statusCode, body: contactsAnswer.read(body ?? {}, 'contacts') };
  if (answer.body?.contato) return answer;
  // If the contacts can't be loaded again, those that are known stay.
  const former = queryClient.getQueryData<Contacts>(keyOf(memberCode));
  return former && isKnown(former) ? former : answer;
}

/** The contacts of a member, as one answer that all screens share. After a change, call `contactsChanged`. */
export const contactsQuery = (memberCode?: string) =>
  queryOptions<Contacts>({
    queryKey: keyOf(memberCode),
    queryFn: () => loadContacts(memberCode),
    staleTime: ({ state }) => (isKnown(state.data) ? Infinity : 0),
  });

/**
 * Call this when a phone, an e-mail or an address has been changed. Screens show the new contacts at once; then the
 * contacts are loaded again, and so is what tells how complete the profile is.
 */
export async function contactsChanged(memberCode: string | undefined, saved: ContactsRecord = {}): Promise<void> {
  const { queryKey } = contactsQuery(memberCode);
  void tellChange<Contacts>(queryKey, (known) =>
    known && isKnown(known) ? { ...known, body: { contato: { ...known.body?.contato, ...saved } } } : undefined,
  );
  void tellChange([QueryKeys.GET_PROGRESS_MY_PROFILE, memberCode]);
  await tellChange(queryKey);
}
