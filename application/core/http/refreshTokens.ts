import type { TokenArea } from '@/core/storage';

/**
 * - `renewed`: newer tokens are stored, by this refresh or by another one
 * - `refused`: the back end answered and gave none
 * - `unanswered`: it did not answer; the stored tokens may still be good
 * - `impossible`: a token that the refresh needs is not stored, so nothing was asked
 */
export type RefreshOutcome = 'renewed' | 'refused' | 'unanswered' | 'impossible';

/** Exchanges the stored tokens for new ones. There is one refresh at a time: who asks meanwhile shares its outcome. */
export async function refreshTokens(_area: TokenArea = 'global'): Promise<RefreshOutcome> {
  throw new Error('not yet');
}
