import type { dictionaryObject } from '../brand';

/** What the app can say, room by room. Each feature adds its own texts to this type in its texts.ts. */
export interface Dictionary {
  shared: typeof dictionaryObject;
}

type Paths<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string | readonly string[] ? Key : `${Key}.${Paths<Texts[Key]>}`;
}[keyof Texts & string];

/** The dotted path of a text, as "COMMON.CONFIRM". */
export type TextKey = { [Room in keyof Dictionary]: Paths<Dictionary[Room]> }[keyof Dictionary];

/** What stands in for the placeholders of a text. */
export type TextValues = Record<string, string | number | undefined>;
