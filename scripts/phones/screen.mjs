// The screen of a phone: the tree that the app draws, laid out and scrolled, and what the app is told of it.
import { layOut, placeAll } from './layout.mjs';

const nowhere = { x: 0, y: 0, width: 0, height: 0, left: 0, top: 0 };
const isList = ({ name }) => name.includes('ScrollView');
const between = (value, least, most) => Math.min(Math.max(value, least), Math.max(most, least));

export function createScreen({ settings, insets, keyboard, copy, emit, later }) {
  const { os, size } = settings;
  let surface = [];
  let shown;
  /** How far each list is scrolled, by its tag. */
  const scrolled = new Map();
  /** What the app has been told of each place, by its tag. */
  const told = new Map();
  let scrolledAt = 0;
  /** Where each portal took its host to be, by its tag. */
  const noted = new Map();

  /** What shows now, and the place of each node by its tag. */
  function look() {
    if (!shown) {
      const [screen] = surface;
      shown = { screen, places: screen ? layOut(screen, settings) : new Map(), settings };
      if (screen) {
        placeAll(shown.places, scrolled);
        keepWithinEnds();
        notePortals();
      }
    }
    return shown;
  }
  const placeOf = ({ tag }) => look().places.get(tag) ?? nowhere;

  // ---- lists
  function endsOf({ node, width, height }) {
    const content = look().places.get(node.children[0]?.tag) ?? nowhere;
    return { x: Math.max(content.width - width, 0), y: Math.max(content.height - height, 0), content };
  }
  function tellScroll(place, event = 'topScroll') {
    const { node, width, height } = place;
    const { content } = endsOf(place);
    scrolledAt = Date.now();
    emit(node, event, {
      contentOffset: scrolled.get(node.tag) ?? { x: 0, y: 0 },
      contentSize: { width: content.width, height: content.height },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      layoutMeasurement: { width, height },
      velocity: { x: 0, y: 0 },
      zoomScale: 1,
      responderIgnoreScroll: true,
    });
  }
  /** Whether that moved it. */
  function scroll(node, { x, y }) {
    const place = placeOf(node);
    if (place === nowhere) return false;
    const ends = endsOf(place);
    const before = scrolled.get(node.tag) ?? { x: 0, y: 0 };
    const after = { x: between(x, 0, ends.x), y: between(y, 0, ends.y) };
    if (after.x === before.x && after.y === before.y) return false;
    scrolled.set(node.tag, after);
    placeAll(shown.places, scrolled);
    later(() => tellScroll(place), 0);
    return true;
  }
  function scrollBy(node, { x, y }) {
    const before = scrolled.get(node.tag) ?? { x: 0, y: 0 };
    return scroll(node, { x: before.x + x, y: before.y + y });
  }
  /** A list that has grown, or whose content has shrunk, slides back to its end. */
  function keepWithinEnds() {
    for (const [tag, offset] of scrolled) {
      const place = shown.places.get(tag);
      if (place) scroll(place.node, offset);
    }
  }

  // ---- portals
  /**
   * What stands in a portal is drawn in its host, but measured from the portal itself, which notes how far away the host is
   * whenever one of the two is laid out anew. Where the portal has been scrolled since, the two differ.
   */
  function notePortals() {
    for (const { node, parent, left, top } of shown.places.values()) {
      const portal = node.portal && shown.places.get(node.portal);
      if (!portal) continue;
      const frames = [portal, parent].flatMap(({ x, y, width, height }) => [x, y, width, height]).join();
      const last = noted.get(node.portal);
      const isAsked = os === 'ios' && last?.props !== portal.node.props;
      if (last?.frames === frames && !isAsked) continue;
      noted.set(node.portal, { frames, props: portal.node.props, x: left - portal.left, y: top - portal.top });
    }
  }
  /** How far beside its true place something is measured. */
  function slipOf(place) {
    if (!place) return { x: 0, y: 0 };
    const portal = place.node.portal && shown.places.get(place.node.portal);
    if (!portal) return slipOf(place.parent);
    const away = noted.get(place.node.portal);
    const { x, y } = slipOf(portal);
    return { x: x + portal.left + away.x - place.left, y: y + portal.top + away.y - place.top };
  }
  /** Where something stands in the whole of the page, as the code has it: neither scrolled nor moved. */
  function laidAt(place) {
    if (!place) return { x: 0, y: 0 };
    const { x, y } = laidAt(shown.places.get(place.node.portal) ?? place.parent);
    return { x: x + place.x, y: y + place.y };
  }
  function measured(node) {
    const place = placeOf(node);
    if (place === nowhere) return nowhere;
    const { x, y } = slipOf(place);
    return { ...place, left: place.left + x, top: place.top + y };
  }

  // ---- what the app is told
  function tellPlaces() {
    const { places } = look();
    const arrived = [];
    for (const { node, x, y, width, height } of places.values()) {
      const news = [x, y, width, height].join();
      const last = told.get(node.tag);
      if (last === news) continue;
      told.set(node.tag, news);
      if (!last) arrived.push(node);
      if (node.props.onLayout) emit(node, 'topLayout', { layout: { x, y, width, height } });
      if (node.name === 'RNCSafeAreaProvider')
        emit(node, 'topInsetsChange', { insets, frame: { x: 0, y: 0, ...size } });
      if (!last && node.name === 'RNCWebView') emit(node, 'topLoadingFinish', { url: '', title: '', loading: false });
    }
    keyboard.noteFields(({ tag }) => places.has(tag), arrived);
    keepFieldInSight();
  }
  let lastField;
  let lastRoom;
  let lastHeight;
  /** What phones do by themselves. */
  function keepFieldInSight() {
    const field = keyboard.focused() && look().places.get(keyboard.focused().tag);
    let list = field?.parent;
    while (list && !isList(list.node)) list = list.parent;
    const wasField = lastField;
    const wasRoom = lastRoom;
    const wasHeight = lastHeight;
    lastField = keyboard.focused()?.tag;
    lastRoom = list?.height;
    lastHeight = field?.height;
    if (!list) return;
    const above = field.top - list.top;
    const below = above + field.height - list.height;
    // They follow the caret to a new line.
    if (wasField === lastField && wasHeight < lastHeight) scrollBy(list.node, { x: 0, y: Math.max(below, 0) });
    // Both bring a field into sight that takes the keyboard over; Android also the one that it comes for.
    const isNew = wasField !== lastField && keyboard.height() > 0;
    if (!isNew && !(os === 'android' && wasRoom !== lastRoom)) return;
    // Of a field that is higher than the room, as much as fits.
    scrollBy(list.node, { x: 0, y: between(0, Math.min(above, below), Math.max(above, below)) });
  }

  return {
    look: () => ({ ...look(), keyboard: keyboard.height() }),
    placeOf,
    scrollBy,
    isScrolling: () => Date.now() - scrolledAt < 50,
    tree: () => surface,
    draw(set) {
      surface = set;
      shown = undefined;
      later(() => surface === set && tellPlaces(), 0);
    },
    command(node, name, values = []) {
      if (!isList(node)) return;
      const { x, y } = endsOf(placeOf(node));
      const end = node.props.horizontal ? { x, y: 0 } : { x: 0, y };
      const aim = { scrollTo: { x: values[0], y: values[1] }, scrollToEnd: end }[name];
      if (aim && scroll(node, aim) && values.at(-1)) later(() => tellScroll(placeOf(node), 'topMomentumScrollEnd'), 0);
    },
    measures: {
      isConnected: ({ tag }) => look().places.has(tag),
      measure(node, answer) {
        const { x, y, width, height, left, top } = measured(node);
        answer(x, y, width, height, left, top);
      },
      measureInWindow(node, answer) {
        const { left, top, width, height } = measured(node);
        answer(left, top, width, height);
      },
      measureLayout(node, other, _fail, answer) {
        const { width, height } = placeOf(node);
        const [at, from] = [node, other].map((one) => laidAt(look().places.get(one.tag)));
        answer(at.x - from.x, at.y - from.y, width, height);
      },
      getBoundingClientRect(node) {
        const { left, top, width, height } = measured(node);
        return copy([left, top, width, height]);
      },
    },
  };
}
