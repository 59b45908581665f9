import { openAddress } from '@/core/platform/links';
import { mapAddress } from '@/core/platform/maps';

async function openAddressInMap(address = ''): Promise<void> {
  // Some phones have no app for maps. Then nothing opens, and there is nothing to report.
  await openAddress(mapAddress(address)).catch(() => undefined);
}

const maps = { openAddressInMap };

/** Opens an address in the phone's maps, or in a page with a map. */
export const useMaps = () => maps;
