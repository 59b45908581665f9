import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';

/** Opens an address outside the app: browser, dialler, mail, as the address says. */
export async function openLink(url: string) {
  try {
    await openAddress(url);
  } catch (error) {
    SendError(error);
  }
}
