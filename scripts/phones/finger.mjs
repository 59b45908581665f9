// A member's finger: it scrolls to what it wants to press, touches what lies on top there, and never holds quite still.
import { childrenOnScreen, isField, nameOf } from './nodes.mjs';

const marks = [
  ...['backgroundColor', 'testID', 'nativeID', 'accessible', 'focusable', 'transform', 'zIndex', 'opacity'],
  ...['borderWidth', 'borderTopWidth', 'borderBottomWidth', 'elevation', 'nativeBackgroundAndroid'],
];
/** Phones leave out views that only give others their places: nobody can touch them. */
const isThere = ({ name, props }) =>
  name !== 'RCTView' ||
  props.collapsable === false ||
  props.overflow === 'hidden' ||
  props.pointerEvents === 'box-only' ||
  marks.some((mark) => props[mark] !== undefined && props[mark] !== null) ||
  Object.keys(props).some((key) => /^on(?!Layout)/.test(key) && props[key]);

const layers = ['PortalHostView', 'Teleported'];

/** What a finger at this point touches: the deepest node that takes touches there. */
export function touchedAt({ screen, places, settings }, { x, y }) {
  const childrenOf = childrenOnScreen(screen);
  const visit = (node) => {
    const place = places.get(node.tag);
    const { pointerEvents, overflow, opacity } = node.props;
    if (!place || pointerEvents === 'none' || (settings.os === 'ios' && opacity === 0)) return undefined;
    const { left, top, width, height } = place;
    const isInside = x >= left && x < left + width && y >= top && y < top + height;
    if (!isInside && (overflow === 'hidden' || overflow === 'scroll')) return undefined;
    const children = pointerEvents === 'box-only' ? [] : [...childrenOf(node)];
    children.sort((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0));
    for (const child of children.reverse()) {
      const touched = visit(child);
      if (touched) return touched;
    }
    const takes = pointerEvents !== 'box-none' && !layers.includes(node.name) && isThere(node);
    return isInside && takes ? node : undefined;
  };
  return visit(screen);
}

const holds = (node, tag) => node.tag === tag || node.children.some((child) => holds(child, tag));
const isInside = (place, tag) => Boolean(place) && (place.node?.tag === tag || isInside(place.parent, tag));
const centreOf = ({ left, top, width, height }) => ({ x: left + width / 2, y: top + height / 2 });

export function createFinger({ settings, screen, keyboard, emit, pause }) {
  let held = {};
  /** What the app has given the finger to. */
  let taken;
  /** Where the finger was last. */
  let last = {};
  const end = () => settings.size.height - keyboard.height();
  /** The lists that something stands in, the nearest first. */
  function listsAround(node) {
    const lists = [];
    for (let at = screen.placeOf(node); at; at = at.parent)
      if (at.node?.props.overflow === 'scroll') lists.push(at.node);
    return lists;
  }
  /** Scrolls as far as it takes to have something in sight; whether that was needed. */
  function reach(node) {
    return listsAround(node).some((list) => {
      const { x, y } = centreOf(screen.placeOf(node));
      const { left, top, width, height } = screen.placeOf(list);
      const bottom = Math.min(top + height, end());
      const isSeen = x > left && x < left + width && y > top + 20 && y < bottom - 20;
      return !isSeen && screen.scrollBy(list, { x: x - left - width / 2, y: y - (top + bottom) / 2 });
    });
  }
  const tellerOf =
    ({ point, touched }) =>
    (event, by = { x: 0, y: 0 }) => {
      const at = { pageX: point.x + by.x, pageY: point.y + by.y, locationX: by.x, locationY: by.y };
      const touch = { ...at, identifier: 0, target: touched.tag, timestamp: Date.now() };
      const isOver = event === 'topTouchEnd' || event === 'topTouchCancel';
      emit(touched, event, { ...touch, touches: isOver ? [] : [touch], changedTouches: [touch] });
    };
  /** The app can keep the finger from lists. Those inside what has it never get it: only browsers let them. */
  const isFree = (list) => !taken || !(taken.isAlone || isInside(screen.placeOf(list).parent, taken.node.tag));
  return {
    /** Where a finger can touch this, or what is in its way. Nobody tries what still moves. */
    find(node) {
      if (keyboard.isMoving() || screen.isScrolling() || reach(node)) return { cover: 'what moves' };
      const point = centreOf(screen.placeOf(node));
      if (point.y > end()) return { cover: 'the keyboard' };
      const touched = touchedAt(screen.look(), point);
      if (!touched || !holds(node, touched.tag)) {
        held = {};
        return { cover: touched ? nameOf(touched) || touched.name : 'nothing that takes touches' };
      }
      const isHeld = held.tag === node.tag && held.x === point.x && held.y === point.y;
      if (!isHeld) held = { ...point, tag: node.tag, since: Date.now() };
      // Where the finger still is nobody presses what is new before they have read it: the app would take it for a double tap.
      const isUnderFinger = Math.hypot(point.x - last.x, point.y - last.y) < 50;
      if (Date.now() - held.since < (isUnderFinger ? 270 : 50)) return { cover: 'its own move' };
      return { point, touched };
    },
    async touch(place) {
      const tell = tellerOf(place);
      last = place.point;
      tell('topTouchStart');
      await pause(16);
      tell('topTouchMove', { x: 2, y: 2 });
      tell('topTouchEnd', { x: 2, y: 2 });
      if (isField(place.touched)) keyboard.enter(place.touched);
    },
    /** Touches the same place once more, whatever has come there. */
    async touchAgain() {
      const touched = touchedAt(screen.look(), last);
      if (touched) await this.touch({ point: last, touched });
      return touched;
    },
    /** Moves from there by so much. A list around it takes over, unless the app has taken the finger for itself. */
    async drag(place, { x = 0, y = 0 }) {
      const tell = tellerOf(place);
      tell('topTouchStart');
      for (let part = 0.1; part < 1.05; part += 0.1) {
        await pause(16);
        const by = { x: x * part, y: y * part };
        const lists = Math.hypot(by.x, by.y) > 8 ? listsAround(place.touched).filter(isFree) : [];
        if (lists.some((list) => screen.scrollBy(list, { x: -x, y: -y }))) return tell('topTouchCancel', by);
        tell('topTouchMove', by);
      }
      return tell('topTouchEnd', { x, y });
    },
    /** The app gives the finger to a node, or takes it away again. */
    give: (next) => (taken = next),
  };
}
