import type { View } from 'react-native';

/** As sharp as on a phone, whatever the browser's screen is. */
const SCALE = 3;

export async function captureView(view: View): Promise<string> {
  const { domToPng } = await import('modern-screenshot');
  return domToPng(view as unknown as HTMLElement, { scale: SCALE });
}
