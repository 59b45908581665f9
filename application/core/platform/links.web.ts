import { showedNewView } from '@/core/feedback';

import { reachable } from './reachable';
import { record } from './recorded';

export async function canOpenAddress(url: string): Promise<boolean> {
  return /^(https?|mailto|tel):/i.test(url);
}

export async function openAddress(url: string): Promise<void> {
  showedNewView();
  record('links', url);
  // Addresses come from the back end too: one that starts with "javascript:" must not run in the page.
  if (await canOpenAddress(url)) window.open(reachable(url), '_blank', 'noopener');
}
