import type { View } from 'react-native';

/** The picture is as sharp as on a phone, whatever screen the browser has. */
const SCALE = 3;

export async function withPicture<Result>(view: View, handOver: (uri: string) => Promise<Result>): Promise<Result> {
  const { domToPng } = await import('modern-screenshot');
  return handOver(await domToPng(view as unknown as HTMLElement, { scale: SCALE }));
}
