import { File } from 'expo-file-system';
import type { View } from 'react-native';

/** Draws a whole view into a PNG file, as sharp as the screen. The file is deleted after `handOver` has used it. */
export async function withPicture<Result>(view: View, handOver: (uri: string) => Promise<Result>): Promise<Result> {
  const { captureRef } = await import('react-native-view-shot');
  const picture = new File(await captureRef(view, { format: 'png', quality: 1, result: 'tmpfile' }));
  try {
    return await handOver(picture.uri);
  } finally {
    if (picture.exists) picture.delete();
  }
}
