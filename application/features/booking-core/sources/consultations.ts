// What both versions of the back end for consultations and teleconsultations have in common.
import {
  code,
  flag,
  integer,
  list,
  listOrNone,
  object,
  optional,
  text,
  withDefault,
  word,
  type ValueOf,
} from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { session } from '@/core/session';
import { normalizeString } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';

import type { Booking, ScheduleData, ScheduleSpecialty } from '../records';
import {
  isExam,
  type Authorization,
  type BookedAppointment,
  type Choice,
  type Neighborhoods,
  type Professional,
  type Source,
} from '../source';
import { SchedulingHealthServiceV2 } from '../services/SchedulingHealthServiceV2';
import { ask, BookingRequestError, quietly } from './ask';
import { logHalt } from './halts';
import { isClosedSpecialty } from './units';
import { namedPlace } from './places';

const service = new SchedulingHealthServiceV2();

export const specialtiesAnswer = object({
  especialidades: list(
    object({
      cdEspecialidade: integer,
      dsEspecialidade: text,
      telemedicina: withDefault(word, 'N'),
      flExecutaSessao: optional(flag),
      flTemDefinicao: optional(flag),
      /** If a specialty has no sub-specialties, the back end may send one without code and name. */
      subEspecialidades: withDefault(list(object({ cdSubEspecialidade: integer, dsSubEspecialidade: text })), []),
    }),
  ),
});

/** Returns each specialty once for each of its sub-specialties, or once if it has none. */
export function toSpecialties(body: unknown): ScheduleSpecialty[] {
  const { especialidades } = specialtiesAnswer.read(body, 'specialties');
  return especialidades.flatMap(({ subEspecialidades: parts, telemedicina, ...specialty }) => {
    const one: ScheduleSpecialty = { ...specialty, telemedicina: telemedicina === 'S' ? 'S' : 'N' };
    return parts.length > 0 ? parts.map((subEspecialidades) => ({ ...one, subEspecialidades })) : one;
  });
}

/** How to read the specialties of a place. If there are none, that is no failure. */
export const specialtyStatuses = {
  200: ({ body }: HttpResponse) => toSpecialties(body),
  204: () => [],
  401: quietly,
  404: () => [],
  422: () => [],
};

export const codeOf = (choice: Choice): number => Number(isExam(choice) ? choice.cdTipoExame : choice.cdEspecialidade);
/** Whether an appointment's code is that of the choice. Some lists fill codes up with blanks or zeros. */
export const isOfChoice = (code: string, choice: Choice) => code !== '' && Number(code) === codeOf(choice);
export const subSpecialtyOf = ({ specialty }: ScheduleData) => specialty?.subEspecialidades?.cdSubEspecialidade;
export const isRemote = ({ schedulingType }: Booking) => schedulingType === 'TELECONSULTATION';
export const runsInSessions = ({ specialty, schedule, flExecutaSessao }: Booking['scheduleData']) =>
  Boolean(flExecutaSessao || schedule?.flExecutaSessao || specialty?.flExecutaSessao);

/** A consultation that is already booked. All lists of consultations use this form. */
export const bookedConsultation = object({
  /** Without this number, the appointment can't be replaced. */
  nuConsulta: withDefault(text, ''),
  dtConsulta: withDefault(word, ''),
  cdEspecialidade: withDefault(text, ''),
  cdSubEspecialidade: withDefault(text, ''),
  dsEspecialidade: withDefault(text, ''),
  dsSubEspecialidade: withDefault(text, ''),
  nmPrestadorJuridico: withDefault(text, ''),
  nmPrestadorFisico: withDefault(text, ''),
  tipoConsulta: withDefault(word, ''),
  telemedicina: optional(word),
  flExecutaSessao: optional(flag),
});

type BookedConsultation = ValueOf<typeof bookedConsultation>;

export const toBooked = (from: BookedConsultation): BookedAppointment => ({
  codeSchedule: from.nuConsulta,
  dateSchedule: from.dtConsulta,
  nameClinic: from.nmPrestadorJuridico,
  nameProvider: from.nmPrestadorFisico,
  nameSpecialty: from.dsEspecialidade,
  nameSubspecialty: from.dsSubEspecialidade,
  typeSchedule: from.tipoConsulta,
  isTelemedicine: from.tipoConsulta === 'teleconsulta',
  flExecutaSessao: from.flExecutaSessao,
});

