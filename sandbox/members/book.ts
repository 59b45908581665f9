// One book of appointments for each member: it feeds the home, the lists and the history.
import { dentalSpecialties, findExam, healthSpecialties, type Specialty } from '../data/care';
import { clinics, type Clinic } from '../data/clinics';
import { inDays, readDay, type Time } from '../frame/dates';
import { kept, text } from '../frame/route';
import { ageOf, cancelledOn } from './records';
import type { Member } from './types';

export interface Appointment {
  number: number;
  kind: 'odonto' | 'saude' | 'teleconsulta' | 'urgencia' | 'exame' | 'cirurgia';
  at: Date;
  /** Of the specialty, the type of exam or the surgery. */
  code: string;
  name: string;
  /** The sub-specialty, where there is one. */
  part?: { code: string; name: string };
  professional: string;
  clinic: Clinic;
  isConfirmed: boolean;
  protocol: string;
  /** What to bear in mind for a dental appointment or an exam. */
  advice: string;
  /** The specialty is booked as a series of sessions. */
  hasSessions: boolean;
  /** An exam's authorization password. */
  password: string;
  /** The number that was given with the booking. */
  phone?: string;
  /** What came of a teleconsultation. */
  documents?: Partial<Record<'atestados' | 'exames' | 'medicamentos' | 'relatorios', string[]>>;
}

type Details = Partial<Appointment> & Pick<Appointment, 'at'>;

/** A specialty by its code, and a part of it after a stroke: 526/2. */
function of(list: Specialty[], wanted: string) {
  const [code = '', part = ''] = wanted.split('/');
  const found = list.find((entry) => entry.code === code);
  return {
    code,
    name: found?.name ?? '',
    ...(part && { part: { code: part, name: found?.parts?.[part] ?? '' } }),
    professional: found?.professionals[0] ?? '',
    hasSessions: found?.hasSessions ?? false,
  };
}

function appointment(kind: Appointment['kind'], number: number, details: Details): Appointment {
  return {
    number,
    kind,
    code: '',
    name: '',
    professional: '',
    clinic: clinics.aldeota,
    isConfirmed: false,
    protocol: `31${String(number).padStart(8, '0')}`,
    advice: '',
    hasSessions: false,
    password: '',
    ...details,
  };
}

export const dentalAdvice = ['Chegue 15 minutos antes.', 'Leve radiografias recentes, se tiver.'];

export const consultation = (number: number, code: string, details: Details) =>
  appointment('saude', number, { ...of(healthSpecialties, code), ...details });

export const teleconsultation = (number: number, code: string, details: Details) =>
  appointment('teleconsulta', number, { ...of(healthSpecialties, code), clinic: clinics.remote, ...details });

export const dentalVisit = (number: number, code: string, details: Details) =>
  appointment('odonto', number, {
    ...of(dentalSpecialties, code),
    clinic: clinics.dental,
    advice: dentalAdvice.join('\n'),
    ...details,
  });

export const examTeam = 'EQUIPE DE EXAMES';

export function exam(number: number, code: string, details: Details) {
  const type = findExam(code);
  return appointment('exame', number, {
    code,
    name: type?.name ?? '',
    advice: type?.preparation ?? '',
    professional: examTeam,
    clinic: clinics.laboratory,
    ...details,
  });
}

const surgery = (number: number, name: string, details: Details) =>
  appointment('cirurgia', number, {
    code: '8',
    name,
    professional: 'DR. SÉRGIO VIDAL CASTANHEIRA',
    clinic: clinics.hospital,
    ...details,
  });

/** Later today, so that it is still to come: two hours from now at the half hour, yet before midnight. */
function laterToday(): Date {
  const halfHour = 30 * 60 * 1000;
  const soon = new Date(Math.ceil((Date.now() + 4 * halfHour) / halfHour) * halfHour);
  const lastOfDay = inDays(0, { hour: 23, minute: 59 });
  return soon < lastOfDay ? soon : lastOfDay;
}

const at = (days: number, hour: number, minute = 0) => ({ at: inDays(days, { hour, minute } satisfies Time) });

/** Care received, newest first; of who left, before that day. */
function past(member: Member, first: number): Appointment[] {
  const left = readDay(cancelledOn(member));
  const since = left ? Math.round((Date.now() - left.getTime()) / (24 * 60 * 60 * 1000)) : 0;
  if (member.account.key === 'everyday') {
    return [
      teleconsultation(first, '11', {
        ...at(-5, 19),
        isConfirmed: true,
        documents: {
          atestados: ['Atestado de comparecimento', 'Atestado de afastamento'],
          medicamentos: ['Receita'],
          exames: ['Pedido de exame'],
        },
      }),
      { ...teleconsultation(first + 1, '1', { ...at(-23, 22, 10), isConfirmed: true }), kind: 'urgencia' },
      consultation(first + 2, '12', { ...at(-61, 9, 30), isConfirmed: true }),
      surgery(first + 3, 'RETIRADA DE CISTO', { ...at(-140, 7), isConfirmed: true }),
    ];
  }
  return [
    consultation(first, '12', { ...at(-18 - since, 9, 30), isConfirmed: true }),
    teleconsultation(first + 1, '11', { ...at(-47 - since, 19), isConfirmed: true }),
    consultation(first + 2, '35', { ...at(-96 - since, 15), isConfirmed: true, clinic: clinics.messejana }),
  ];
}

