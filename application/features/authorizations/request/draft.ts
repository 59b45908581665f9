import { HttpStatusCode } from '@/core/vocabulary';
import { capitalizeFirstLetters } from '@/core/utils';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { draftAnswer } from '../service/records';
import { recordOf } from './preference';
import type { AuthorizationRequest } from './store';

type Code = string | number;

/** Opens the request at the back end, for the contacts that the member has confirmed. */
export async function createDraft({ contacts, place }: AuthorizationRequest): Promise<Code> {
  const { statusCode, body } = await new AuthorizationAndSolicitationsService().createDraft({
    nuFone: contacts.phone.replace(/\D/g, ''),
    dsEmail: contacts.email,
    cdUf: place?.state.value ?? '',
    nmCidade: capitalizeFirstLetters(place?.city.name ?? ''),
  });
  if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to create draft');
  return draftAnswer.read(body, 'draft').nuControle;
}

const failure = (inner: string) => new Error(`Failed to update authorization request. ${inner}`);

export async function recordNotes(nuControle: Code, notes: string): Promise<void> {
  const { statusCode } = await new AuthorizationAndSolicitationsService().updateAuthorizationData(nuControle, notes);
  if (statusCode !== HttpStatusCode.ok) throw failure('Unmapped status code.');
}

/** Records what the member prefers. */
export async function recordPreference(nuControle: Code, preference: ReturnType<typeof recordOf>): Promise<void> {
  const { observations, providers } = preference;
  if (observations) await recordNotes(nuControle, observations);
  if (providers.length === 0) return;
  const { statusCode } = await new AuthorizationAndSolicitationsService().postProviders(nuControle, providers);
  if (statusCode !== HttpStatusCode.created) throw failure('Unmapped status code.');
}
