import NetInfo from '@react-native-community/netinfo';

import { networkStatus, onNetworkStatus, untilConnected } from './network';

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

test('a loss that is not told yet is waited for all the same', async () => {
  jest.useRealTimers();
  tell(true);
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as never);
  const back = jest.fn();
  const waiting = untilConnected().then(back);
  await new Promise((done) => setTimeout(done));
  expect(networkStatus()).toBe(true);
  expect(back).not.toHaveBeenCalled();
  tell(true);
  await waiting;
});
