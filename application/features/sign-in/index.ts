import './texts';

export { ClientBox } from './components/ClientBox';
export { ActiveFingerPrint } from './active-fingerprint/ActiveFingerPrint';
export { RegisterAndTermsTextsAndLinks } from './components/RegisterAndTermsTextsAndLinks';
export { TermsModal } from './components/TermsModal';
export { forgetFirstAccessTokens } from './firstAccessTokens';
export { LoginScreen } from './LoginScreen';
export { ForgotPasswordScreens, ResetPasswordTaggingEnum, TermsStorage } from './names';
export { errorApiTreatment } from './rules/refusals';
export { useLoginController } from './useLoginController';
