// What must not stand in a route's parameters, such as functions, documents and whole records, is kept here under an
// id.
const things = new Map<string, unknown>();
let last = 0;

export function carry(thing: unknown): string {
  const id = `c${(last += 1)}`;
  things.set(id, thing);
  return id;
}

/** Returns what `goTo` has handed to the screen. After a reload it is gone; then the screen should go back. */
export function carried<T>(params: { carried?: string } | undefined): T | undefined {
  return params?.carried ? (things.get(params.carried) as T | undefined) : undefined;
}

export function dropCarried(): void {
  things.clear();
}
