import '../texts';

export { Onboarding as default } from './Onboarding';
