import { Platform } from 'react-native';

/**
 * Android's dialler expects the 0 of a long-distance call inside the parentheses: (085) 3254-0000. Texts of another
 * form stay as they are.
 */
export const forDialler = (text: string, system: string = Platform.OS): string =>
  system === 'android' ? text.replace(/^\((?=\d{2}\))/, '(0') : text;

/** The link that dials a number. The area code may be written with or without parentheses. */
export const phoneAddress = (number: string, system?: string): string =>
  `tel:${forDialler(number.replace(/\s/g, '').replace(/^([1-9]\d)(?=\d{4,5}-?\d{4}$)/, '($1)'), system)}`;
