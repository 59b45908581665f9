import './texts';

export { openFlow, type FirstStep, type Opening } from './opening';
export { StartBookingProvider } from './StartBookingProvider';
export { startBooking } from './startBooking';
export { canBook } from './ways';
