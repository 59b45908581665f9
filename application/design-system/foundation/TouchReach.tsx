import { View } from 'react-native';

const least = 44;

/**
 * Stands first inside a pressable whose drawing is smaller than a finger needs, and widens the area that answers:
 * `<Pressable …><TouchReach width={24} height={24} /><Icon size={24} … /></Pressable>`
 */
export function TouchReach({ width = least, height = least }: { width?: number; height?: number }) {
  const horizontal = Math.min(0, (width - least) / 2);
  const vertical = Math.min(0, (height - least) / 2);
  return (
    <View
      aria-hidden
      style={{ position: 'absolute', top: vertical, bottom: vertical, left: horizontal, right: horizontal }}
    />
  );
}
