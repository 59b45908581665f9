import { Platform } from 'react-native';

import type { CalendarEntry } from './calendar.types';
import { openAddress } from './links';
import { askPermission, readPermission } from './permissions';

export type { CalendarEntry } from './calendar.types';

/** iPhones count the seconds from this date. */
const IOS_START = Date.UTC(2001, 0, 1);

/** Android has one main calendar for each account. If there is none, the phone's own is taken. */
async function mainCalendar() {
  const { EntityTypes, getCalendars, getDefaultCalendarSync } = await import('expo-calendar');
  if (Platform.OS === 'ios') return getDefaultCalendarSync();
  const writable = (await getCalendars(EntityTypes.EVENT)).filter(({ allowsModifications }) => allowsModifications);
  return writable.find(({ isPrimary }) => isPrimary) ?? writable[0];
}

/**
 * Adds an entry to the phone's calendar. Returns false if the member doesn't allow that, and fails if the entry could
 * not be saved.
 */
export async function saveInCalendar({ date, ...entry }: CalendarEntry): Promise<boolean> {
  const isGranted = (await readPermission('calendar')) === 'granted' || (await askPermission('calendar')) === 'granted';
  if (!isGranted) return false;
  const calendar = await mainCalendar();
  if (!calendar) throw new Error('The phone has no calendar to write to.');
  await calendar.createEvent({ ...entry, startDate: date, endDate: date });
  return true;
}

/** Opens the phone's calendar on that day. */
export async function openCalendar(date = new Date()): Promise<void> {
  const time = date.getTime();
  const seconds = Math.round((time - IOS_START) / 1000);
  await openAddress(Platform.OS === 'ios' ? `calshow:${seconds}` : `content://com.android.calendar/time/${time}`);
}
