// How much room a text takes on a phone, by the app's own fonts.
import { existsSync, readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import * as harfbuzz from 'harfbuzzjs';

import { root } from '../lib.mjs';

export const usualFont = 'SourceSansPro-Regular';
const pathOf = (name) => resolve(root, 'application/assets/fonts', `${name}.ttf`);
const fonts = new Map();

/** A font whose letter is 1 high: how high its lines are, and how wide its words. */
function fontOf(name) {
  if (fonts.has(name)) return fonts.get(name);
  const file = readFileSync(existsSync(pathOf(name)) ? pathOf(name) : pathOf(usualFont));
  const face = new harfbuzz.Face(new harfbuzz.Blob(file));
  const font = new harfbuzz.Font(face);
  const { ascender, descender } = font.hExtents();
  const head = Buffer.from(face.referenceTable('head'));
  const widths = new Map();
  const widthOf = (word) => {
    if (!widths.has(word)) {
      const buffer = new harfbuzz.Buffer();
      buffer.addText(word);
      buffer.guessSegmentProperties();
      harfbuzz.shape(font, buffer);
      const width = buffer.getGlyphPositions().reduce((sum, { xAdvance }) => sum + xAdvance, 0);
      widths.set(word, width / face.upem);
    }
    return widths.get(word);
  };
  const line = (ascender - descender) / face.upem;
  // Android leaves room above the first line and below the last one for the highest letter that there is.
  const rest = (head.readInt16BE(42) - head.readInt16BE(38)) / face.upem - line;
  fonts.set(name, { widthOf, line, rest });
  return fonts.get(name);
}

const inherited = [
  ...['fontFamily', 'fontSize', 'lineHeight', 'letterSpacing', 'maxFontSizeMultiplier', 'allowFontScaling'],
  ...['textTransform', 'textDecorationLine', 'color'],
];
const changes = { uppercase: 'toLocaleUpperCase', lowercase: 'toLocaleLowerCase' };

/** The pieces of a text, each with the style that it has from those around it. */
function piecesOf(node, around = { fontFamily: usualFont, fontSize: 14 }) {
  if (node.name === 'RCTRawText') {
    const text = String(node.props.text ?? '');
    const change = changes[around.textTransform];
    return [{ text: change ? text[change]('pt-BR') : text, style: around }];
  }
  const style = Object.fromEntries(inherited.map((key) => [key, node.props[key] ?? around[key]]));
  return node.children.flatMap((child) => piecesOf(child, style));
}

/** By how much the member's choice of letters changes these. */
export const scaleOf = ({ allowFontScaling, maxFontSizeMultiplier: most }, letters) =>
  allowFontScaling === false ? 1 : most >= 1 ? Math.min(letters, most) : letters;

/** Where a line may end: at blanks, and after a hyphen or slash that no number follows. */
const blanks = /(\n|[^\S\n\u00a0\u202f]+)/;
const afterHyphen = /(?<=[/–—-])(?=[^\d/–—-])/;
const widthOf = (spans) => spans.reduce((sum, { width }) => sum + width, 0);
const lettersOf = (spans) =>
  spans.flatMap(({ text, look }) =>
    [...text].map((letter) => ({
      text: letter,
      width: fontOf(look.font).widthOf(letter) * look.size + look.space,
      look,
    })),
  );

/**
 * A text as it stands where it may be as wide as `room`: its `lines`, each with its `spans`, and the `width` and `height` that
 * it takes; whether some lines are left out (`isCut`), and the first word that fits into none (`broken`).
 */
export function writeText(node, room, { os, letters }) {
  const lines = [{ spans: [], height: 0 }];
  let word = [];
  let blank = [];
  let broken;
  let rest = 0;
  const endWord = () => {
    const width = widthOf(word);
    if (lines.at(-1).spans.length > 0 && widthOf([...lines.at(-1).spans, ...blank, ...word]) > room + 0.1) {
      lines.push({ spans: [], height: lines.at(-1).height });
      blank = [];
    }
    const isLong = width > room + 0.5;
    if (isLong) broken ??= word.map(({ text }) => text).join('');
    lines.at(-1).spans.push(...blank);
    // The letters of a word that is too long go on in further lines.
    for (const part of isLong && room > 0 ? lettersOf(word) : word) {
      if (isLong && widthOf([...lines.at(-1).spans, part]) > room) lines.push({ ...lines.at(-1), spans: [] });
      lines.at(-1).spans.push(part);
    }
    word = [];
    blank = [];
  };
  for (const { text, style } of piecesOf(node)) {
    const font = fontOf(style.fontFamily);
    const scale = scaleOf(style, letters);
    const size = style.fontSize * scale;
    const space = (style.letterSpacing ?? 0) * scale;
    const height = style.lineHeight ? style.lineHeight * scale : size * font.line;
    if (os === 'android' && !style.lineHeight) rest = Math.max(rest, size * font.rest);
    const look = { size, space, font: style.fontFamily, colour: style.color, line: style.textDecorationLine };
    const spanOf = (part) => ({ text: part, width: font.widthOf(part) * size + part.length * space, look });
    text.split(blanks).forEach((part, place) => {
      if (place % 2 === 0) {
        part.split(afterHyphen).forEach((piece, at) => {
          if (at > 0) endWord();
          if (piece) word.push(spanOf(piece));
        });
      } else {
        if (word.length > 0) endWord();
        if (part !== '\n') blank.push(spanOf(part));
        else {
          lines.push({ spans: [], height });
          blank = [];
        }
      }
      lines.at(-1).height = Math.max(lines.at(-1).height, height);
    });
  }
  if (word.length > 0) endWord();
  const shown = lines.slice(0, node.props.numberOfLines || Infinity);
  return {
    lines: shown,
    width: Math.min(Math.max(...shown.map(({ spans }) => widthOf(spans))), room),
    height: shown.reduce((sum, line) => sum + line.height, 0) + rest,
    isCut: shown.length < lines.length,
    broken,
  };
}
