// The address chosen last on this phone. It is shown only to the account that chose it.
import { getRealm } from '@/core/database';
import { keyValue } from '@/core/platform/keyValue';

import type { FavoriteAddress } from './FavoriteAddressesService';

export const LAST_SELECTED_ADDRESS_KEY = '@corvane_last_selected_address';
const OWNER_KEY = `${LAST_SELECTED_ADDRESS_KEY}_owner`;

/** Names an address. What it says stands in the lists only, where it may change. */
export type AddressCode = Pick<FavoriteAddress, 'cdBeneficiarioEnderecoFavorito'>;

const account = async () => (await getRealm()).first('AccountData')?.cdPessoa ?? '';

/** Nothing when none is stored, it cannot be read or somebody else chose it. */
export async function readLastSelectedAddress(): Promise<AddressCode | undefined> {
  try {
    const stored = await keyValue.getItem(LAST_SELECTED_ADDRESS_KEY);
    if (!stored) return undefined;
    if ((await keyValue.getItem(OWNER_KEY)) === (await account())) return JSON.parse(stored);
    await forgetLastSelectedAddress();
  } catch {
    // The list does without it.
  }
  return undefined;
}

export async function saveLastSelectedAddress({ cdBeneficiarioEnderecoFavorito }: AddressCode): Promise<void> {
  await keyValue.setItem(OWNER_KEY, await account());
  await keyValue.setItem(LAST_SELECTED_ADDRESS_KEY, JSON.stringify({ cdBeneficiarioEnderecoFavorito }));
}

export async function forgetLastSelectedAddress(): Promise<void> {
  await keyValue.multiRemove([LAST_SELECTED_ADDRESS_KEY, OWNER_KEY]);
}
