import type { HostInstance } from 'react-native';

import { openOverlays } from '@/navigation/openOverlays';

/** The ways back from what is open: what was pressed for it and, inside another one, what was pressed for that. */
const ways = new Map<symbol, HostInstance[]>();
let pressed: HostInstance[] = [];

/**
 * For the view around the whole app. Android's screen reader presses by a click of its own and says on what; of a finger,
 * as that of an iPhone's reader, nobody learns which button it has found.
 */
export const notesPresses = {
  onClickCapture({ target }: { target: HostInstance }) {
    const around = openOverlays.entered().at(-1);
    pressed = [target, ...((around && ways.get(around)) ?? [])];
  },
};

/** Where a press leads nowhere that anybody comes back from. */
export const forgetPress = (): void => void (pressed = []);

/** What the member has pressed last, and by which ways they had come there. */
export const lastPressed = (): readonly HostInstance[] => pressed;

/** Keeps the way back from what a press has opened, until it is closed. */
export function keepWay(id: symbol, way: readonly HostInstance[]): () => void {
  ways.set(id, [...way]);
  return () => void ways.delete(id);
}

/** The first on the way back that is still there. */
export const backBy = (way: readonly HostInstance[]): HostInstance | undefined =>
  way.find((view) => (view as unknown as { isConnected?: boolean }).isConnected);
