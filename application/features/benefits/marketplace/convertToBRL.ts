import { Mask } from '@/core/utils';

/** An amount in centavos as it is written in Brazil; sign and number stay on one line. */
export const convertToBRL = (centavos: number) => `R$\u00a0${Mask.currency(String(Math.round(centavos)))}`;
