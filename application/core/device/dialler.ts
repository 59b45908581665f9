import { Platform } from 'react-native';

/** Android's dialler wants the 0 of a long-distance call inside the parentheses: (085) 3254-0000. Other texts stay. */
export const forDialler = (text: string, system: string = Platform.OS): string =>
  system === 'android' ? text.replace(/^\((?=\d{2}\))/, '(0') : text;

/** The link that dials a number, written with parentheses around its area code or without. */
export const phoneAddress = (number: string, system?: string): string =>
  `tel:${forDialler(number.replace(/\s/g, '').replace(/^([1-9]\d)(?=\d{4,5}-?\d{4}$)/, '($1)'), system)}`;
