import { forgetCopies } from '@/core/platform/copies';
import { SendError } from '@/core/reporting';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';

import { persister, queryClient } from './queryClient';
import { QueryKeys } from './QueryKeys';

const aboutNobody: unknown[] = [QueryKeys.GENERAL_MAINTENANCE, ...Object.values(FeatureNameEnum)];

/**
 * Removes everything about the member from the cache, cancels running requests and deletes the copy on the device. Call
 * it when the stored tokens belong to somebody else or are gone. Screens that are still open ask again when they are
 * next drawn.
 */
export async function forgetMemberData(): Promise<void> {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    if (aboutNobody.includes(query.queryKey[0])) continue;
    void query.cancel({ silent: true });
    query.reset();
    cache.remove(query);
  }
  // Mutations keep the answers to the member's changes.
  queryClient.getMutationCache().clear();
  await forgetCopies().catch(SendError);
  await persister.removeClient();
}
