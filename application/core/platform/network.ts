import NetInfo from '@react-native-community/netinfo';
import { useSyncExternalStore } from 'react';

/** Whether the phone is connected. Null until that is known. */
export type NetworkStatus = boolean | null;

let status: NetworkStatus = null;
const listeners = new Set<() => void>();

const change = (next: NetworkStatus) => {
  if (next === status) return;
  status = next;
  listeners.forEach((listener) => listener());
};

// When a phone changes from one network to another, it has none for a moment. Nobody may lose a half-filled form by
// that, so a loss counts only after a while.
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

/** Waits until there is a network. It also waits if the network has just gone and the app has not yet been told. */
export async function untilConnected(): Promise<void> {
  const { isConnected } = await NetInfo.fetch();
  if (isConnected === false) await new Promise<void>((go) => waiting.push(go));
}

export const useNetworkStatus = () => useSyncExternalStore(onNetworkStatus, networkStatus, networkStatus);
