// One book of appointments for each member: it feeds the home, the lists and the history.
import { healthSpecialties, dentalSpecialties, examTypes } from '../data/care';
import { clinics, type Clinic } from '../data/clinics';
import { inDays, readDay, type Time } from '../frame/dates';
import { kept } from '../frame/route';
import { ageOf, cancelledOn } from './records';
import type { Member } from './types';

export interface Appointment {
  number: number;
  kind: 'odonto' | 'saude' | 'teleconsulta' | 'urgencia' | 'exame' | 'cirurgia';
  at: Date;
  /** Of the specialty, the type of exam or the surgery. */
  code: string;
  name: string;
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
}

type Details = Partial<Appointment> & Pick<Appointment, 'at'>;

const of = (list: typeof healthSpecialties, name: string) => {
  const { code = '', professionals = [] } = list.find((entry) => entry.name === name) ?? {};
  return { code, name, professional: professionals[0] ?? '' };
};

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

const consultation = (number: number, name: string, details: Details) =>
  appointment('saude', number, { ...of(healthSpecialties, name), ...details });

const teleconsultation = (number: number, name: string, details: Details) =>
  appointment('teleconsulta', number, { ...of(healthSpecialties, name), clinic: clinics.remote, ...details });

const dentalAppointment = (number: number, name: string, details: Details) =>
  appointment('odonto', number, {
    ...of(dentalSpecialties, name),
    clinic: clinics.dental,
    advice: 'Chegue 15 minutos antes.\nLeve radiografias recentes, se tiver.',
    ...details,
  });

function exam(number: number, code: string, details: Details) {
  const type = examTypes.find((entry) => entry.code === code);
  return appointment('exame', number, {
    code,
    name: type?.name ?? '',
    advice: type?.preparation ?? '',
    professional: 'EQUIPE DE EXAMES',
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
  return [
    consultation(first, 'CARDIOLOGIA', { ...at(-18 - since, 9, 30), isConfirmed: true }),
    teleconsultation(first + 1, 'CLÍNICA MÉDICA', { ...at(-47 - since, 19), isConfirmed: true }),
    consultation(first + 2, 'OFTALMOLOGIA', { ...at(-96 - since, 15), isConfirmed: true, clinic: clinics.messejana }),
  ];
}

function upcoming(member: Member, first: number): Appointment[] {
  const { plan, account } = member;
  const hasHealth = plan.segment !== 'ODONTO';
  const dental = plan.segment === 'SAUDE' ? [] : [dentalAppointment(first + 11, 'CLÍNICO GERAL', at(1, 16))];

  if (cancelledOn(member) || plan.hospitalOnly || plan.suspended) return [];
  if (!member.holder) {
    const specialty = ageOf(member) < 18 ? 'PEDIATRIA' : 'OFTALMOLOGIA';
    return hasHealth ? [consultation(first + 10, specialty, at(6, 8, 30))] : [];
  }

  switch (account.key) {
    case 'everyday':
      return [
        teleconsultation(first + 10, 'DERMATOLOGIA', { at: laterToday() }),
        exam(first + 12, '304', at(1, 7, 30)),
        ...dental,
        surgery(first + 13, 'CIRURGIA DE CATARATA', at(5, 7)),
        consultation(first + 14, 'GINECOLOGIA E OBSTETRÍCIA', { ...at(9, 14, 20), isConfirmed: true }),
      ];
    case 'sameNumbers':
      return [
        exam(first + 10, '315', at(3, 9)),
        dentalAppointment(first + 10, 'ENDODONTIA', at(4, 10)),
        surgery(first + 12, 'CORREÇÃO DE HÉRNIA', { at: new Date(Date.now() + 47 * 60 * 60 * 1000) }),
        surgery(first + 13, 'ARTROSCOPIA DO JOELHO', { at: new Date(Date.now() + 49 * 60 * 60 * 1000) }),
      ];
    case 'malformedContacts':
      return [consultation(first + 10, 'ORTOPEDIA E TRAUMATOLOGIA', at(7, 11))];
    case 'nothingYet':
      return [];
    default:
      return hasHealth ? [consultation(first + 10, 'CLÍNICA MÉDICA', at(8, 10)), ...dental] : dental;
  }
}

/** All appointments of a member, past and to come. Bookings and cancellations change this list. */
export const book = kept((member: Member): Appointment[] => {
  if (member.account.key === 'nothingYet') return [];
  // Far enough apart that no two members share a number.
  const first = Number(member.person.code) * 10 + Number(member.plan.contract.slice(-1)) * 1000000;
  return [...(member.plan.segment === 'ODONTO' ? [] : past(member, first)), ...upcoming(member, first)];
});

export const isToCome = ({ at: time }: Appointment) => time.getTime() > Date.now() - 20 * 60 * 1000;
