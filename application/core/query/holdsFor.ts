/**
 * A value for a query's `refetchOnWindowFocus`. When the member comes back to the app, the query is asked for again
 * only if its answer is older than `time` milliseconds, and not after the usual five minutes.
 */
export const holdsFor =
  (time: number) =>
  ({ state }: { state: { dataUpdatedAt: number } }): boolean =>
    Date.now() - state.dataUpdatedAt > time;
