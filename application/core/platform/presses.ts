import Pressability from 'react-native/Libraries/Pressability/Pressability';

/**
 * Lets a touch press nothing while `isHeld` says so; scrolling, which is the phone's own, goes on. Whoever took the touch by
 * the app's means would take the scrolling, too: so it is each button that declines.
 */
export function holdPresses(isHeld: () => boolean): void {
  const { prototype } = Pressability;
  const { configure } = prototype;
  prototype.configure = function configureHeld(config) {
    const disabled = { get: () => isHeld() || config.disabled, enumerable: true };
    configure.call(this, Object.defineProperty({ ...config }, 'disabled', disabled));
  };
}
