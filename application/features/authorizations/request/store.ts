import { skipToken, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient } from '@/core/query';
import { session, useAuth } from '@/core/session';
import { FeatureNameEnum, featureQuery } from '@/core/toggles';
import type { Attachment } from '@/features/attachments';
import type { RecentLocation } from '@/features/location';

import { noPreference, type Preference } from './preference';

/** A request for an authorization, until it is registered. */
export interface AuthorizationRequest {
  /** Tells it from the one before. */
  start: number;
  /** Those that the member has confirmed. */
  contacts: { phone: string; email: string };
  place?: RecentLocation;
  preference: Preference;
  /** What the back end knows of it so far, and the preference that was recorded there. */
  draft?: { nuControle: string | number; preference?: string };
  /** The preference says all: the next step asks for no notes. */
  isDescribed: boolean;
  files: Attachment[];
}

// It lies beside the beneficiary's other data, in memory only: whatever forgets those forgets the request too.
const keyOf = (beneficiary?: string) => ['authorizationRequest', beneficiary];
const keyOfSelected = () => keyOf(session().selectedBeneficiary?.cdUsuarioC);

const placeKey = ({ city, state }: RecentLocation) => `${state.value}/${city.value}`;

/** Another place has other providers, and a draft names the place. */
function moveTo(request: AuthorizationRequest, place: RecentLocation): AuthorizationRequest {
  if (request.place && placeKey(request.place) === placeKey(place)) return { ...request, place };
  return { ...request, place, draft: undefined, preference: { ...request.preference, providers: [] } };
}

const preferenceToggle = featureQuery(FeatureNameEnum.AUTOSOL_AUTOMATION);
/** Whether members are asked for their preference, as a request begins. */
export const askForPreferenceStep = () => queryClient.fetchQuery({ ...preferenceToggle, staleTime: 0 });
/** What was answered then; also when it came late. */
export const hasPreferenceStep = () => queryClient.getQueryData(preferenceToggle.queryKey) ?? false;

let starts = 0;

/** A new request. What the member said of their preference in one that they left half-way is still there. */
export function beginRequest(contacts: AuthorizationRequest['contacts'], place?: RecentLocation): void {
  queryClient.setQueryData<AuthorizationRequest>(keyOfSelected(), (former) => {
    const preference = former?.preference ?? noPreference;
    starts += 1;
    const request = { start: starts, contacts, place: former?.place, preference, isDescribed: false, files: [] };
    return place ? moveTo(request, place) : request;
  });
}

export function useRequest() {
  const beneficiary = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { data: request } = useQuery<AuthorizationRequest>({ queryKey: keyOf(beneficiary), queryFn: skipToken });
  const start = request?.start;
  const operations = useMemo(() => {
    const queryKey = keyOf(beneficiary);
    /** Nothing once this request has ended, also when another one has begun. */
    const now = () => {
      const known = queryClient.getQueryData<AuthorizationRequest>(queryKey);
      return known?.start === start ? known : undefined;
    };
    const change = (news: (request: AuthorizationRequest) => Partial<AuthorizationRequest>) => {
      const known = now();
      if (known) queryClient.setQueryData<AuthorizationRequest>(queryKey, { ...known, ...news(known) });
    };
    return {
      now,
      change,
      setPlace: (place: RecentLocation) => change((known) => moveTo(known, place)),
      changeFiles: (news: (files: Attachment[]) => Attachment[]) => change(({ files }) => ({ files: news(files) })),
      /** It was sent or given up. */
      end: () => void (now() && queryClient.removeQueries({ queryKey })),
    };
  }, [beneficiary, start]);
  return { request, ...operations };
}
