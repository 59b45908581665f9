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
let waiting: (() => void)[] = [];
NetInfo.addEventListener(({ isConnected }) => {
  clearTimeout(loss);
  if (isConnected !== false) {
    waiting.forEach((go) => go());
    waiting = [];
  }
  if (status && isConnected === false) loss = setTimeout(change, 700, false);
  else change(isConnected);
});

export const networkStatus = (): NetworkStatus => status;

export function onNetworkStatus(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Waits where there is no network, also in the moment before its loss is told. */
export async function untilConnected(): Promise<void> {
  const { isConnected } = await NetInfo.fetch();
  if (isConnected === false) await new Promise<void>((go) => waiting.push(go));
}

export const useNetworkStatus = () => useSyncExternalStore(onNetworkStatus, networkStatus, networkStatus);
