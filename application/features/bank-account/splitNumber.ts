import { Mask } from '@/core/utils';

/** "98765-4" is a number with its check digit, and so is "98765X". There is no digit before the dash is typed. */
export function splitNumber(typed: string): { number: string; digit?: string } {
  const [, number = typed, afterDash, x] = /^(.*\d)\s*(?:[-‐-―−/]\s*(.*)|(x)\s*)$/i.exec(typed) ?? [];
  const digit = afterDash ?? x;
  return { number, digit: digit === undefined ? undefined : Mask.checkDigit(digit) };
}
