import { Linking } from 'react-native';

import { showedNewView } from '@/core/feedback';

/** Opens a page, a number, a map or another app; fails when the phone has nothing for the address. */
export async function openAddress(url: string): Promise<void> {
  showedNewView();
  await Linking.openURL(url);
}

export async function canOpenAddress(url: string): Promise<boolean> {
  return Linking.canOpenURL(url);
}
