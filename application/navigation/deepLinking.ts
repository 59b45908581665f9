// Addresses from outside the app. Everybody may ask for them; the shell, which knows the app's addresses, answers.
export const deepLinking = {
  /** Opens the address that waits for the member to be able to follow it, if there is one. */
  onOpenDeepLinkingUrl: async (): Promise<void> => undefined,
  /** Whether an address from outside opened the screen that the member sees. */
  arrivedByDeepLinking: async (): Promise<boolean> => false,
};
export const useDeepLinking = () => deepLinking;

/** The shell hands down what knows the app's addresses. */
export function connectDeepLinking(operations: typeof deepLinking): void {
  Object.assign(deepLinking, operations);
}
