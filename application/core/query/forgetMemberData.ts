import { forgetCopies } from '@/core/platform/copies';
import { SendError } from '@/core/reporting';
import { FeatureNameEnum } from '@/core/toggles/FeatureNameEnum';

import { persister, queryClient } from './queryClient';
import { QueryKeys } from './QueryKeys';

const aboutNobody: unknown[] = [QueryKeys.GENERAL_MAINTENANCE, ...Object.values(FeatureNameEnum)];

/**
 * Takes everything about the member out of the cache, running requests and the copy on the device included. To be called
 * when the stored tokens have become somebody else's or are gone: screens still open then ask again on their next drawing.
 */
export async function forgetMemberData(): Promise<void> {
  const cache = queryClient.getQueryCache();
  for (const query of cache.getAll()) {
    if (aboutNobody.includes(query.queryKey[0])) continue;
    void query.cancel({ silent: true });
    query.reset();
    cache.remove(query);
  }
  // What a change of the member's was answered is kept as well.
  queryClient.getMutationCache().clear();
  await forgetCopies().catch(SendError);
  await persister.removeClient();
}
