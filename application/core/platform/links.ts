import { Linking } from 'react-native';

import { showedNewView } from '@/core/feedback';

/** What the phone says of an address that it can't open names the whole of it, and some hold a member's name and card. */
async function quietly(work: Promise<boolean>): Promise<boolean> {
  try {
    return await work;
  } catch {
    throw new Error('The phone has nothing that opens this address.');
  }
}

/** Opens a page, a number, a map or another app; fails when the phone has nothing for the address. */
export async function openAddress(url: string): Promise<void> {
  showedNewView();
  await quietly(Linking.openURL(url));
}

export const canOpenAddress = (url: string): Promise<boolean> => quietly(Linking.canOpenURL(url));
