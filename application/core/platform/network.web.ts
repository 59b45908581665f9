import { useSyncExternalStore } from 'react';

export type NetworkStatus = boolean | null;

export const networkStatus = (): NetworkStatus => navigator.onLine;

export function onNetworkStatus(listener: () => void): () => void {
  addEventListener('online', listener);
  addEventListener('offline', listener);
  return () => {
    removeEventListener('online', listener);
    removeEventListener('offline', listener);
  };
}

export async function untilConnected(): Promise<void> {
  if (!navigator.onLine) await new Promise((go) => addEventListener('online', go, { once: true }));
}

export const useNetworkStatus = () => useSyncExternalStore(onNetworkStatus, networkStatus, networkStatus);
