import { Mask } from '@/core/utils';

/**
 * "98765-4" is a number with its check digit, and so are "98765 4" and "98765X". Behind the dash or blank it is still to come.
 * In "013 00012345-6" three digits say what kind of account it is: they belong to its number.
 */
export function splitNumber(typed: string): { number: string; digit?: string } {
  const text = typed.replace(/^(\D*\d{3})\s+/, '$1');
  const [, number = text, afterDash, x, afterBlank] =
    /^(.*\d)(?:\s*[-‐-―−/]\s*(.*)|\s*(x)\s*|\s+(\d?)\s*)$/i.exec(text) ?? [];
  const digit = afterDash ?? x ?? afterBlank;
  return { number, digit: digit === undefined ? undefined : Mask.checkDigit(digit) };
}
