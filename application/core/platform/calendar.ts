import { Platform } from 'react-native';

import type { CalendarEntry } from './calendar.types';
import { openAddress } from './links';
import { askPermission, readPermission } from './permissions';

export type { CalendarEntry } from './calendar.types';

/** iPhones count the seconds from here. */
const IOS_START = Date.UTC(2001, 0, 1);

/** Android has one main calendar for each account, or none but the phone's own. */
async function mainCalendar() {
  const { EntityTypes, getCalendars, getDefaultCalendarSync } = await import('expo-calendar');
  if (Platform.OS === 'ios') return getDefaultCalendarSync();
  const writable = (await getCalendars(EntityTypes.EVENT)).filter(({ allowsModifications }) => allowsModifications);
  return writable.find(({ isPrimary }) => isPrimary) ?? writable[0];
}

/** Puts an entry into the phone's calendar. False: the member doesn't let the app use it. Fails when nothing was saved. */
export async function saveInCalendar({ date, ...entry }: CalendarEntry): Promise<boolean> {
  const isGranted = (await readPermission('calendar')) === 'granted' || (await askPermission('calendar')) === 'granted';
  if (!isGranted) return false;
  const calendar = await mainCalendar();
  if (!calendar) throw new Error('The phone has no calendar to write to.');
  await calendar.createEvent({ ...entry, startDate: date, endDate: date });
  return true;
}

/** Shows that day in the phone's calendar. */
export async function openCalendar(date = new Date()): Promise<void> {
  const time = date.getTime();
  const seconds = Math.round((time - IOS_START) / 1000);
  await openAddress(Platform.OS === 'ios' ? `calshow:${seconds}` : `content://com.android.calendar/time/${time}`);
}
