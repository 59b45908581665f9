// The address chosen last on this phone. It is shown only to the account that chose it.
import { getRealm } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';

import type { FavoriteAddress } from './FavoriteAddressesService';

export const LAST_SELECTED_ADDRESS_KEY = '@corvane_last_selected_address';
const OWNER_KEY = `${LAST_SELECTED_ADDRESS_KEY}_owner`;

/** `isRecent` marks it among the others and is not stored. */
export type ListedAddress = FavoriteAddress & { isRecent?: boolean };

const account = async () => (await getRealm()).first('AccountData')?.cdPessoa ?? '';

/** Nothing when none is stored, it cannot be read or somebody else chose it. */
export async function readLastSelectedAddress(): Promise<ListedAddress | undefined> {
  try {
    const stored = await keyValue.getItem(LAST_SELECTED_ADDRESS_KEY);
    if (!stored) return undefined;
    if ((await keyValue.getItem(OWNER_KEY)) === (await account())) return { ...JSON.parse(stored), isRecent: true };
    await forgetLastSelectedAddress();
  } catch {
    // The list does without it.
  }
  return undefined;
}

export async function saveLastSelectedAddress({ isRecent: _, ...address }: ListedAddress): Promise<void> {
  await keyValue.setItem(OWNER_KEY, await account());
  await keyValue.setItem(LAST_SELECTED_ADDRESS_KEY, JSON.stringify(address));
}

export async function forgetLastSelectedAddress(): Promise<void> {
  await keyValue.multiRemove([LAST_SELECTED_ADDRESS_KEY, OWNER_KEY]);
}
