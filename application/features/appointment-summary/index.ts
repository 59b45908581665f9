import { later } from '@/design-system';

export type { AppointmentSummaryProps } from './AppointmentSummary';
export { HeaderFeedback } from './HeaderFeedback';
export { formattedHour, slotInstant } from './hours';
export { personOf } from './personOf';
export { ProtocolIconBox } from './ProtocolIconBox';
export { remoteNotice } from './remoteNotice';
export { SquareDay } from './SquareDay';

export const AppointmentSummary = later(() => import('./AppointmentSummary'), 'AppointmentSummary');
