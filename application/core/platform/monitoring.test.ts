import { DdSdkReactNative } from '@datadog/mobile-react-native';

import { startMonitoring } from './monitoring';

jest.mock('@/core/settings', () => ({
  settings: { DD_CLIENT_TOKEN: 'token', DD_APPLICATION_ID: 'app', API_URL_V2: 'https://api.example' },
}));
jest.mock('@datadog/mobile-react-native', () => ({
  DdSdkReactNative: { initialize: jest.fn() },
  CoreConfiguration: jest.fn((_token, _environment, _consent, configuration) => configuration),
  PropagatorType: {},
  TrackingConsent: {},
}));

test('a request is monitored only when its address is known to name nobody', async () => {
  await startMonitoring();
  const { rumConfiguration } = jest.mocked(DdSdkReactNative.initialize).mock.lastCall![0];
  const isMonitored = (request?: { responseURL?: string }) =>
    rumConfiguration!.resourceEventMapper!({ resourceContext: request } as never) !== null;
  expect(isMonitored({ responseURL: 'https://api.example/v1/wallet' })).toBe(true);
  expect(isMonitored({ responseURL: 'https://api.example/v1/wallet?cdPessoa=5100010' })).toBe(false);
  // no answer came, as without a network
  expect(isMonitored({})).toBe(false);
  expect(isMonitored({ responseURL: '' })).toBe(false);
  // not sent by the app's own client
  expect(isMonitored()).toBe(false);
});
