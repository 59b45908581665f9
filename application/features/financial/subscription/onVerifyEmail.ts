import { showUnexpectedError } from '@/core/feedback';
import { badStatusOf } from '@/core/http';
import { queryClient } from '@/core/query';
import { RegisterEvent, SendError } from '@/core/reporting';
import { contactsQuery, judgeContacts } from '@/core/services';
import { person, session } from '@/core/session';
import { Mask } from '@/core/utils';

import { InvoiceHistoryTaggingEnum } from '../rules/events';
import { closeSubscription, showSubscription, useSubscription, type Subscription } from './subscription';

async function checkEmail(): Promise<Partial<Subscription>> {
  const contacts = contactsQuery(session().selectedBeneficiary?.cdUsuarioC);
  const [answer] = await Promise.all([queryClient.fetchQuery(contacts), import('./SubscriptionDialogs')]);
  if (badStatusOf(answer)) return { dialog: 'error' };
  const email = Mask.email(answer.body?.contato?.email);
  if (!email) return { dialog: 'emptyEmail' };
  return { dialog: judgeContacts(answer).email === 'good' ? 'confirmation' : 'invalidEmail', email };
}

/** Offers the digital invoice to a member whose e-mail address is known: the paper bills end with it. */
export async function onVerifyEmail(): Promise<void> {
  const isSamePerson = person.hold();
  showSubscription({ dialog: 'loading' });
  /** Who has closed the dialog doesn't wait any more. */
  const isWaiting = () => isSamePerson() && useSubscription.getState().dialog === 'loading';
  try {
    const next = await checkEmail();
    if (!isWaiting()) return;
    if (next.dialog === 'confirmation') void RegisterEvent(InvoiceHistoryTaggingEnum.CLICK_JOIN_DIGITAL_INVOICE);
    showSubscription(next);
  } catch (error) {
    if (!isWaiting()) return;
    SendError(error);
    closeSubscription();
    showUnexpectedError();
  }
}
