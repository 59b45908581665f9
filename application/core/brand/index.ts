// The constants by which the brands of the group differ. Each brand's build brings its own values for the same names.
import { CARD_ICON, COMPANY_DICTIONARY, COMPANY_LINKS, COMPANY_NAME, DICTIONARY } from '@companies/RirudIvir/constants';

export * from '@companies/RirudIvir/constants';

export const BrandsTypeEnum = {
  DEFAULT: 'DEFAULT',
  CORVANE: 'Corvane',
  RLK: 'RLK',
  MORVELIA: 'Morvelia',
  VEVIZAZIVO: 'Orvik Minas',
  RIRUDIVIR: 'Selvan',
} as const;
export type BrandsTypeEnum = (typeof BrandsTypeEnum)[keyof typeof BrandsTypeEnum];

export const appBrand: BrandsTypeEnum = COMPANY_NAME;
export const appBrandIcon = CARD_ICON;
export const appBrandPlansLink = COMPANY_LINKS.PLANS_WEBSITE;
export const appBrandDicionary = COMPANY_DICTIONARY;
export const dictionaryObject = DICTIONARY;
