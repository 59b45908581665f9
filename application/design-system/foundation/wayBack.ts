import type { HostInstance } from 'react-native';

import { openOverlays } from '@/navigation/openOverlays';

/**
 * For each open drawer or dialog the buttons that led there: the one that opened it and, if that stood in another
 * drawer, the one that opened that.
 */
const ways = new Map<symbol, HostInstance[]>();
let pressed: HostInstance[] = [];

/**
 * For the view around the whole app: remembers what the member has pressed. Only Android's screen reader says which
 * button it presses. A finger, and the reader of an iPhone, only touch a place.
 */
export const notesPresses = {
  onClickCapture({ target }: { target: HostInstance }) {
    const around = openOverlays.entered().at(-1);
    pressed = [target, ...((around && ways.get(around)) ?? [])];
  },
};

/** Call this when a press has led to where nobody comes back from. */
export const forgetPress = (): void => void (pressed = []);

/** What the member has pressed last, followed by what had led them there. */
export const lastPressed = (): readonly HostInstance[] => pressed;

/** Keeps the way back from what a press has opened, until it is closed. */
export function keepWay(id: symbol, way: readonly HostInstance[]): () => void {
  ways.set(id, [...way]);
  return () => void ways.delete(id);
}

/** The first of these buttons that is still on the screen. */
export const backBy = (way: readonly HostInstance[]): HostInstance | undefined =>
  way.find((view) => (view as unknown as { isConnected?: boolean }).isConnected);
