/** The class by which React Native handles touches on everything that can be pressed. It comes without types. */
declare module 'react-native/Libraries/Pressability/Pressability' {
  interface Config {
    disabled?: boolean | null;
  }
  export default class Pressability {
    configure(config: Config): void;
  }
}
