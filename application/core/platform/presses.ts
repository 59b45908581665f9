import Pressability from 'react-native/Libraries/Pressability/Pressability';

/**
 * Makes all buttons ignore touches while `isHeld` returns true. Members can still scroll: an invisible view above the
 * screen would catch the touches, but would also stop the scrolling. So each button is disabled instead.
 */
export function holdPresses(isHeld: () => boolean): void {
  const { prototype } = Pressability;
  const { configure } = prototype;
  prototype.configure = function configureHeld(config) {
    const disabled = { get: () => isHeld() || config.disabled, enumerable: true };
    configure.call(this, Object.defineProperty({ ...config }, 'disabled', disabled));
  };
}
