// The second version of the back end for consultations and teleconsultations.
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
  type ValueOf,
} from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { settings } from '@/core/settings';
import { aside } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking, ScheduleData, ScheduleSpecialty } from '../records';
import { SchedulingHealthServiceV2 } from '../services/SchedulingHealthServiceV2';
import type { Booked, BookingOutcome, FreeHours, PartnerUnits, Source } from '../source';
import { NetworkType, ShiftOptionCodeEnum, TypeLocalEnum, type ProgramTypeEnum } from '../vocabulary';
import { ask, quietly } from './ask';
import {
  bookedConsultation,
  consultations,
  findConsultation,
  isRemote,
  runsInSessions,
  specialtyStatuses,
  subSpecialtyOf,
} from './consultations';
import { logHalt, logUnits } from './halts';
import { askHours, freeDays, getHourFromIso, inOrder, writtenDate } from './hours';
import { send } from './outcomes';
import { isAroundPhone, namedPlace, placeOf, unitPlaceParams } from './places';
import { answeredUnit, findUnits, sortedOut, toHealthUnit, withoutRepeats } from './units';

const service = new SchedulingHealthServiceV2();

const lastAnswer = object({
  content: list(
    object({
      specialty: object({ code: integer, description: text }),
      clinic: withDefault(object({ streetName: optional(text) }), {}),
    }),
  ),
});
const bookedAnswer = object({
  agendamentosSaude: listOrNone(bookedConsultation),
  agendamentosTeleconsulta: listOrNone(bookedConsultation),
});
const programAnswer = object({
  cidadePrograma: optional(text),
  especialidadePrograma: withDefault(flag, false),
  usuarioNoPrograma: withDefault(flag, false),
  usuarioEmCaptacao: withDefault(flag, false),
  usuarioNegativaPrograma: withDefault(flag, false),
});
const partnersAnswer = object({
  unidades: list(object({ rede: optional(text), unidadesPorLocal: listOrNone(answeredUnit) })),
});
const previewAnswer = object({ Content: optional(flag) });
const datesAnswer = object({ content: freeDays });
const hoursAnswer = object({
  content: object({
    providers: list(object({ code, name: withDefault(text, ''), availableTimes: listOrNone(text) })),
  }),
});
const madeAnswer = object({
  content: optional(object({ date: optional(text), protocol: optional(text) })),
});
const notifications = list(object({ message: withDefault(text, '') }));
const refusal = object({ notifications: optional(notifications) });
const nestedRefusal = object({ detail: optional(refusal) });

const specialtyParams = (data: ScheduleData) => ({
  specialtyCode: data.specialty?.cdEspecialidade,
  specialtyName: data.specialty?.dsEspecialidade,
  subSpecialtyCode: subSpecialtyOf(data),
});
const hourParams = (data: ScheduleData, unit = data.selectedProvider) => ({
  specialty_code: String(data.specialty?.cdEspecialidade),
  clinic_code: String(unit?.code),
  subspecialty_code: subSpecialtyOf(data),
});

/** The back end writes the reason for its refusal as a number in brackets. */
const reasons: Record<string, BookingOutcome> = {
  '001': { type: 'cannotConclude' },
  '004': { type: 'cannotConclude' },
  '002': { type: 'unavailableTime' },
  '003': { type: 'unavailableTime' },
};
const psychoDateErrorMessage =
  'A seleção desta especialidade requer autorização prévia para possibilitar\u00a0o\u00a0agendamento.';

function readRefusal(given?: ValueOf<typeof refusal>): BookingOutcome {
  const message = given?.notifications?.[0]?.message ?? '';
  if (message.trim() === psychoDateErrorMessage) return { type: 'needsAuthorization' };
  return reasons[/\((\d{3})\)/.exec(message)?.[1] ?? ''] ?? { type: 'refused' };
}

