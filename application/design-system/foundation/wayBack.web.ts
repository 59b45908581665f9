import type { HostInstance } from 'react-native';

export const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex="0"]';

/** By which ways the member came into a drawer or dialog. */
const ways = new WeakMap<Element, Element[]>();
let pressed: Element[] = [];

/** An element and, inside a drawer or dialog, what had led there. Where nothing has the focus, no way leads back. */
export function wayFrom(element: Element | null): Element[] {
  if (!element || element === document.body) return [];
  const layer = element.closest('[role="dialog"]');
  return [element, ...((layer && ways.get(layer)) ?? [])];
}

/** All that an element stands in, from the inside. It tells where that was once the element has gone. */
export function placesOf(element?: Element): Element[] {
  const around = element?.parentElement;
  return around && around !== document.body ? [around, ...placesOf(around)] : [];
}

/** Keeps the way back from a drawer or dialog. */
export const keepWay = (layer: Element, way: Element[]): void => void ways.set(layer, way);

/** The first on the way back that is still there to see. */
export const backBy = (way: readonly (Element | HostInstance)[]) =>
  way.find(
    (one) => (one as Element).checkVisibility({ visibilityProperty: true }) && !(one as Element).matches(':disabled'),
  ) as (HTMLElement & HostInstance) | undefined;

function note(event: Event) {
  if (event instanceof KeyboardEvent && event.key !== 'Enter' && event.key !== ' ') return;
  const found = (event.target as Element).closest(FOCUSABLE);
  if (found) pressed = wayFrom(found);
}
document.addEventListener('click', note, true);
document.addEventListener('keydown', note, true);

/** Browsers tell by themselves. */
export const notesPresses = {};

/** Where a press leads nowhere that anybody comes back from. */
export const forgetPress = (): void => void (pressed = []);

/** What the member has pressed last, and by which ways they had come there. */
export const lastPressed = () => pressed as unknown as readonly HostInstance[];
