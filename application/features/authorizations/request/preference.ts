import type { SolicitationProvider } from '../service/records';

export const HAS_PREFERENCE = { YES: 'sim', NO: 'nao' } as const;
export const MIN_LENGTH_OBSERVATION = 10;
export const MAX_LENGTH_OBSERVATION = 2000;
export const MAX_PROVIDERS = 3;

/** Whom the member would like to be treated by, or where. */
export interface Preference {
  answer?: string;
  providers: SolicitationProvider[];
  observations: string;
}
export const noPreference: Preference = { providers: [], observations: '' };

/** A provider at two addresses is two choices. */
export const isSameProvider = (one: SolicitationProvider, other: SolicitationProvider) =>
  one.cdPrestador === other.cdPrestador && one.nmEndereco === other.nmEndereco;

/** What keeps the member from going on. Whoever has a preference names a provider, describes it, or both. */
export function faultsOf({ answer, providers, observations }: Preference) {
  const written = observations.trim().length;
  if (answer !== HAS_PREFERENCE.YES) return { answer: !answer, providers: false, observations: false };
  if (providers.length > 0) {
    return { answer: false, providers: false, observations: written > 0 && written < MIN_LENGTH_OBSERVATION };
  }
  const isTooShort = written === 0 || observations.length < MIN_LENGTH_OBSERVATION;
  return { answer: false, providers: written === 0, observations: isTooShort };
}

/** What is recorded of it. A text that was hidden by a "no" goes along where it says enough. */
export function recordOf({ answer, providers, observations }: Preference) {
  const hasPreference = answer === HAS_PREFERENCE.YES;
  const written = observations.trim().length;
  return {
    observations: written >= (hasPreference ? 1 : MIN_LENGTH_OBSERVATION) ? observations : '',
    providers: hasPreference ? providers : [],
  };
}
