import { Platform } from 'react-native';

import { fromBase64 } from '@/core/utils';

import { writeCopy } from './copies';
import { openAddress } from './links';

const PASS_TYPE = 'pass.com.wallet.corvane';
const PASS_FILE = 'corvane.pkpass';

/** Each card of a family has its own pass, all of the same type. So the wallet is searched for this very pass. */
async function addPassFile(base64: string): Promise<void> {
  const { default: wallet } = await import('react-native-wallet-manager');
  const file = await writeCopy(fromBase64(base64), PASS_FILE);
  try {
    await wallet.addPassFromUrl(file);
  } catch (error) {
    const { code } = error as { code?: string };
    if (code === 'PASS_ALREADY_EXISTS') await wallet.viewInWallet(PASS_TYPE);
    else if (code !== 'USER_CANCELLED') throw error;
  }
}

/**
 * Offers the pass of a member card to the phone's wallet. On an iPhone `pass` is a file in Base64, on Android the link
 * that saves the pass.
 */
export async function addToWallet(pass: string): Promise<void> {
  if (Platform.OS === 'ios') await addPassFile(pass);
  else await openAddress(pass);
}
