import { createContext, useContext, useEffect, useMemo, useRef, type RefObject } from 'react';
import { Platform, TextInput, type ScrollView, type View } from 'react-native';

import { beginningOf, leadReader } from './leadReader';

interface Sight {
  scroll: RefObject<ScrollView | null>;
  /** Stands at the top of what scrolls. */
  start: RefObject<View | null>;
  /** What is wrong on the page, as far as it shows. */
  faults: Set<View>;
}

const SightContext = createContext<Sight | undefined>(undefined);

/** Points. So much of a thing has to be in view, and so much above it, because a message stands below its field. */
const seen = 96;
const above = 48;
const aboveFault = 160;
/** The least above a message: the field that it speaks of. */
const ownField = 72;
/** The hint of a field stands below it, and often the button that takes what was typed. */
const belowField = 96;
const aboveField = 24;

const placeOf = (view: Pick<View, 'measureInWindow'>) =>
  new Promise<{ top: number; height: number }>((resolve) => {
    view.measureInWindow((_left, top, _width, height) => resolve({ top, height }));
  });

/** Scrolls to the first of these, unless the member sees it already, and leads the screen reader to it. */
async function bringIntoSight({ scroll, start }: Sight, views: View[], { isFault = false, isRead = true }) {
  const list = scroll.current;
  const frame = list?.getNativeScrollRef?.();
  if (!list || !frame || !start.current) return;
  const [window, page, ...places] = await Promise.all([frame, start.current, ...views].map(placeOf));
  const shown = places.flatMap(({ top, height }, index) => (height > 0 ? { top, height, view: views[index] } : []));
  const [first] = shown.sort((one, other) => one.top - other.top);
  if (!window || !page || !first) return;
  const { top, height } = first;
  // The message rather than the part that it stands in, which may be so high that the message is out of sight.
  const [told = first] = shown.filter((one) => one.top < top + height).sort((one, other) => one.height - other.height);
  if (isRead && told.view) leadReader(beginningOf(told.view));
  const space = isFault ? aboveFault : above;
  // With the keyboard open, small phones have room for the field and its message, not for more.
  const end = told.top + (isFault ? Math.min(seen, told.height + 8) : seen);
  if (top - (isFault ? ownField : 0) >= window.top && end <= window.top + window.height) return;
  list.scrollTo({ y: Math.max(0, top - page.top - space, end - page.top - window.height), animated: true });
}

/** For the frame of a step, whose parts can come into sight by themselves. */
export function useSight(): Sight {
  const scroll = useRef<ScrollView>(null);
  const start = useRef<View>(null);
  return useMemo(() => ({ scroll, start, faults: new Set<View>() }), []);
}
export const SightProvider = SightContext;

/**
 * For a part of the page that the member should see as soon as it is there. Android leads the screen reader only to what
 * is `accessible`.
 */
export function useComesIntoSight(isThere: boolean) {
  const sight = useContext(SightContext);
  const view = useRef<View>(null);
  const isNew = useRef(false);
  useEffect(() => {
    // what a screen opens with is heard after its title
    if (isThere && sight && view.current) void bringIntoSight(sight, [view.current], { isRead: isNew.current });
    isNew.current = true;
  }, [isThere, sight]);
  return view;
}

/** For a message about a fault. */
export function useFaultInSight(isWrong: boolean) {
  const faults = useContext(SightContext)?.faults;
  const view = useRef<View>(null);
  useEffect(() => {
    const own = view.current;
    if (!isWrong || !own || !faults) return undefined;
    faults.add(own);
    return () => void faults.delete(own);
  }, [isWrong, faults]);
  return view;
}

/** Leads the member to the first fault with each turn, once all of them show. */
export function useFaultFinder(sight: Sight | undefined, turn: number) {
  useEffect(() => {
    if (sight && turn > 0) void bringIntoSight(sight, [...sight.faults], { isFault: true });
  }, [turn, sight]);
}

/** Once the keyboard has taken its room: iPhones leave the field that it was opened for under it. */
export async function bringFieldIntoSight(list: ScrollView | null) {
  // A browser sees to its fields itself.
  if (Platform.OS === 'web') return;
  const field = TextInput.State.currentlyFocusedInput();
  const frame = list?.getNativeScrollRef?.();
  // React Native's types forget this one.
  const page = (list as { getInnerViewRef?: () => View | null } | null)?.getInnerViewRef?.();
  if (!field || !frame || !page) return;
  // What comes or goes with the focus takes its place first.
  await Promise.resolve();
  const [window, start] = await Promise.all([frame, page].map(placeOf));
  field.measureLayout(page, (_left, top, _width, height) => {
    const now = window!.top - start!.top;
    // Its beginning and its end. If the field is higher than the room, what lies between is in sight as well.
    const ends = [top - aboveField, top + height + belowField - window!.height];
    const y = Math.max(0, Math.min(...ends), Math.min(now, Math.max(...ends)));
    if (y !== now) list?.scrollTo({ y, animated: true });
  });
}
