import { Mask } from '@/core/utils';

/** "98765-4" is a number with its check digit, and so are "98765 4" and "98765X". Behind the dash or blank it is still to come. */
export function splitNumber(typed: string): { number: string; digit?: string } {
  const [, number = typed, afterDash, x, afterBlank] =
    /^(.*\d)(?:\s*[-‐-―−/]\s*(.*)|\s*(x)\s*|\s+(\d?)\s*)$/i.exec(typed) ?? [];
  const digit = afterDash ?? x ?? afterBlank;
  return { number, digit: digit === undefined ? undefined : Mask.checkDigit(digit) };
}
