import './texts';

export { FingerPrintActiveModal, FingerPrintModal } from './components/FingerPrintModals';
export { BiometryReponsesTypes, STORAGE_KEYCHAIN, useFingerPrint } from './useFingerPrint';
