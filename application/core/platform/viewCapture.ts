import { File } from 'expo-file-system';
import type { View } from 'react-native';

/** Draws a view, whole and in full sharpness, into a PNG file that is gone once it has been used. */
export async function withPicture<Result>(view: View, handOver: (uri: string) => Promise<Result>): Promise<Result> {
  const { captureRef } = await import('react-native-view-shot');
  const picture = new File(await captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' }));
  try {
    return await handOver(picture.uri);
  } finally {
    if (picture.exists) picture.delete();
  }
}
