import type { CalendarEntry } from './calendar.types';
import { askPermission } from './permissions';
import { record } from './recorded';

export type { CalendarEntry } from './calendar.types';

export async function saveInCalendar(entry: CalendarEntry): Promise<boolean> {
  if ((await askPermission('calendar')) !== 'granted') return false;
  record('calendar', entry.title, entry);
  return true;
}

export const openCalendar = async (date = new Date()): Promise<void> => record('calendar', 'open', date);
