/** "dd/MM/yyyy", perhaps with " HH:mm", on the phone's own clock. What cannot be read gives an invalid date. */
export function readReminderDate(text?: string): Date | undefined {
  if (text === undefined) return undefined;
  const [date = '', time = '00:00'] = text.split(' ');
  const [day = NaN, month = NaN, year = NaN] = date.split('/').map((part) => parseInt(part, 10));
  const [hours = NaN, minutes = NaN] = time.split(':').map((part) => parseInt(part, 10));
  return new Date(year, month - 1, day, hours, minutes);
}
