import NetInfo from '@react-native-community/netinfo';
import { useSyncExternalStore } from 'react';

/** Connected, not connected, or not yet known (null). */
export type NetworkStatus = boolean | null;

let status: NetworkStatus = null;
const listeners = new Set<() => void>();

NetInfo.addEventListener(({ isConnected }) => {
  if (isConnected === status) return;
  status = isConnected;
  listeners.forEach((listener) => listener());
});

export const networkStatus = (): NetworkStatus => status;

export function onNetworkStatus(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useNetworkStatus = () => useSyncExternalStore(onNetworkStatus, networkStatus, networkStatus);