function upcoming(member: Member, first: number): Appointment[] {
  const { plan, account } = member;
  const hasHealth = plan.segment !== 'ODONTO';

  if (cancelledOn(member) || plan.hospitalOnly) return [];
  if (!member.holder) {
    if (!hasHealth || plan.suspended) return [];
    if (account.key === 'family') {
      return [ageOf(member) < 1 ? exam(first + 10, '10', at(6, 8, 30)) : consultation(first + 10, '11', at(6, 8, 30))];
    }
    return [consultation(first + 10, ageOf(member) < 18 ? '10' : '35', at(6, 8, 30))];
  }

  const dental = plan.segment === 'SAUDE' ? [] : [dentalVisit(first + 11, '530/1', at(1, 16))];
  switch (account.key) {
    case 'everyday':
      return [
        teleconsultation(first + 10, '20', { at: laterToday() }),
        exam(first + 12, '23', at(1, 7, 30)),
        dentalVisit(first + 11, '526/2', at(1, 16)),
        surgery(first + 13, 'CIRURGIA DE CATARATA', at(5, 7)),
        exam(first + 15, '14', at(6, 8, 30)),
        consultation(first + 14, '25', { ...at(9, 14, 20), isConfirmed: true }),
      ];
    case 'family':
      return [
        consultation(first + 10, '11', at(8, 10)),
        ...dental,
        consultation(first + 12, '450', { ...at(11, 15), clinic: clinics.saoPaulo }),
      ];
    case 'suspended':
      return [consultation(first + 10, '11', at(3, 10))];
    case 'dentalOnly':
      return [dentalVisit(first + 11, '526/2', at(2, 16)), dentalVisit(first + 12, '530/1', at(9, 9))];
    case 'sameNumbers':
      return [
        exam(first + 10, '14', at(3, 9)),
        dentalVisit(first + 10, '204', at(4, 10)),
        surgery(first + 12, 'CORREÇÃO DE HÉRNIA', { at: new Date(Date.now() + 47 * 60 * 60 * 1000) }),
        surgery(first + 13, 'ARTROSCOPIA DO JOELHO', { at: new Date(Date.now() + 49 * 60 * 60 * 1000) }),
      ];
    case 'malformedContacts':
      return [consultation(first + 10, '3', at(7, 11))];
    default:
      if (plan.suspended) return [];
      return hasHealth ? [consultation(first + 10, '11', at(8, 10)), ...dental] : dental;
  }
}

/** Far enough apart that no two members share a number. */
const firstNumber = ({ person, plan }: Member) => Number(person.code) * 100 + Number(plan.contract.slice(-1)) * 1000000;

/** All appointments of a member, past and to come. Bookings and cancellations change this list. */
export const book = kept((member: Member): Appointment[] => {
  if (member.account.key === 'nothingYet') return [];
  const first = firstNumber(member);
  return [...(member.plan.segment === 'ODONTO' ? [] : past(member, first)), ...upcoming(member, first)];
});

const counter = kept((member: Member) => ({ last: firstNumber(member) + 30 }));

/** The number of a member's next booking. */
export const nextNumber = (member: Member) => ++counter(member).last;

export const isToCome = ({ at: time }: Appointment) => time.getTime() > Date.now() - 20 * 60 * 1000;

/** An appointment as tests wish for it: so many minutes from now. */
export interface PlannedAppointment {
  kind: Appointment['kind'];
  minutes: number;
  /** Of the specialty, with a stroke before its part, or of the exam; of a surgery its name. */
  code: string;
  isConfirmed?: boolean;
  /** The same one again, at another hour. Without it each has a new number. */
  number?: number;
}

const enter = {
  saude: consultation,
  teleconsulta: teleconsultation,
  urgencia: teleconsultation,
  odonto: dentalVisit,
  exame: exam,
  cirurgia: surgery,
};

/** Gives a member these appointments in place of all others. */
export function plan(member: Member, wishes: PlannedAppointment[]) {
  const made = wishes.map(({ kind, minutes, code, isConfirmed = false, number = nextNumber(member) }) => ({
    ...enter[kind](number, code, { at: new Date(Date.now() + minutes * 60 * 1000), isConfirmed }),
    kind,
  }));
  book(member).splice(0, Infinity, ...made);
}

/** The kinds that one address of the back end deals with. */
const families = {
  exams: ['exame'],
  health: ['saude', 'teleconsulta', 'urgencia'],
  odonto: ['odonto'],
  surgery: ['cirurgia'],
};

export type Family = keyof typeof families;

export const toCome = (member: Member, family: Family) =>
  book(member).filter((entry) => families[family].includes(entry.kind) && isToCome(entry));

/** An exam and a consultation may carry the same number: only the kind tells them apart. */
export const findToCome = (member: Member, family: Family, number: unknown) =>
  toCome(member, family).find((entry) => String(entry.number) === text(number));
