import { appBrandDicionary, dictionaryObject } from '../brand';
import type { TextKey, TextValues } from './keys';

type Text = string | readonly string[];
interface Texts {
  readonly [key: string]: Text | Texts;
}

function isText(value: Text | Texts): value is Text {
  return typeof value === 'string' || Array.isArray(value);
}

function collect(texts: Texts, into: Map<string, Text>, path = '') {
  for (const [key, value] of Object.entries(texts)) {
    if (isText(value)) into.set(path + key, value);
    else collect(value, into, `${path}${key}.`);
  }
  return into;
}

const brandTexts = collect(dictionaryObject, new Map());
const featureTexts = new Map<string, Text>();

/** Adds a feature's texts to the dictionary. Its `texts.ts` calls this when it is loaded. */
export function registerTexts(texts: Texts) {
  collect(texts, featureTexts);
}

function find(key: string) {
  return brandTexts.get(key) ?? featureTexts.get(key);
}

/** The text, or the list of texts, behind a key, before any values are put in. */
export function read(key: TextKey): Text {
  const text = find(key);
  if (text === undefined && __DEV__) {
    throw new Error(`The text "${key}" is not loaded: the feature has to import its texts.ts first.`);
  }
  return text ?? key;
}

/** Puts values in the place of "{{name}}" and the like. A value is put in whatever signs it contains, without spaces around it. */
export function fill(text: string, values: TextValues = {}) {
  return text.replace(/{{\s*(\w+)\s*}}/g, (_, name: string) => String(values[name] ?? '').replace(/^ +| +$/g, ''));
}

export function t(key: TextKey, options: { returnObjects: true }): readonly string[];
export function t(key: TextKey, values?: TextValues): string;
export function t(key: TextKey, options?: TextValues | { returnObjects: true }) {
  const text = read(key);
  return typeof text === 'string' ? fill(text, options as TextValues) : text;
}

/**
 * Use this where a text may be a key of the dictionary or a plain text, such as the messages of forms and names from
 * the back end.
 */
export function translate(keyOrText: string, values?: TextValues) {
  const text = find(keyOrText);
  return typeof text === 'string' ? fill(text, values) : keyOrText;
}

export const i18nInstance = { language: appBrandDicionary, t, translate };
