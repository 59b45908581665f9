/** Addresses that stand in for the operator's own lead nowhere; in a browser the sandbox has a page for each. */
export function reachable(url: string): string {
  const { hostname, pathname, search } = new URL(url);
  if (!hostname.endsWith('.example')) return url;
  return `/sandbox/pages/${pathname.split('/').findLast(Boolean) ?? 'site'}${search}`;
}
