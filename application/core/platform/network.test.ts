import NetInfo from '@react-native-community/netinfo';

import { networkStatus, onNetworkStatus } from './network';

const tell = (isConnected: boolean | null) =>
  jest.mocked(NetInfo.addEventListener).mock.calls.forEach(([listener]) => listener({ isConnected } as never));

test('a moment between two networks is no loss of the network', () => {
  jest.useFakeTimers();
  const seen: unknown[] = [];
  onNetworkStatus(() => seen.push(networkStatus()));
  tell(false);
  tell(true);
  tell(false);
  jest.advanceTimersByTime(500);
  tell(true);
  jest.advanceTimersByTime(5000);
  expect(seen).toEqual([false, true]);
  tell(false);
  jest.advanceTimersByTime(700);
  expect(seen).toEqual([false, true, false]);
});
