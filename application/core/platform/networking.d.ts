import 'react-native';

// React Native offers it, but has no types for it.
declare module 'react-native' {
  export const Networking: { clearCookies(done: (isDone: boolean) => void): void };
}
