import '../texts';

export { DentalGuideNavigator, MedicalGuideNavigator } from './GuideNavigators';
