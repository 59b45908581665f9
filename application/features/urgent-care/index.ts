import './texts';

export { filterTodayTeleconsultations } from './filterTodayTeleconsultations';
export { openDigitalUrgentCare } from './openDigitalUrgentCare';
export { TeleHealthService } from './TeleHealthService';
export { TeleHealthUrgencyProvider, useTeleHealthUrgency, type TeleHealthUrgency } from './TeleHealthUrgencyProvider';
