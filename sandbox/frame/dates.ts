// The back end lives in UTC−3, whatever the zone of this machine. There is no summer time.
const offset = -3 * 60 * 60 * 1000;
const day = 24 * 60 * 60 * 1000;

const two = (value: number) => String(value).padStart(2, '0');

export interface Time {
  hour?: number;
  minute?: number;
}

/** An instant: so many days from today at an hour of the back end's zone. */
export function inDays(days: number, { hour = 12, minute = 0 }: Time = {}): Date {
  const here = new Date(Date.now() + offset);
  const midnight = Date.UTC(here.getUTCFullYear(), here.getUTCMonth(), here.getUTCDate());
  return new Date(midnight + days * day + (hour * 60 + minute) * 60 * 1000 - offset);
}

function parts(date: Date) {
  const here = new Date(date.getTime() + offset);
  return {
    day: `${two(here.getUTCDate())}/${two(here.getUTCMonth() + 1)}/${here.getUTCFullYear()}`,
    time: `${two(here.getUTCHours())}:${two(here.getUTCMinutes())}`,
    iso: here.toISOString(),
  };
}

/** 24/12/2026 */
export const brazilianDay = (date: Date) => parts(date).day;
/** 24/12/2026 14:30 */
export const brazilianMinute = (date: Date) => `${parts(date).day} ${parts(date).time}`;
/** 24/12/2026 14:30:00 */
export const brazilianTime = (date: Date) => `${parts(date).day} ${parts(date).time}:00`;
/** 24/12/2026T14:30:00-03:00, as teleconsultations carry it */
export const brazilianTimeWithZone = (date: Date) => `${parts(date).day}T${parts(date).time}:00-03:00`;
/** 2026-12-24 */
export const isoDay = (date: Date) => parts(date).iso.slice(0, 10);
/** 2026-12-24T14:30:00-03:00 */
export const isoTime = (date: Date) => `${parts(date).iso.slice(0, 19)}-03:00`;

/** Reads dd/MM/yyyy or yyyy-MM-dd as noon of that day; nothing when it is no date. */
export function readDay(value: string): Date | undefined {
  const [, d, m, y] = /^(\d{2})\/(\d{2})\/(\d{4})/.exec(value) ?? [];
  const [, year = y, month = m, date = d] = /^(\d{4})-(\d{2})-(\d{2})/.exec(value) ?? [];
  const read = new Date(`${year}-${month}-${date}T12:00:00-03:00`);
  return Number.isNaN(read.getTime()) ? undefined : read;
}