function readMade(body: unknown): Booked | undefined {
  const made = optional(madeAnswer).read(body, 'booking')?.content;
  return made && { date: writtenDate(made.date), protocol: made.protocol };
}

/**
 * Writes the body for a new or changed appointment. Both have the same fields, but for a change the codes are numbers.
 */
function bodyOf({ scheduleData: data, phone }: Booking) {
  const { specialty, selectedProvider: unit, professional } = data;
  const codes = {
    specialtyCode: specialty?.cdEspecialidade,
    clinicCode: String(unit?.code),
    providerCode: String(professional?.cdPrestadorFisico),
  };
  return {
    ...(data.codeSchedule
      ? {
          number: Number(data.codeSchedule),
          specialtyCode: Number(codes.specialtyCode),
          clinicCode: Number(codes.clinicCode),
          providerCode: Number(codes.providerCode),
        }
      : codes),
    date: `${professional?.date} ${getHourFromIso(professional?.hour ?? '')}`,
    entryPointCode: returnCdPontoEntrada(),
    subSpecialtyCode: subSpecialtyOf(data),
    cellPhoneNumber: phone,
    email: data.email,
  };
}

export const consultationsV2: Source = {
  ...consultations,

  getChoices: (booking, signal) => {
    const { district } = booking.scheduleData;
    const place = isRemote(booking)
      ? { ...namedPlace(district), typeLocalName: TypeLocalEnum.CITY, telemedicine: 'S' }
      : placeOf(district);
    return ask(service.getSpecialitiesRegionsV2(place, signal), specialtyStatuses, {
      signal,
      onFailed: () => logHalt(booking, 'NOT_SCHEDULE_AVAILABLE'),
    });
  },

  getLastChoice: (booking) => {
    const read = ({ body }: HttpResponse): ScheduleSpecialty | undefined => {
      const [latest] = lastAnswer.read(body, 'last appointment').content;
      const telemedicina = latest?.clinic.streetName === settings.TELECONSULTATION_STREET ? 'S' : 'N';
      if (!latest || (isRemote(booking) && telemedicina === 'N')) return undefined;
      const { code: cdEspecialidade, description: dsEspecialidade } = latest.specialty;
      return { cdEspecialidade, dsEspecialidade, telemedicina };
    };
    return aside(ask(service.getLastSchedulesV2(), { 200: read, other: quietly }));
  },

  findBooked: (choice, signal) => {
    const read = ({ body }: HttpResponse) => {
      const { agendamentosSaude, agendamentosTeleconsulta } = bookedAnswer.read(body, 'appointments');
      return findConsultation([...agendamentosSaude, ...agendamentosTeleconsulta], choice);
    };
    return ask(service.getSchedulesV2(signal), { 200: read, 204: () => undefined, other: quietly }, { signal });
  },

  getProgram: ({ scheduleData: { district } }, { cdEspecialidade }) => {
    const { stateCode = '', cityName = '', typeLocalName } = namedPlace(district);
    const request = service.checkProgramEligibility({
      specialtyCode: cdEspecialidade,
      stateCode,
      typeLocalName,
      localName: cityName,
    });
    const read = ({ body }: HttpResponse) => {
      const { cidadePrograma, ...flags } = programAnswer.read(body, 'programme');
      return { ...flags, cidadePrograma: cidadePrograma as ProgramTypeEnum | undefined };
    };
    return ask(request, {
      200: read,
      204: () => undefined,
      404: () => undefined,
      422: () => undefined,
      other: quietly,
    });
  },

  getUnits: async (booking, search) => {
    const { scheduleData: data } = booking;
    const request = service.getClinicsRegionsV2({ ...specialtyParams(data), ...unitPlaceParams(data, search) });
    const found = await findUnits(booking, request, { missing: 'NOT_UNITY_AVAILABLE', toUnit: toHealthUnit });
    if (found.location.some(({ networkType }) => networkType === NetworkType.SupportNetwork))
      logUnits('ONLY_PHONE_AVAILABLE', booking);
    // If the member has chosen a distance, they only want to see the units within it, not those of the place.
    const isPlaceWanted = search.radius === 0 && data.district?.byManual === true;
    return { ...found, ...sortedOut(found, isPlaceWanted) };
  },

  getPartners: (booking, search) => {
    const { scheduleData: data } = booking;
    const { citiesNames: _, districtNames: __, ...place } = unitPlaceParams(data, search);
    const request = service.getClinicsRegionsSupportAndCredentialsV2({
      ...specialtyParams(data),
      ...place,
      // For units of partners, the back end only knows the city and not the phone's position.
      ...(isAroundPhone(data.district) && { ...namedPlace(data.district), typeLocalName: TypeLocalEnum.CITY }),
    });
    const read = ({ body }: HttpResponse): PartnerUnits => {
      const { unidades } = partnersAnswer.read(body, 'partners');
      const of = (network: string) => {
        const found = unidades.find(({ rede }) => rede === network)?.unidadesPorLocal ?? [];
        return withoutRepeats(found.map((unit) => toHealthUnit(unit, NetworkType.SupportNetwork)));
      };
      return { support: of('apoio'), accredited: of('credenciada') };
    };
    const none = () => ({ support: [], accredited: [] });
    return ask(request, { 200: read, 204: none, 400: none, 422: none, other: quietly });
  },

  hasUnitsFarther: ({ scheduleData: data }, search) => {
    const place = { ...unitPlaceParams(data, { ...search, radius: 25 }), distance: 50 };
    const request = service.verifyHasUnits({ ...specialtyParams(data), ...place });
    const read = ({ body }: HttpResponse) => previewAnswer.read(body, 'preview').Content;
    return aside(ask(request, { 200: read, 204: () => false, 422: () => false, other: quietly }));
  },

  getDays: (booking, { professional, unit } = {}) => {
    const { scheduleData: data } = booking;
    const replaced = data.schedule?.nuConsulta ?? data.codeSchedule;
    const request = service.getDatesV2({
      ...namedPlace(data.district),
      ...hourParams(data, unit),
      providerCode: professional?.cdPrestadorFisico,
      appointment_number: runsInSessions(data) ? replaced : undefined,
    });
    const statuses = {
      200: ({ body }: HttpResponse) => inOrder(datesAnswer.read(body, 'days').content),
      204: () => [],
      422: () => [],
      500: quietly,
      // If `unit` is not the chosen one, the app asks on its own account. So a failure opens no dialog.
      ...(unit && { other: quietly }),
    };
    return ask(request, statuses, { onFailed: () => logHalt(booking, 'NOT_SCHEDULE_AVAILABLE') });
  },

  getHours: (booking, date, { shift, professional } = {}) => {
    const read = ({ body }: HttpResponse): FreeHours[] => {
      const { providers } = hoursAnswer.read(body, 'hours').content;
      return providers.map(({ code: cdPrestadorFisico, name: nmPrestadorFisico, availableTimes }) => ({
        cdPrestadorFisico,
        nmPrestadorFisico,
        horariosDisponiveis: availableTimes,
      }));
    };
    const request = service.getProvidersV2({
      ...hourParams(booking.scheduleData),
      date,
      shift_type: shift === ShiftOptionCodeEnum.ALL ? undefined : shift,
      providerCode: professional?.cdPrestadorFisico,
    });
    return askHours(booking, request, { 200: read, 422: () => undefined });
  },

  send: (booking) => {
    const body = bodyOf(booking);
    return send(booking.scheduleData.codeSchedule ? service.updateBookV2(body) : service.createBookV2(body), readMade, {
      400: (answer) => readRefusal(optional(nestedRefusal).read(answer, 'refusal')?.detail),
      422: (answer) => readRefusal(optional(refusal).read(answer, 'refusal')),
    });
  },
};
