import { showedNewView } from '@/core/feedback';

import { record } from './recorded';

export async function canOpenAddress(url: string): Promise<boolean> {
  return /^(https?|mailto|tel):/i.test(url);
}

/** Addresses that stand in for the operator's own lead nowhere; the sandbox has a page for each. */
function reachable(url: string) {
  const { hostname, pathname, search } = new URL(url);
  if (!hostname.endsWith('.example')) return url;
  return `/sandbox/pages/${pathname.split('/').findLast(Boolean) ?? 'site'}${search}`;
}

export async function openAddress(url: string): Promise<void> {
  showedNewView();
  record('links', url);
  // Addresses come from the back end too: one that starts with "javascript:" must not run in the page.
  if (await canOpenAddress(url)) window.open(reachable(url), '_blank', 'noopener');
}
