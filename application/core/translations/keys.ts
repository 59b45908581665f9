import type { dictionaryObject } from '../brand';

/** The type of all texts. Each feature adds its own in its `texts.ts`. */
export interface Dictionary {
  shared: typeof dictionaryObject;
}

type Paths<Texts> = {
  [Key in keyof Texts & string]: Texts[Key] extends string | readonly string[] ? Key : `${Key}.${Paths<Texts[Key]>}`;
}[keyof Texts & string];

/** The path of a text in the dictionary, such as "COMMON.CONFIRM". */
export type TextKey = { [Room in keyof Dictionary]: Paths<Dictionary[Room]> }[keyof Dictionary];

/** The values for the placeholders of a text. */
export type TextValues = Record<string, string | number | undefined>;
