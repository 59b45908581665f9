/** What all that can be pressed has in common; React Native has no types for it. */
declare module 'react-native/Libraries/Pressability/Pressability' {
  interface Config {
    disabled?: boolean | null;
  }
  export default class Pressability {
    configure(config: Config): void;
  }
}
