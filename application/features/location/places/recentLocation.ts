import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig } from '@/core/storage';

import type { LocationOption } from './options';

const { key } = FlowStorageConfig.locationRecently.paths;

/** The place that the member chose last, as its lists gave it. */
export interface RecentLocation {
  city: LocationOption;
  state: LocationOption;
}

export async function saveRecentLocation({ city, state }: RecentLocation): Promise<void> {
  await keyValue.setItem(key, JSON.stringify({ city, state })).catch(SendError);
}

/** Nothing when none is stored or what is stored cannot be read: the lists do without it. */
export async function readRecentLocation(): Promise<RecentLocation | undefined> {
  try {
    const { city, state } = JSON.parse((await keyValue.getItem(key)) ?? '{}') as Partial<RecentLocation>;
    return city?.name && state?.name && state.value ? { city, state } : undefined;
  } catch (error) {
    SendError(error);
    return undefined;
  }
}
