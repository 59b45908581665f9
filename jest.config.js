/** @type {import('jest').Config} */
module.exports = {
  preset: process.env.JEST_PLATFORM === 'android' ? 'jest-expo/android' : 'jest-expo',
  setupFiles: ['./jest.setup.js'],
  setupFilesAfterEnv: ['./jest.after.js'],
  // longer than a test waits for something on the screen, so that a failure says what was missing
  testTimeout: 15_000,
  testMatch: ['<rootDir>/{application,companies,sandbox,scripts}/**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/application/$1', '^@companies/(.*)$': '<rootDir>/companies/$1' },
  // packages shipped untranspiled: everything that is React Native, plus the pure-ESM ones
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?/|expo(nent)?|@expo(nent)?/|@react-navigation/|react-native-svg|@tanstack/|@firebase/|firebase))',
  ],
};
