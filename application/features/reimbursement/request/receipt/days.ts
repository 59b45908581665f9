const two = (value: number) => String(value).padStart(2, '0');

/** yyyy-MM-dd */
export const dayOf = (date: Date) => `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;

/** The same day a year earlier; the last one of February for the 29th. */
export function yearBefore(day: string) {
  const [year, rest = ''] = [Number(day.slice(0, 4)), day.slice(5)];
  return `${year - 1}-${rest === '02-29' ? '02-28' : rest}`;
}
