import { useEffect, useRef } from 'react';

import { readAmount } from '@/core/utils';

import { isAmount, isNumber, shownText, type FieldMask } from './masks';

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

/**
 * Reads what changed an amount or a number. Typed digits fill an amount from the right; a pasted "350" is whole, and no
 * "3,50". In "1234/2026" the sign has left the field before the second number begins.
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
    return isPasted ? String(centsIn(pasted)) : text;
  };
  return (text: string) => {
    if (!isAmount(mask) && !isNumber(mask)) return text;
    const meant = read(text);
    last.current = [isNumber(mask) ? meant : text, shownText(meant, mask)];
    return meant;
  };
}
