import { Platform } from 'react-native';
import { rirudIvir } from './texts';

export { COMPANY_ID } from './companyId';
export * from './links';
export * from './phones';

export const COMPANY_NAME = 'Selvan';
/** The brand's name inside sentences. */
export const COMPANY_NAME_FOR_TEXTS = 'Corvane Valdorine';
export const COMPANY_DICTIONARY = 'rirudIvir';
export const DICTIONARY = rirudIvir;
export const CARD_ICON = 'corvane-logo';
export const LINK_SCHEME = 'rirudivir';

/** So many failed sign-ins of the same member lead to password recovery. */
export const LOGIN_ATTEMPT_NUMBER = 1;

export const ENABLE_DENTAL_BOOKING: boolean = true;
export const SHOW_FAQ: boolean = true;
export const SHOW_TELEHEALTH_VIDEO: boolean = true;
export const ENABLE_PUSH: boolean = true;
export const TREVANSE: boolean = true;
export const MEDICAL_GUIDE_FICTITIOUS_NAME: boolean = true;
export const BANNER_FLAG = Platform.OS === 'ios' ? 'iosCorvane' : 'androidCorvane';
