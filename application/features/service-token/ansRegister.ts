import { BrandsTypeEnum } from '@/core/brand';

/** The operators' registrations at the regulator. The numbers stand in until each operator supplies its own. */
export const ANS_REGISTER: Partial<Record<BrandsTypeEnum, string>> = {
  [BrandsTypeEnum.CORVANE]: '900001',
  [BrandsTypeEnum.RIRUDIVIR]: '900002',
  [BrandsTypeEnum.VEVIZAZIVO]: '900003',
  [BrandsTypeEnum.MORVELIA]: '900004',
  [BrandsTypeEnum.RLK]: '900005',
};
