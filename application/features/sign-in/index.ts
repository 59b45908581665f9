import './texts';

export { ClientBox } from './components/ClientBox';
export { ActiveFingerPrint } from './active-fingerprint/ActiveFingerPrint';
export { RegisterAndTermsTextsAndLinks } from './components/RegisterAndTermsTextsAndLinks';
export { TermsModal } from './components/TermsModal';
export { WithoutConnectionModal } from './components/WithoutConnectionModal';
export { forgetFirstAccessTokens } from './firstAccessTokens';
export { LoginScreen } from './LoginScreen';
export { ForgotPasswordScreens, LoginTaggingEnum, ResetPasswordTaggingEnum, TermsStorage } from './names';
export { errorApiTreatment, extractUrlFromString } from './rules/refusals';
export { useLoginController } from './useLoginController';
