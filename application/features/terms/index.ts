import './texts';

export { TermsConditions } from './TermsConditions';
export { TermsDialog } from './TermsDialog';
