import { showedNewView } from '@/core/feedback';

import { reachable } from './reachable';
import { record } from './recorded';

export async function canOpenAddress(url: string): Promise<boolean> {
  return /^(https?|mailto|tel):/i.test(url);
}

/** On phones this address opens the chat's app. Browsers need the address of its page instead. */
const pageOf = (url: string) => url.replace(/^whatsapp:\/\/send\?phone=/, 'https://wa.me/');

export async function openAddress(address: string): Promise<void> {
  showedNewView();
  const url = pageOf(address);
  record('links', url);
  // Addresses also come from the back end. One that begins with "javascript:" must not run inside the page.
  if (await canOpenAddress(url)) window.open(reachable(url), '_blank', 'noopener');
}
