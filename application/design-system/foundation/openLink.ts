import { runningTime } from '@/core/platform/foreground';
import { openAddress } from '@/core/platform/links';
import { SendError } from '@/core/reporting';

/** For so many milliseconds after a press the app may still be in front of what the press opens. */
const STILL_HERE = 1000;

let last = { url: '', at: -Infinity };

/**
 * Opens an address outside the app: browser, dialler, mail, as the address says. Somebody who taps twice, however slowly,
 * opens it once.
 */
export async function openLink(url: string) {
  const isAgain = url === last.url && runningTime() - last.at < STILL_HERE;
  if (isAgain) return;
  last = { url, at: runningTime() };
  try {
    await openAddress(url);
  } catch (error) {
    last = { url: '', at: -Infinity };
    SendError(error);
  }
}
