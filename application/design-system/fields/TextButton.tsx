import { useEffect, useRef } from 'react';
import { Pressable, type GestureResponderEvent, type PressableProps } from 'react-native';

const wait = 500;

/** Acts once, half a second after the last of several quick presses. */
export function TextButton({ onPress, ...others }: PressableProps) {
  const latest = useRef(onPress);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = onPress;
  }, [onPress]);

  const press = (event: GestureResponderEvent) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => latest.current?.(event), wait);
  };
  return <Pressable role="button" onPress={press} {...others} />;
}
