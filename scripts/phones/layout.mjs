// Where everything stands on a phone: its screen, laid out by React Native's own engine. Browsers do it otherwise.
import Yoga from 'yoga-layout';

import { writeText } from './letters.mjs';
import { childrenOnScreen, isField, isText } from './nodes.mjs';

const config = Yoga.Config.create();
config.setErrata(Yoga.ERRATA_ALL);
config.setPointScaleFactor(3);

// ---- styles
const capital = (name) => name[0].toUpperCase() + name.slice(1);
const numbers =
  'width height minWidth minHeight maxWidth maxHeight flex flexGrow flexShrink flexBasis aspectRatio'.split(' ');
const choices = {
  flexDirection: ['FlexDirection', 'FLEX_DIRECTION'],
  flexWrap: ['FlexWrap', 'WRAP'],
  justifyContent: ['JustifyContent', 'JUSTIFY'],
  alignItems: ['AlignItems', 'ALIGN'],
  alignSelf: ['AlignSelf', 'ALIGN'],
  alignContent: ['AlignContent', 'ALIGN'],
  overflow: ['Overflow', 'OVERFLOW'],
  display: ['Display', 'DISPLAY'],
  position: ['PositionType', 'POSITION_TYPE'],
};
const edges = {
  '': 'ALL',
  Left: 'LEFT',
  Right: 'RIGHT',
  Top: 'TOP',
  Bottom: 'BOTTOM',
  Start: 'START',
  End: 'END',
  Horizontal: 'HORIZONTAL',
  Vertical: 'VERTICAL',
};
const sides = { inset: 'ALL', left: 'LEFT', right: 'RIGHT', top: 'TOP', bottom: 'BOTTOM', start: 'START', end: 'END' };
const gaps = { gap: 'ALL', rowGap: 'ROW', columnGap: 'COLUMN' };
const isGiven = (value) => value !== undefined && value !== null;

function dress(box, props) {
  for (const name of numbers) if (isGiven(props[name])) box[`set${capital(name)}`](props[name]);
  for (const [name, [setter, group]] of Object.entries(choices)) {
    if (!props[name]) continue;
    const choice = props[name] === 'nowrap' ? 'NO_WRAP' : props[name].toUpperCase().replace(/-/g, '_');
    box[`set${setter}`](Yoga[`${group}_${choice}`]);
  }
  for (const [name, edge] of Object.entries(edges)) {
    const at = Yoga[`EDGE_${edge}`];
    if (isGiven(props[`margin${name}`])) box.setMargin(at, props[`margin${name}`]);
    if (isGiven(props[`padding${name}`])) box.setPadding(at, props[`padding${name}`]);
    if (isGiven(props[`border${name}Width`])) box.setBorder(at, props[`border${name}Width`]);
  }
  for (const [name, side] of Object.entries(sides))
    if (isGiven(props[name])) box.setPosition(Yoga[`EDGE_${side}`], props[name]);
  for (const [name, gap] of Object.entries(gaps))
    if (isGiven(props[name])) box.setGap(Yoga[`GUTTER_${gap}`], props[name]);
}

/** These fill what they stand in, whatever their style says. */
const filling = ['RNSScreen', 'PortalHostView', 'Teleported'];

// ---- what stands where
/** A field's text or, without one, its placeholder, as a text. */
export function textInField({ props }) {
  const text = (props.secureTextEntry && props.text?.replace(/./gs, '•')) || props.text || props.placeholder || ' ';
  const style = { ...props, ...(!props.text && { color: props.placeholderTextColor }) };
  const children = [{ name: 'RCTRawText', props: { text } }];
  return { name: 'RCTText', props: { ...style, numberOfLines: props.multiline ? 0 : 1 }, children };
}

const sizers = [
  [Yoga.MEASURE_MODE_EXACTLY, (_own, room) => room],
  [Yoga.MEASURE_MODE_AT_MOST, Math.min],
  [Yoga.MEASURE_MODE_UNDEFINED, (own) => own],
];
const sized = (own, room, mode) => sizers.find(([one]) => one === mode)[1](own, room);

