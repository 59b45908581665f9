import { Mask } from './masks';

// Amounts are counted in whole cents, because sums of fractions are inexact.

/**
 * Reads an amount in cents, from a number or from a text in the Brazilian or the English form. Undefined if it is no
 * amount.
 */
export function readAmount(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? Math.round(value * 100) : undefined;
  const text = typeof value === 'string' ? value.replace(/R\$|\s/g, '') : '';
  // Without a comma, a point separates the cents, unless three digits follow each point.
  const isBrazilian = text.includes(',') || /^-?\d{1,3}(\.\d{3})+$/.test(text);
  const plain = isBrazilian ? text.replace(/\./g, '').replace(',', '.') : text;
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? Math.round(Number(plain) * 100) : undefined;
}

/** Writes an amount as "R$ 1.234,50". The sign and the number are never parted by the end of a line. */
export function writeAmount(cents: number): string {
  const whole = Math.round(cents);
  return `${whole < 0 ? '-' : ''}R$\u00a0${Mask.currency(String(Math.abs(whole)))}`;
}
