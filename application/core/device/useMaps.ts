import { openAddress } from '@/core/platform/links';
import { mapAddress } from '@/core/platform/maps';

async function openAddressInMap(address = ''): Promise<void> {
  // A phone without a maps app opens nothing, and that is no failure of ours.
  await openAddress(mapAddress(address)).catch(() => undefined);
}

const maps = { openAddressInMap };

/** Opens an address in the phone's maps, or in a page with a map. */
export const useMaps = () => maps;
