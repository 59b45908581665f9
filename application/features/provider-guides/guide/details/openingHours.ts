import type { OpeningHoursDay } from '../records';

/** The week as the phone counts it. */
const names = ['domingo', 'segunda-feira', 'terça-feira', 'quarta-feira', 'quinta-feira', 'sexta-feira', 'sábado'];

/** The names of the days in the forms in which the back end sends them. */
export const DAY_NAME_PARSER: Partial<Record<string, string>> = {
  'segunda feira': 'segunda-feira',
  'terca feira': 'terça-feira',
  'quarta feira': 'quarta-feira',
  'quinta feira': 'quinta-feira',
  'sexta feira': 'sexta-feira',
  sabado: 'sábado',
  domingo: 'domingo',
};

/** A name that nobody knows stays as it came. */
export function parseDayName(name: string): string {
  const plain = name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[^a-z\s-]/g, '')
    .trim();
  return DAY_NAME_PARSER[plain] ?? name;
}

/** "SEGUNDA FEIRA" becomes "Segunda-feira". */
export function formatDayName(name: string): string {
  const known = parseDayName(name);
  return (known.charAt(0).toUpperCase() + known.slice(1).toLowerCase()).replace(' ', '-');
}

/** "8:0:00" becomes "08:00". */
export function formatTime(time = ''): string {
  const [hours = '', minutes] = time.split(':');
  return minutes === undefined ? time : `${hours.padStart(2, '0')}:${minutes.padStart(2, '0')}`;
}

/** The shifts that have both a beginning and an end. */
export const shiftsOf = (day: OpeningHoursDay): string[] =>
  [
    [day.hrInicialPrimeiroTurno, day.hrFinalPrimeiroTurno],
    [day.hrInicialSegundoTurno, day.hrFinalSegundoTurno],
  ].flatMap(([from, to]) => (from && to ? [`${formatTime(from)} às ${formatTime(to)}`] : []));

export const findToday = (days: readonly OpeningHoursDay[], weekday = new Date().getDay()) =>
  days.find(({ nmDiaSemana }) => nmDiaSemana && parseDayName(nmDiaSemana) === names[weekday]);
