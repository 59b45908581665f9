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

export const useNetworkStatus = () => useSyncExternalStore(onNetworkStatus, networkStatus, networkStatus);