const innerEdges = ['TOP', 'RIGHT', 'BOTTOM', 'LEFT'].map((edge) => Yoga[`EDGE_${edge}`]);

/**
 * The place of each `node` by its tag, parents first: `x` and `y` within its `parent`, its `width` and `height`, and the `space`
 * between its edges and what it holds.
 */
function measureAll(screen, settings) {
  const { width, height } = settings.size;
  const childrenOf = childrenOnScreen(screen);
  const build = (node) => {
    const box = Yoga.Node.create(config);
    dress(box, node.props);
    if (node.name === 'PortalView' || filling.includes(node.name)) box.setPositionType(Yoga.POSITION_TYPE_ABSOLUTE);
    if (filling.includes(node.name)) box.setPosition(Yoga.EDGE_ALL, 0);
    if (node.name === 'RNSScreenStackHeaderConfig') box.setDisplay(Yoga.DISPLAY_NONE);
    const text = isText(node) ? node : isField(node) ? textInField(node) : undefined;
    if (text) {
      box.setMeasureFunc((roomX, modeX, roomY, modeY) => {
        const own = writeText(text, modeX === Yoga.MEASURE_MODE_UNDEFINED ? Infinity : roomX, settings);
        return { width: sized(own.width, roomX, modeX), height: sized(own.height, roomY, modeY) };
      });
    }
    // What a drawing holds has places of its own.
    const children = node.name.startsWith('RNSVG') ? [] : childrenOf(node).map(build);
    children.forEach((child, at) => box.insertChild(child.box, at));
    countLeast(node, children);
    return { node, box, children };
  };
  const root = Yoga.Node.create(config);
  const built = build(screen);
  root.setWidth(width);
  root.setHeight(height);
  root.insertChild(built.box, 0);
  root.calculateLayout(width, height, Yoga.DIRECTION_LTR);

  const places = new Map();
  const read = ({ node, box, children }, parent) => {
    const { left: x, top: y, width: wide, height: high } = box.getComputedLayout();
    const space = innerEdges.map((edge) => box.getComputedPadding(edge) + box.getComputedBorder(edge));
    const place = { node, parent, x, y, width: wide, height: high, space };
    places.set(node.tag, place);
    children.forEach((child) => read(child, place));
  };
  read(built);
  root.freeRecursive();
  return places;
}

/** How far a node is moved from its place, which its neighbours don't notice. */
function moveOf({ node, width, height }) {
  const moves = Array.isArray(node.props.transform) ? node.props.transform : [];
  const sum = (name, size) =>
    moves.reduce((all, { [name]: by = 0 }) => all + (typeof by === 'number' ? by : (parseFloat(by) / 100) * size), 0);
  return [sum('translateX', width), sum('translateY', height)];
}

const still = { x: 0, y: 0 };

/**
 * Gives each place its `left` and `top` on the screen, after how far each list has been `scrolled`, by its tag; it keeps how far
 * the one around it is.
 */
export function placeAll(places, scrolled) {
  for (const place of places.values()) {
    const { left = 0, top = 0, node } = place.parent ?? {};
    const around = scrolled.get(node?.tag) ?? still;
    const [moveX, moveY] = moveOf(place);
    place.left = left + place.x + moveX - around.x;
    place.top = top + place.y + moveY - around.y;
    place.scrolled = around;
  }
}

/** React Native's engine is newer than its package: in a box as high as its content it counts the least height of what grows. */
function countLeast({ props }, children) {
  const growing = children.filter(({ node }) => node.props.flex > 0);
  const least = growing[0]?.node.props[props.flexDirection?.startsWith('row') ? 'minWidth' : 'minHeight'];
  if (growing.length === 1 && least > 0) growing[0].box.setFlexBasis(least);
}

/** The place of each node by its tag, as long as nothing is scrolled. */
export function layOut(screen, settings) {
  const places = measureAll(screen, settings);
  placeAll(places, new Map());
  return places;
}
