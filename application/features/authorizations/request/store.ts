import { createContext, useContext, useMemo } from 'react';

import { queryClient } from '@/core/query';
import { createMemberStore } from '@/core/session';
import { FeatureNameEnum, featureQuery } from '@/core/toggles';
import type { Attachment } from '@/features/attachments';
import type { RecentLocation } from '@/features/location';

import { noPreference, type Preference } from './preference';

/** A request for an authorization that the member is putting together. It is gone once it has been registered. */
export interface AuthorizationRequest {
  /** The number of the request. Each new one gets the next number. */
  start: number;
  /** The contacts that the member has confirmed. */
  contacts: { phone: string; email: string };
  place?: RecentLocation;
  preference: Preference;
  /** What the back end has stored of the request so far. */
  draft?: { nuControle: string | number; preference?: string };
  /** The member's preference already describes what they need, so the next step doesn't ask for notes. */
  isDescribed: boolean;
  files: Attachment[];
}

interface Known {
  /** The open requests by their numbers. One may be begun above another that is half-done. */
  requests: Readonly<Record<number, AuthorizationRequest>>;
  /** Whether the member has read the hint about the place. */
  isPlaceHintRead?: boolean;
  /** Whether there is a step that asks members for their preference. */
  hasPreferenceStep?: boolean;
}

const useKnown = createMemberStore<Known>(() => ({ requests: {} }));

/** Whether the member still has to read the hint about the place. It shows once for each person and sign-in. */
export const isPlaceHintDue = () => !useKnown.getState().isPlaceHintRead;
export const readPlaceHint = () => useKnown.setState({ isPlaceHintRead: true });

const placeKey = ({ city, state }: RecentLocation) => `${state.value}/${city.value}`;

/**
 * Changes the place of a request. Another place has other providers, and the stored draft names the place, so both are
 * given up.
 */
function moveTo(request: AuthorizationRequest, place: RecentLocation): AuthorizationRequest {
  if (request.place && placeKey(request.place) === placeKey(place)) return { ...request, place };
  return { ...request, place, draft: undefined, preference: { ...request.preference, providers: [] } };
}

const preferenceToggle = featureQuery(FeatureNameEnum.AUTOSOL_AUTOMATION);
/** Asks at the start of a request whether there is a step for the member's preference. */
export async function askForPreferenceStep(): Promise<boolean> {
  const hasPreferenceStep = await queryClient.fetchQuery({ ...preferenceToggle, staleTime: 0 });
  useKnown.setState({ hasPreferenceStep });
  return hasPreferenceStep;
}
/** What `askForPreferenceStep` has found out, also if the answer came late. */
export const hasPreferenceStep = () =>
  useKnown.getState().hasPreferenceStep || queryClient.getQueryData(preferenceToggle.queryKey) === true;

let starts = 0;

/**
 * Begins a new request and returns its number. If the member left the one before half-way, what they said about their
 * preference is still there.
 */
export function beginRequest(contacts: AuthorizationRequest['contacts'], place?: RecentLocation): number {
  const { requests } = useKnown.getState();
  const former = requests[starts];
  const preference = former?.preference ?? noPreference;
  starts += 1;
  const request = { start: starts, contacts, place: former?.place, preference, isDescribed: false, files: [] };
  useKnown.setState({ requests: { ...requests, [starts]: place ? moveTo(request, place) : request } });
  return starts;
}

/** The number of the request to which the steps below belong. Without it, that is the newest one. */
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
    /** The request as it is now. Undefined once it has ended. */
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
      /** Call this when the request has been sent or given up. */
      end: () => keep(),
    };
  }, [start]);
  return { request, ...operations };
}
