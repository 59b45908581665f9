import { record } from './recorded';

export async function canOpenAddress(url: string): Promise<boolean> {
  return /^(https?|mailto|tel):/i.test(url);
}

export async function openAddress(url: string): Promise<void> {
  record('links', url);
  // Addresses come from the back end too: one that starts with "javascript:" must not run in the page.
  if (await canOpenAddress(url)) window.open(url, '_blank', 'noopener');
}
