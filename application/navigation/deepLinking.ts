// For addresses from outside that open a screen of the app. All features may call these functions; `links.ts`, which
// knows the addresses, puts its own in their place.
export const deepLinking = {
  /** Opens the address that is waiting, if there is one and the member can follow it by now. */
  onOpenDeepLinkingUrl: async (): Promise<void> => undefined,
  /** Whether the screen that the member sees was opened by an address from outside. */
  arrivedByDeepLinking: async (): Promise<boolean> => false,
};
export const useDeepLinking = () => deepLinking;

/** Called by `links.ts` when the app starts. */
export function connectDeepLinking(operations: typeof deepLinking): void {
  Object.assign(deepLinking, operations);
}
