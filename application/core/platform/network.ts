import NetInfo from '@react-native-community/netinfo';
import { useSyncExternalStore } from 'react';

/** Connected, not connected, or not yet known (null). */
export type NetworkStatus = boolean | null;

let status: NetworkStatus = null;
const listeners = new Set<() => void>();

const change = (next: NetworkStatus) => {
  if (next === status) return;
  status = next;
  listeners.forEach((listener) => listener());
};

// On its way from one network to another a phone has none for a moment. Nobody is to lose a half-filled form by that.
let loss: ReturnType<typeof setTimeout> | undefined;
NetInfo.addEventListener(({ isConnected }) => {
  clearTimeout(loss);
  if (status && isConnected === false) loss = setTimeout(change, 700, false);
  else change(isConnected);
});

export const networkStatus = (): NetworkStatus => status;

export function onNetworkStatus(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useNetworkStatus = () => useSyncExternalStore(onNetworkStatus, networkStatus, networkStatus);
