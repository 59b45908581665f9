export { i18nInstance, registerTexts, t, translate } from './dictionary';
export type { TextKey } from './keys';
export { MarkedText, Trans } from './Trans';
