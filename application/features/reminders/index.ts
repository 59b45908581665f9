import './texts';

export { Reminders } from './Reminders';
