import { useWindowDimensions } from 'react-native';

/** Whether letters are so large for the screen that small places cut them off. */
export function useLargeLetters() {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < 300;
}
