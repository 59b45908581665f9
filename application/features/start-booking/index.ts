import './texts';

import { later } from '@/design-system';

export type { ConfirmRequest } from './confirmRequest';
export { openFlow, type FirstStep, type Opening } from './opening';
export { StartBookingProvider } from './StartBookingProvider';
export { confirmBooking, confirmData, startBooking, startToggledBooking } from './startBooking';
export { toggledNavigatorOf } from './ways';

export const ContactChoice = later(() => import('./ContactChoice'), 'ContactChoice');
export const ContactInfo = later(() => import('./ContactInfo'), 'ContactInfo');
