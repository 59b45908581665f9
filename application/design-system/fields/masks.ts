import { Mask } from '@/core/utils';

type Format = (text: string) => string;
export type MaskName = {
  [Name in keyof typeof Mask]: (typeof Mask)[Name] extends Format ? Name : never;
}[keyof typeof Mask];
/** A function from text to text, the name of one of the app's masks, or a pattern of signs and tests for one sign each. */
export type FieldMask = Format | MaskName | readonly (string | RegExp)[];

const formatOf = (mask: FieldMask): Format => {
  if (typeof mask === 'function') return mask;
  return typeof mask === 'string' ? (Mask[mask] as Format) : (text) => Mask.custom(text, [...mask]);
};

const removing: readonly Format[] = [Mask.numbers, Mask.checkDigit, Mask.cleanNonNumeric, Mask.cleanNumeric];

/** The text that the field shows for what the form holds. */
export const shownText = (value: unknown, mask?: FieldMask) => {
  const text = value === undefined || value === null ? '' : String(value);
  return mask ? formatOf(mask)(text) : text;
};

/** The form keeps what the member typed, except for the signs that a mask only takes away: nobody would see them. */
export const keptText = (typed: string, mask?: FieldMask) => {
  const format = mask && formatOf(mask);
  return format && removing.includes(format) ? format(typed) : typed;
};
