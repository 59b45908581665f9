import { Linking } from 'react-native';

import { showedNewView } from '@/core/feedback';

/**
 * If a phone can't open an address, its error contains the whole address, and some addresses contain a member's name
 * and card. So another error takes its place.
 */
async function quietly(work: Promise<boolean>): Promise<boolean> {
  try {
    return await work;
  } catch {
    throw new Error('The phone has nothing that opens this address.');
  }
}

/** Opens a page, a phone number, a map or another app. Fails if the phone has nothing that opens the address. */
export async function openAddress(url: string): Promise<void> {
  showedNewView();
  await quietly(Linking.openURL(url));
}

export const canOpenAddress = (url: string): Promise<boolean> => quietly(Linking.canOpenURL(url));
