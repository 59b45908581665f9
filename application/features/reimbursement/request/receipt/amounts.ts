import { Mask, readAmount } from '@/core/utils';

/** In cents, as an amount's field shows what was typed. */
export const centsOf = (typed: string) => readAmount(Mask.currency(typed)) ?? 0;

/** "1234,56" */
export const sentAmount = (typed: string) => Mask.currency(typed).replaceAll('.', '');
