// The free hours of the units, less what the members of this session have booked.
import { findDental, findSpecialty } from '../data/care';
import { clinics, findClinic, type Care, type Clinic } from '../data/clinics';
import { brazilianDay, brazilianMinute, inDays } from '../frame/dates';
import type { MemberCall } from '../frame/route';
import type { State } from '../frame/state';
import {
  book,
  consultation,
  dentalVisit,
  exam,
  examTeam,
  nextNumber,
  teleconsultation,
  type Appointment,
} from './book';

/** What is asked for: a specialty or exam, at a unit. */
export interface Offer {
  care: Care;
  code: string;
  clinic: string;
}

interface Free {
  code: number;
  name: string;
  times: Date[];
}

const days = {
  consultation: [8, 2, 12, 3, 4],
  remote: [1, 2, 3, 4, 5],
  dental: [2, 3, 5, 9, 12],
  exam: [5, 2, 20, 3, 9],
};

/** The hours of each professional of a unit. */
const hours: Record<Care, string[][]> = {
  consultation: [
    ['08:00', '08:40', '10:20', '14:00', '16:40'],
    ['09:20', '13:30', '18:20'],
  ],
  dental: [
    ['14:00', '08:15', '10:30'],
    ['14:00', '08:15', '10:30'],
  ],
  exam: [['07:00', '07:30', '08:00', '08:30', '09:00', '09:30', '10:00', '10:30', '11:00', '13:00', '14:30', '16:00']],
};

export const isRemote = ({ code }: Clinic) => code === clinics.remote.code;

export function professionalsOf({ care, code }: Offer): Omit<Free, 'times'>[] {
  if (care === 'exam') return [{ code: 8001, name: examTeam }];
  if (care === 'dental') return (findDental(code)?.professionals ?? []).map((name, at) => ({ code: 9002 - at, name }));
  return (findSpecialty(code)?.professionals ?? []).map((name, at) => ({ code: Number(code) * 10 + at + 1, name }));
}

const inShift: Record<string, (hour: number) => boolean> = {
  M: (hour) => hour < 12,
  T: (hour) => hour >= 12 && hour < 18,
  N: (hour) => hour >= 18,
};

const daysOf = ({ care, clinic: code }: Offer): number[] => {
  const clinic = findClinic(code);
  if (!clinic || clinic.network !== 'own' || code === clinics.semAgenda.code) return [];
  if (isRemote(clinic)) return care === 'consultation' ? days.remote : [];
  return clinic.care === care ? days[care] : [];
};

/** Who has free hours on a day (dd/MM/yyyy), in the order of the agenda. */
export function freeHours(state: State, offer: Offer, day = '', shift = ''): Free[] {
  const ahead = daysOf(offer).find((count) => brazilianDay(inDays(count)) === day);
  if (ahead === undefined) return [];
  const taken = new Set(
    state.members
      .flatMap(book)
      .filter(({ clinic }) => clinic.code === offer.clinic)
      .map(({ professional, at }) => `${professional} ${at.getTime()}`),
  );
  return professionalsOf(offer)
    .map((one, place) => ({
      ...one,
      times: (hours[offer.care][place] ?? [])
        .map((time) => time.split(':').map(Number))
        .filter(([hour = 0]) => inShift[shift]?.(hour) ?? true)
        .map(([hour, minute]) => inDays(ahead, { hour, minute }))
        .filter((at) => !taken.has(`${one.name} ${at.getTime()}`)),
    }))
    .filter(({ times }) => times.length > 0);
}

/** The days with free hours, in the order of the agenda. */
export const freeDays = (state: State, offer: Offer): string[] =>
  daysOf(offer)
    .map((count) => brazilianDay(inDays(count)))
    .filter((day) => freeHours(state, offer, day).length > 0);

interface Wish extends Offer {
  part?: string;
  professional: string;
  /** dd/MM/yyyy HH:mm */
  time: string;
  phone?: string;
}

const entries = { consultation, dental: dentalVisit, exam };

/** Puts the wish into the member's book, in place of another appointment if one is given. Nothing when the hour is not free. */
export function bookHour({ state, member }: MemberCall, wish: Wish, replaced?: Appointment): Appointment | undefined {
  const [day] = wish.time.split(' ');
  const professional = freeHours(state, wish, day).find(({ code }) => String(code) === wish.professional);
  const at = professional?.times.find((time) => brazilianMinute(time) === wish.time);
  const clinic = findClinic(wish.clinic);
  if (!professional || !at || !clinic) return undefined;

  const enter = isRemote(clinic) ? teleconsultation : entries[wish.care];
  const number = nextNumber(member);
  const entry = enter(replaced?.number ?? number, wish.part ? `${wish.code}/${wish.part}` : wish.code, {
    at,
    clinic,
    professional: professional.name,
    protocol: `31${number}`,
    phone: wish.phone,
  });
  const list = book(member);
  if (replaced) list.splice(list.indexOf(replaced), 1);
  list.push(entry);
  return entry;
}
