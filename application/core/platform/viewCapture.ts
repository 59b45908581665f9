import type { View } from 'react-native';

/** Draws a view, whole and in full sharpness, into a PNG file, and says where that is. */
export async function captureView(view: View): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' });
}
