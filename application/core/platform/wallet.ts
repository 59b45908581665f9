import { File, Paths } from 'expo-file-system';
import { Linking, Platform } from 'react-native';

const PASS_TYPE = 'pass.com.wallet.corvane';
const PASS_FILE = 'corvane.pkpass';

async function addPassFile(base64: string): Promise<void> {
  const { default: wallet } = await import('react-native-wallet-manager');
  const file = new File(Paths.cache, PASS_FILE);
  if (file.exists) file.delete();
  file.create();
  file.write(base64, { encoding: 'base64' });
  if (await wallet.hasPass(PASS_TYPE)) {
    await wallet.viewInWallet(PASS_TYPE);
    return;
  }
  await wallet.addPassFromUrl(file.uri).catch((error: { code?: string }) => {
    if (error.code !== 'USER_CANCELLED' && error.code !== 'PASS_ALREADY_EXISTS') throw error;
  });
}

/** Offers a member card's pass to the phone's wallet: on iOS a pass file in base64, on Android the link that saves it. */
export async function addToWallet(pass: string): Promise<void> {
  if (Platform.OS === 'ios') await addPassFile(pass);
  else await Linking.openURL(pass);
}
