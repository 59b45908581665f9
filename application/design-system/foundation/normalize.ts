import { Dimensions, PixelRatio, Platform } from 'react-native';

const { width, height } = Dimensions.get('window');
// a wide, low browser window must not make letters larger
const scale = Math.min(1, width / 420);

/** Makes letters smaller on small phones, never below 14 points. */
export function normalize(size: number) {
  if (width >= 320 && height > 667) return size;
  const scaled = Math.round(PixelRatio.roundToNearestPixel(size * scale));
  return Math.max(Platform.OS === 'android' ? scaled - 2 : scaled, Math.min(size, 14));
}
