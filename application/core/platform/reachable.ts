/**
 * The operator's real addresses are still unknown, and their stand-ins lead nowhere. In browsers the sandbox has a page
 * for each of them.
 */
export function reachable(url: string): string {
  const { hostname, pathname, search } = new URL(url);
  if (!hostname.endsWith('.example')) return url;
  return `/sandbox/pages/${pathname.split('/').findLast(Boolean) ?? 'site'}${search}`;
}
