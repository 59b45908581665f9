import { Platform } from 'react-native';

import { openAddress } from '@/core/platform/links';

async function openAddressInMap(address = ''): Promise<void> {
  // A phone without a maps app opens nothing, and that is no failure of ours.
  await openAddress(`${Platform.OS === 'ios' ? 'maps://' : 'geo:'}0,0?q=${address}`).catch(() => undefined);
}

const maps = { openAddressInMap };

/** Opens an address in the phone's maps. */
export const useMaps = () => maps;
