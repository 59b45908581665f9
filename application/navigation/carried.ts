// What must not stand in a route's parameters (functions, documents, whole records) waits here under an id.
const things = new Map<string, unknown>();
let last = 0;

export function carry(thing: unknown): string {
  const id = `c${(last += 1)}`;
  things.set(id, thing);
  return id;
}

/** What `goTo` carried; gone after a reload, and a screen that finds it gone goes back. */
export function carried<T>(params: { carried?: string } | undefined): T | undefined {
  return params?.carried ? (things.get(params.carried) as T | undefined) : undefined;
}

export function dropCarried(): void {
  things.clear();
}
