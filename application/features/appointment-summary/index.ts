import { later } from '@/design-system';

export type { AppointmentSummaryProps } from './AppointmentSummary';
export { formattedHour } from './hours';
export { ProtocolIconBox } from './ProtocolIconBox';
export { SquareDay } from './SquareDay';

export const AppointmentSummary = later(() => import('./AppointmentSummary'), 'AppointmentSummary');
