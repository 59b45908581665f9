import { useRef, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLock } from './useLock';

interface Props {
  isSending: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A form on a page with other things: what is sent from it locks it alone, as `<Layout isBusy>` locks a whole screen. */
export function SendingArea({ isSending, style, children }: Props) {
  const area = useRef<View>(null);
  useLock(area, isSending);
  return (
    <View ref={area} aria-hidden={isSending} style={[style, isSending && styles.locked]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ locked: { pointerEvents: 'none' } });
