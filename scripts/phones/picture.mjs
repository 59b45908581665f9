// Draws what a phone shows as a page for a browser: every node a box at the place that the phone gives it.
import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';

import { root } from '../lib.mjs';
import { textInField } from './layout.mjs';
import { usualFont, writeText } from './letters.mjs';
import { childrenOnScreen, isField, isText } from './nodes.mjs';

const safe = (text) => String(text).replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/"/g, '&quot;');
const colourOf = (value) =>
  typeof value === 'number'
    ? `rgba(${(value >> 16) & 255},${(value >> 8) & 255},${value & 255},${(value >>> 24) / 255})`
    : undefined;
const styleOf = (values) =>
  Object.entries(values)
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.join(':'))
    .join(';');
const filesOf = (folder) => readdirSync(resolve(root, folder), { recursive: true }).map((name) => `${folder}/${name}`);
const urlOf = (path) => pathToFileURL(resolve(root, path)).href;

// ---- pictures: a bundle names them by what is left of their path
const keyOf = (path) =>
  path
    .replace(/(@\dx)?\.\w+$/, '')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');
const pictures = new Map(
  ['application', 'companies']
    .flatMap(filesOf)
    .filter((path) => /\.(png|jpe?g|webp)$/.test(path))
    .map((path) => [keyOf(path), urlOf(path)]),
);

