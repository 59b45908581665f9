import { useEffect, useRef } from 'react';
import { Pressable, type GestureResponderEvent, type PressableProps } from 'react-native';

const wait = 500;

type TextButtonProps = PressableProps & {
  /** Given what carries a waiting press out at once, and nothing once it has acted. */
  onWait?: (act?: () => void) => void;
};

/** Acts once, half a second after the last of several quick presses. */
export function TextButton({ onPress, onWait, ...others }: TextButtonProps) {
  const latest = useRef(onPress);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = onPress;
  }, [onPress]);

  const press = (event: GestureResponderEvent) => {
    const act = () => {
      clearTimeout(timer.current);
      onWait?.();
      latest.current?.(event);
    };
    clearTimeout(timer.current);
    timer.current = setTimeout(act, wait);
    onWait?.(act);
  };
  return <Pressable role="button" onPress={press} {...others} />;
}
