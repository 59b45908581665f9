import { useEffect, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

export type SourceProps = {
  /** what covers the window */
  layer: RefObject<View | null>;
  isActive: boolean;
  children: ReactNode;
};

/** Milliseconds between two looks at where the page stands. Nobody presses sooner what has just moved. */
const INTERVAL = 30;

/**
 * Stands around an overlay where it is written. Phones draw it elsewhere, but measure from here, by a distance that they
 * note once. When the page moves, as it does with the keyboard, they would look for its buttons beside them and drop each
 * press: so this moves back.
 */
export function Source({ layer, isActive, children }: SourceProps) {
  const [place, setPlace] = useState({ left: 0, top: 0 });
  useEffect(() => {
    if (!isActive) return undefined;
    const look = () =>
      layer.current?.measure((_x, _y, width, _height, x, y) => {
        // Nothing has a place while another screen is in front.
        if (!width || (Math.abs(x) < 1 && Math.abs(y) < 1)) return;
        setPlace(({ left, top }) => ({ left: left - x, top: top - y }));
      });
    const timer = setInterval(look, INTERVAL);
    return () => clearInterval(timer);
  }, [layer, isActive]);
  return (
    <View collapsable={false} style={[styles.source, place]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ source: { position: 'absolute' } });