/** Its own and those of the back end. */
function urlOfPicture(uri, { port }) {
  if (uri.startsWith('data:')) return uri;
  if (/^https?:/.test(uri)) return `http://127.0.0.1:${port}${new URL(uri).pathname}`;
  return pictures.get(keyOf(uri.replace(/^.*?\/(drawable-\w+|assets)\//, '')));
}

function pictureOf({ source, src, resizeMode = 'cover' }, settings) {
  const { uri = '' } = [source ?? src ?? []].flat()[0] ?? {};
  const url = urlOfPicture(uri, settings);
  const size = { stretch: '100% 100%', center: 'auto' }[resizeMode] ?? resizeMode;
  return url ? `url('${url}') center/${size} no-repeat` : '#dfe6f5';
}

// ---- boxes
const sides = ['Top', 'Right', 'Bottom', 'Left'];
const corners = { TopLeft: 'top-left', TopRight: 'top-right', BottomLeft: 'bottom-left', BottomRight: 'bottom-right' };

function bordersOf(props) {
  const lines = sides.flatMap((side) => {
    const width = props[`border${side}Width`] ?? props.borderWidth;
    const colour = colourOf(props[`border${side}Color`] ?? props.borderColor) ?? '#000';
    return width ? [[`border-${side.toLowerCase()}`, `${width}px ${props.borderStyle ?? 'solid'} ${colour}`]] : [];
  });
  const rounds = Object.entries(corners).map(([corner, name]) => {
    const radius = props[`border${corner}Radius`] ?? props.borderRadius;
    return [`border-${name}-radius`, typeof radius === 'number' ? `${radius}px` : radius];
  });
  return Object.fromEntries([...lines, ...rounds]);
}

function movesOf({ transform }) {
  const moves = (Array.isArray(transform) ? transform : []).flatMap(Object.entries);
  const unit = (name, by) => (typeof by === 'number' && name.startsWith('translate') ? 'px' : '');
  return moves.map(([name, by]) => `${name}(${by}${unit(name, by)})`).join(' ') || undefined;
}

const boxOf = (node, { x, y, width, height, scrolled }, settings) => ({
  left: `${x - scrolled.x}px`,
  top: `${y - scrolled.y}px`,
  width: `${width}px`,
  height: `${height}px`,
  background: node.name.includes('Image') ? pictureOf(node.props, settings) : colourOf(node.props.backgroundColor),
  opacity: node.props.opacity,
  'z-index': node.props.zIndex,
  transform: movesOf(node.props),
  overflow: isText(node) || ['hidden', 'scroll'].includes(node.props.overflow) ? 'hidden' : undefined,
  // What stands in something without height shows all the same, as buttons above a page's lower edge do.
  visibility: width < 1 || height < 1 ? 'hidden' : 'visible',
  ...bordersOf(node.props),
});

// ---- letters
function spanOf({ text, look }) {
  const style = styleOf({
    font: `${look.size}px '${look.font}'`,
    'letter-spacing': look.space ? `${look.space}px` : undefined,
    'text-decoration': look.line,
    color: colourOf(look.colour) ?? '#000',
  });
  return `<span style="${style}">${safe(text)}</span>`;
}

/** Line by line, as the phone breaks them. */
function drawText(node, text, place, settings) {
  const [top, right, bottom, left] = place.space;
  const { lines, isCut } = writeText(text, place.width - left - right, settings);
  const drawn = lines.map(({ spans, height }, at) => {
    const end = isCut && at === lines.length - 1 ? '…' : '';
    return `<p style="height:${height}px;line-height:${height}px">${spans.map(spanOf).join('')}${end}</p>`;
  });
  const { textAlign, textAlignVertical } = node.props;
  const align = { center: 'center', right: 'end' }[textAlign] ?? 'start';
  const isHigh = isText(node) ? textAlignVertical !== 'center' : node.props.multiline;
  const style = styleOf({
    position: 'absolute',
    inset: `${top}px ${right}px ${bottom}px ${left}px`,
    display: 'flex',
    'flex-direction': 'column',
    'align-items': align,
    'justify-content': isHigh ? 'start' : 'center',
  });
  return `<div style="${styleOf(boxOf(node, place, settings))}"><section style="${style}">${drawn.join('')}</section></div>`;
}

// ---- drawings
const paint = (value) => (value?.type === 0 ? colourOf(value.payload) : value ? '#888' : undefined);
const shapes = { Group: 'g', Path: 'path', Rect: 'rect', Circle: 'circle', Ellipse: 'ellipse', Line: 'line' };
const shapeNames = 'd x y width height rx ry cx cy r x1 y1 x2 y2 opacity'.split(' ');

function drawShape({ name, props, children }) {
  const shape = shapes[name.replace('RNSVG', '')];
  if (!shape) return '';
  const values = {
    ...Object.fromEntries(shapeNames.map((key) => [key, props[key]])),
    fill: props.fill === undefined && shape === 'g' ? undefined : (paint(props.fill) ?? 'none'),
    stroke: paint(props.stroke),
    'stroke-width': props.strokeWidth,
    'fill-opacity': props.fillOpacity,
    transform: Array.isArray(props.matrix) ? `matrix(${props.matrix.join(' ')})` : undefined,
  };
  const given = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return `<${shape} ${given.map(([key, value]) => `${key}="${value}"`).join(' ')}>${children.map(drawShape).join('')}</${shape}>`;
}

function drawDrawing(node, place, settings) {
  const { minX = 0, minY = 0, vbWidth = place.width, vbHeight = place.height } = node.props;
  const view = `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}" width="100%" height="100%"`;
  return `<div style="${styleOf(boxOf(node, place, settings))}"><svg ${view}>${node.children.map(drawShape).join('')}</svg></div>`;
}

/** The screen as a piece of a page. */
export function draw({ screen, places, settings, keyboard = 0 }) {
  const childrenOf = childrenOnScreen(screen);
  const drawNode = (node) => {
    const place = places.get(node.tag);
    if (!place || node.props.display === 'none') return '';
    if (isText(node)) return drawText(node, node, place, settings);
    if (isField(node)) return drawText(node, textInField(node), place, settings);
    if (node.name.startsWith('RNSVG')) return drawDrawing(node, place, settings);
    return `<div style="${styleOf(boxOf(node, place, settings))}">${childrenOf(node).map(drawNode).join('')}</div>`;
  };
  const { width, height } = settings.size;
  const keys = keyboard ? `<div class="keyboard" style="height:${keyboard}px"></div>` : '';
  return `<div class="phone" style="width:${width}px;height:${height}px">${drawNode(screen)}${keys}</div>`;
}

const framed = ({ title, drawing }) => `<section><h6>${safe(title)}</h6>${drawing}</section>`;

/** A page with a row of pictures, each a `{ title, drawing }`, for every phone. */
export const pageOf = (phones) => `<!doctype html><meta charset="utf-8"><style>
${filesOf('application/assets/fonts')
  .filter((path) => path.endsWith('.ttf'))
  .map((path) => `@font-face { font-family: '${/([^/]+)\.ttf$/.exec(path)[1]}'; src: url('${urlOf(path)}') }`)
  .join('\n')}
body { width: max-content; margin: 0; background: #777 }
main { display: flex; flex-wrap: wrap; gap: 12px; margin: 8px; max-width: 1920px }
h6 { margin: 0 0 2px; font: 12px '${usualFont}'; color: #fff }
p { margin: 0; white-space: pre; text-rendering: geometricPrecision }
.phone { position: relative; overflow: hidden; background: #fff }
.phone div { position: absolute; box-sizing: border-box; isolation: isolate }
.phone .keyboard { inset: auto 0 0; z-index: 1; background: #c8cbd2 }
</style>${phones.map((pictures) => `<main>${pictures.map(framed).join('')}</main>`).join('')}`;
