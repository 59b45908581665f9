export { i18nInstance, registerTexts, t, translate } from './dictionary';
export type { TextKey } from './keys';
export { Trans } from './Trans';
