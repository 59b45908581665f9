import { createContext, useContext, useMemo } from 'react';

import { queryClient } from '@/core/query';
import { createMemberStore } from '@/core/session';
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

interface Known {
  /** By their starts: one may be begun above another that is half-done. */
  requests: Readonly<Record<number, AuthorizationRequest>>;
  /** The hint to the place has been read. */
  isPlaceHintRead?: boolean;
  /** Members are asked for their preference. */
  hasPreferenceStep?: boolean;
}

const useKnown = createMemberStore<Known>(() => ({ requests: {} }));

/** Whether the hint to the place is still to be read, once for each beneficiary and sign-in. */
export const isPlaceHintDue = () => !useKnown.getState().isPlaceHintRead;
export const readPlaceHint = () => useKnown.setState({ isPlaceHintRead: true });

const placeKey = ({ city, state }: RecentLocation) => `${state.value}/${city.value}`;

/** Another place has other providers, and a draft names the place. */
function moveTo(request: AuthorizationRequest, place: RecentLocation): AuthorizationRequest {
  if (request.place && placeKey(request.place) === placeKey(place)) return { ...request, place };
  return { ...request, place, draft: undefined, preference: { ...request.preference, providers: [] } };
}

const preferenceToggle = featureQuery(FeatureNameEnum.AUTOSOL_AUTOMATION);
/** Whether members are asked for their preference, as a request begins. */
export async function askForPreferenceStep(): Promise<boolean> {
  const hasPreferenceStep = await queryClient.fetchQuery({ ...preferenceToggle, staleTime: 0 });
  useKnown.setState({ hasPreferenceStep });
  return hasPreferenceStep;
}
/** What was answered then; also when it came late. */
export const hasPreferenceStep = () =>
  useKnown.getState().hasPreferenceStep || queryClient.getQueryData(preferenceToggle.queryKey) === true;

let starts = 0;

/** A new request. What the member said of their preference in the one before, if they left it half-way, is still there. */
export function beginRequest(contacts: AuthorizationRequest['contacts'], place?: RecentLocation): number {
  const { requests } = useKnown.getState();
  const former = requests[starts];
  const preference = former?.preference ?? noPreference;
  starts += 1;
  const request = { start: starts, contacts, place: former?.place, preference, isDescribed: false, files: [] };
  useKnown.setState({ requests: { ...requests, [starts]: place ? moveTo(request, place) : request } });
  return starts;
}

/** Which request the steps are about; without it the newest. */
export const RequestStart = createContext<number | undefined>(undefined);

export function useRequest() {
  const chosen = useContext(RequestStart);
  const request = useKnown(({ requests }) => requests[chosen ?? starts]);
  const start = request?.start;
  const operations = useMemo(() => {
    const keep = (news?: AuthorizationRequest) => {
      const { [start ?? 0]: _, ...others } = useKnown.getState().requests;
      useKnown.setState({ requests: news ? { ...others, [news.start]: news } : others });
    };
    /** Nothing once this request has ended. */
    const now = () => useKnown.getState().requests[start ?? 0];
    const change = (news: (request: AuthorizationRequest) => Partial<AuthorizationRequest>) => {
      const known = now();
      if (known) keep({ ...known, ...news(known) });
    };
    return {
      now,
      change,
      setPlace: (place: RecentLocation) => change((known) => moveTo(known, place)),
      changeFiles: (news: (files: Attachment[]) => Attachment[]) => change(({ files }) => ({ files: news(files) })),
      /** It was sent or given up. */
      end: () => keep(),
    };
  }, [start]);
  return { request, ...operations };
}
