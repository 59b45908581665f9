jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('react-native-webview', () => {
  const { View } = require('react-native');
  return { __esModule: true, default: View, WebView: View };
});
jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(async () => 'file:///shot.png') }));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: jest.fn(async () => ({ status: 'undetermined', granted: false })),
  requestPermissionsAsync: jest.fn(async () => ({ status: 'granted', granted: true })),
  addNotificationReceivedListener: jest.fn(() => ({ remove() {} })),
  dismissAllNotificationsAsync: jest.fn(async () => undefined),
}));
jest.mock('react-native-teleport', () => require('react-native-teleport/jest'));
// Texts are found by the hyphen that they are written with.
jest.mock('./application/design-system/foundation/Unbroken', () => ({ Unbroken: ({ children }) => children }));
// A feature brings its texts as it opens; a test may show any of its screens at once.
const fs = require('node:fs');
const rooms = fs.readdirSync(`${__dirname}/application/features`).map((name) => `features/${name}`);
for (const room of ['navigation', ...rooms]) {
  if (fs.existsSync(`${__dirname}/application/${room}/texts.ts`)) require(`./application/${room}/texts`);
}
jest.mock('@/core/platform/permissions', () => ({
  readPermission: async () => 'denied',
  askPermission: async () => 'denied',
}));
jest.mock('@/core/platform/objectDatabase', () => require('@/core/platform/objectDatabase.memory'));
// Tests read what was reported as journeys in the browser do: from globalThis.__recorded.
jest.mock('@/core/platform/analytics', () => require('@/core/platform/analytics.web'));
jest.mock('@/core/platform/crashReports', () => require('@/core/platform/crashReports.web'));
jest.mock('@/core/platform/httpMetrics', () => require('@/core/platform/httpMetrics.web'));
