import { Linking } from 'react-native';

/** Opens an address outside the app: browser, dialler, mail, as the address says. */
export async function openLink(url: string) {
  await Linking.openURL(url).catch(() => undefined);
}