export function findConsultation(all: BookedConsultation[], choice: Choice): BookedAppointment | undefined {
  const found = all.find(({ nuConsulta, cdEspecialidade }) => nuConsulta && isOfChoice(cdEspecialidade, choice));
  return found && toBooked(found);
}

/** Returns the specialty of an appointment, so that it can be chosen again. */
export function toSpecialty(from: BookedConsultation): ScheduleSpecialty {
  const part = Number(from.cdSubEspecialidade);
  return {
    cdEspecialidade: Number(from.cdEspecialidade),
    dsEspecialidade: from.dsEspecialidade,
    telemedicina: from.telemedicina === 'S' ? 'S' : 'N',
    ...(part > 0 && {
      subEspecialidades: { cdSubEspecialidade: part, dsSubEspecialidade: from.dsSubEspecialidade },
    }),
  };
}

/** The answer of lists that contain only one kind of appointment. */
export const appointmentsAnswer = object({ agendamentos: listOrNone(bookedConsultation) });

const authorization = object({ autorizaAgendamento: optional(flag), cdRetorno: optional(integer) });
const readAuthorization = (body: unknown) => optional(authorization).read(body, 'authorization');
const neighborhoods = object({
  content: listOrNone(object({ district: text, city: optional(text), state: optional(text) })),
});
const professionals = object({ medicos: list(object({ cdPrestadorFisico: code, nmMedico: text })) });
const description = object({ content: withDefault(object({ description: optional(text) }), {}) });

const none = ({ body }: HttpResponse): Neighborhoods => ({ list: [], isClosedSpecialty: isClosedSpecialty(body) });

/** How to read the neighbourhoods, for consultations and exams. */
export const neighborhoodStatuses = {
  200: ({ body }: HttpResponse): Neighborhoods => ({
    list: neighborhoods.read(body, 'neighbourhoods').content,
    isClosedSpecialty: false,
  }),
  204: none,
  422: none,
  other: quietly,
};

export const consultations = {
  getDescription: ({ cdEspecialidade }) =>
    ask(service.getDetailsSpeciality(cdEspecialidade), {
      200: ({ body }) => description.read(body, 'description').content.description,
      other: quietly,
    }),

  getAuthorization: (choice, signal) => {
    const refused = ({ body }: HttpResponse): Authorization => {
      const { autorizaAgendamento, cdRetorno } = readAuthorization(body) ?? {};
      return { isAllowed: autorizaAgendamento === true, code: cdRetorno };
    };
    const statuses = { 200: refused, 204: refused, 400: refused, 404: refused, 422: refused, other: quietly };
    return ask(service.getAuthorization(codeOf(choice), signal), statuses, { signal });
  },

  getDateRefusal: async ({ scheduleData: { specialty } }, date) => {
    const day = date.split('/').reverse().join('');
    const statuses = { 200: ({ body }: HttpResponse) => readAuthorization(body)?.cdRetorno, other: quietly };
    try {
      return await ask(service.getAuthorizationByDate(specialty?.cdEspecialidade, day), statuses);
    } catch (error) {
      if (error instanceof BookingRequestError && error.statusCode === HttpStatusCode.unauthorized) throw error;
      return undefined;
    }
  },

  getNeighborhoods: ({ scheduleData: { district, specialty } }, signal) => {
    const place = namedPlace(district);
    const request = service.getNeighborhoodsHealth(
      {
        locationName: place.cityName,
        locationType: place.typeLocalName,
        stateCode: place.stateCode,
        specialtyCode: specialty?.cdEspecialidade,
        memberCode: session().selectedBeneficiary?.cdUsuarioC,
      },
      signal,
    );
    return ask(request, neighborhoodStatuses, { signal });
  },

  getProfessionals: async (booking) => {
    const { specialty, selectedProvider } = booking.scheduleData;
    const request = service.getProvidersList({
      cdEspecialidade: String(specialty?.cdEspecialidade),
      cdPrestadorJuridico: String(selectedProvider?.code),
      cdSubespecialidade: subSpecialtyOf(booking.scheduleData),
    });
    const found: Professional[] = await ask(
      request,
      { 200: ({ body }) => professionals.read(body, 'professionals').medicos, other: quietly },
      { onFailed: () => logHalt(booking, 'NOT_SCHEDULE_AVAILABLE') },
    ).catch(() => []);
    return found.sort((a, b) => (normalizeString(a.nmMedico) < normalizeString(b.nmMedico) ? -1 : 1));
  },
} satisfies Partial<Source>;
