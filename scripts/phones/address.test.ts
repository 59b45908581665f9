import type { NetworkInterfaceInfo } from 'node:os';

import { addressFor } from './address';

const address = (text: string, family = 'IPv4') => [{ address: text, family } as NetworkInterfaceInfo];

test('phones find the back end behind the port that brings them the app', () => {
  const networks = {
    lo0: address('127.0.0.1'),
    bridge100: address('192.168.64.1'),
    en0: [...address('fe80::1', 'IPv6'), ...address('192.168.0.7')],
  };
  expect(addressFor('ios', 8081, networks)).toBe('192.168.0.7:8081');
  expect(addressFor('ios', 8081, { lo0: networks.lo0 })).toBe('127.0.0.1:8081');
  expect(addressFor('android', 8090, networks)).toBe('127.0.0.1:8090');
});
