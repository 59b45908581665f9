import { showedNewView } from '@/core/feedback';

import { reachable } from './reachable';
import { record } from './recorded';

export async function canOpenAddress(url: string): Promise<boolean> {
  return /^(https?|mailto|tel):/i.test(url);
}

/** The chat's own address opens its app, which phones have: for browsers there is a page. */
const pageOf = (url: string) => url.replace(/^whatsapp:\/\/send\?phone=/, 'https://wa.me/');

export async function openAddress(address: string): Promise<void> {
  showedNewView();
  const url = pageOf(address);
  record('links', url);
  // Addresses come from the back end too: one that starts with "javascript:" must not run in the page.
  if (await canOpenAddress(url)) window.open(reachable(url), '_blank', 'noopener');
}
