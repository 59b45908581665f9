/** For `refetchOnWindowFocus`: what came holds so long for a member who comes back to the app, and not just minutes. */
export const holdsFor =
  (time: number) =>
  ({ state }: { state: { dataUpdatedAt: number } }): boolean =>
    Date.now() - state.dataUpdatedAt > time;
