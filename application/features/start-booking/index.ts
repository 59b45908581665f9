import './texts';

import { later } from '@/design-system';

export { openFlow, type FirstStep, type Opening } from './opening';
export { StartBookingProvider } from './StartBookingProvider';
export { startBooking } from './startBooking';
export { canBook, navigatorOf } from './ways';

export const ContactInfo = later(() => import('./ContactInfo'), 'ContactInfo');
