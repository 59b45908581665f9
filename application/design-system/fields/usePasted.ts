import { useEffect, useRef } from 'react';

import { readAmount } from '@/core/utils';

import { isAmount, isDate, isEmail, isNumber, shownText, type FieldMask } from './masks';

/** What was typed or pasted into the text before to make this one of it, with or without a selection. */
export function addedTo(before: string, text: string) {
  const shorter = Math.min(text.length, before.length);
  let start = 0;
  while (start < shorter && text[start] === before[start]) start++;
  let end = 0;
  while (end < shorter - start && text.at(-1 - end) === before.at(-1 - end)) end++;
  return text.slice(start, text.length - end);
}

/** The cents of a pasted text. In "R$ 350,00 em 2x" they stand behind the sign; several amounts are none. */
function centsIn(text: string) {
  const [amount, another] = text.match(/R\$\s*\d([\d.,]*\d)?/g) ?? text.match(/\d([\d.,]*\d)?/g) ?? [];
  return (another === undefined && readAmount(amount)) || 0;
}

/** "10/5/1980", as it is typed key by key. */
function dayIn(text: string) {
  const [, day, month, year] = /^\D*(\d\d?)\D+(\d\d?)\D+(\d{4})\D*$/.exec(text) ?? [];
  return day && month && year ? `${day.padStart(2, '0')}/${month.padStart(2, '0')}/${year}` : undefined;
}

/** "Ana @ gmail.com.", as it is dictated or copied out of a sentence. */
const emailIn = (text: string) =>
  text.includes('@') ? text.replace(/\s*([@.])\s*/g, '$1').replace(/[.,;]+\s*$/, '') : undefined;

/**
 * Reads what changed an amount, a number, a date or an e-mail address. Typed digits fill an amount from the right; a pasted
 * "350" is whole, and no "3,50". In "1234/2026" the sign has left the field before the second number begins.
 */
export function usePasted(shown: string, mask?: FieldMask) {
  // Phones tell of the next key before the field shows what became of the last one.
  const last = useRef<string[]>([]);
  const isEmpty = shown === shownText('', mask);
  useEffect(() => {
    // The form may have emptied the field for the next entry, which can be the same once more.
    if (isEmpty) last.current = [];
  }, [isEmpty]);
  const read = (text: string) => {
    const [typed, kept] = last.current;
    if (isNumber(mask)) return kept === shown && text.startsWith(shown) ? typed + text.slice(shown.length) : text;
    const isPasted = ![shown, ...last.current].some((before) => addedTo(before, text).length <= 1);
    const pasted = text.startsWith(shown) ? text.slice(shown.length) : text;
    const meant = isAmount(mask) ? String(centsIn(pasted)) : isDate(mask) ? dayIn(pasted) : emailIn(text);
    return (isPasted && meant) || text;
  };
  return (text: string) => {
    if (!isAmount(mask) && !isNumber(mask) && !isDate(mask) && !isEmail(mask)) return text;
    const meant = read(text);
    last.current = [isNumber(mask) ? meant : text, shownText(meant, mask)];
    return meant;
  };
}
