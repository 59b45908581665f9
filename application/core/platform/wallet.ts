import { Platform } from 'react-native';

import { fromBase64 } from '@/core/utils';

import { writeCopy } from './copies';
import { openAddress } from './links';

const PASS_TYPE = 'pass.com.wallet.corvane';
const PASS_FILE = 'corvane.pkpass';

async function addPassFile(base64: string): Promise<void> {
  const { default: wallet } = await import('react-native-wallet-manager');
  const file = await writeCopy(fromBase64(base64), PASS_FILE);
  if (await wallet.hasPass(PASS_TYPE)) {
    await wallet.viewInWallet(PASS_TYPE);
    return;
  }
  await wallet.addPassFromUrl(file).catch((error: { code?: string }) => {
    if (error.code !== 'USER_CANCELLED' && error.code !== 'PASS_ALREADY_EXISTS') throw error;
  });
}

/** Offers a member card's pass to the phone's wallet: on iOS a pass file in base64, on Android the link that saves it. */
export async function addToWallet(pass: string): Promise<void> {
  if (Platform.OS === 'ios') await addPassFile(pass);
  else await openAddress(pass);
}
