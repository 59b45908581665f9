import { showUnexpectedError } from '@/core/feedback';
import type { HttpResponse } from '@/core/http';
import { SendError } from '@/core/reporting';
import { HttpStatusCode } from '@/core/vocabulary';
import { capitalizeFirstLetters } from '@/core/utils';
import { holdPlace } from '@/navigation/place';

import { AuthorizationAndSolicitationsService } from '../service/AuthorizationAndSolicitationsService';
import { draftAnswer } from '../service/records';
import type { recordOf } from './preference';
import { useRequest, type AuthorizationRequest } from './store';
import { useRequestWays } from './useRequestWays';

type Code = string | number;

/** Opens the request at the back end. */
export async function createDraft({ contacts, place }: AuthorizationRequest): Promise<Code> {
  const answer = await new AuthorizationAndSolicitationsService().createDraft({
    nuFone: contacts.phone.replace(/\D/g, ''),
    dsEmail: contacts.email,
    cdUf: place?.state.value ?? '',
    nmCidade: capitalizeFirstLetters(place?.city.name ?? ''),
  });
  if (answer.statusCode !== HttpStatusCode.ok) throw new Error('Failed to create draft');
  return draftAnswer.read(answer.body, 'draft').nuControle;
}

/** The same for a step that is nothing without a draft: if there is none, the member is led to the list. */
export function useDraftOpening() {
  const { now } = useRequest();
  const { toList } = useRequestWays();
  return async (request: AuthorizationRequest): Promise<Code | undefined> => {
    const isHere = holdPlace();
    try {
      return await createDraft(request);
    } catch (error) {
      // Given up meanwhile, or another person was chosen.
      if (!now()) return undefined;
      SendError(error);
      if (isHere()) showUnexpectedError();
      toList();
      return undefined;
    }
  };
}

const check = ({ statusCode }: HttpResponse, expected: number) => {
  if (statusCode !== expected) throw new Error('Failed to update authorization request. Unmapped status code.');
};

/** Records what the member prefers. */
export async function recordPreference(nuControle: Code, preference: ReturnType<typeof recordOf>): Promise<void> {
  const { observations, providers } = preference;
  const service = new AuthorizationAndSolicitationsService();
  if (observations) check(await service.updateAuthorizationData(nuControle, observations), HttpStatusCode.ok);
  if (providers.length > 0) check(await service.postProviders(nuControle, providers), HttpStatusCode.created);
}
