import { Mask } from './masks';

// Amounts are counted in whole cents: sums of fractions go astray.

/** The cents of a number, or of a text as Brazilians or machines write it. Nothing for what is no amount. */
export function readAmount(value: unknown): number | undefined {
  if (typeof value === 'number') return Number.isFinite(value) ? Math.round(value * 100) : undefined;
  const text = typeof value === 'string' ? value.replace(/R\$|\s/g, '') : '';
  // Without a comma a point is the decimal one, unless three digits follow each.
  const isBrazilian = text.includes(',') || /^-?\d{1,3}(\.\d{3})+$/.test(text);
  const plain = isBrazilian ? text.replace(/\./g, '').replace(',', '.') : text;
  return /^-?(\d+\.?\d*|\.\d+)$/.test(plain) ? Math.round(Number(plain) * 100) : undefined;
}

/** "R$ 1.234,50"; sign and number stay on one line. */
export function writeAmount(cents: number): string {
  const whole = Math.round(cents);
  return `${whole < 0 ? '-' : ''}R$\u00a0${Mask.currency(String(Math.abs(whole)))}`;
}
