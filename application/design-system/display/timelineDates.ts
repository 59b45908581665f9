import { formatDateString, getDayName, readAnyDate, readDate, writeDate } from '@/core/utils';

const isDate = (date: Date) => !Number.isNaN(date.getTime());
const withTime = /^\d{2}\/\d{2}\/\d{4} \d{2}:\d{2}(:\d{2})?$/;

/** A date of a history as "dd/MM/yyyy"; nothing when it cannot be read. */
export function formatDateTimeline(text?: string | null): string | undefined {
  if (!text?.trim()) return '';
  const date = readAnyDate(text);
  return isDate(date) ? writeDate(date) : undefined;
}

function weekday(text: string) {
  return getDayName(text).toLowerCase();
}

const readable = (text?: string | null): text is string =>
  Boolean(text && withTime.test(text) && isDate(readDate(text)));

/** "10/05/2024 09:00" as "10/05/2024 (sexta-feira)". */
export function formatDateOnly(text?: string | null): string {
  return readable(text) ? `${text.slice(0, 10)} (${weekday(text)})` : '-';
}

/** "10/05/2024 14:30" as "10/05/2024 às 14:30 (sexta-feira)". */
export function formatDateWithDayWeek(text?: string | null): string {
  return readable(text)
    ? `${formatDateString(text, 'dd/MM/yyyy HH:mm', 'dd/MM/yyyy às HH:mm')} (${weekday(text)})`
    : '-';
}
