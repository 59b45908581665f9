import { code, flag, listOrNone, object, optional, text, withDefault, word } from '@/core/fields';
import { badStatusOf, type HttpResponse } from '@/core/http';
import { session } from '@/core/session';
import { aside, Mask } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';
import { getPreparoExams } from '@/features/schedules';

import type { Booking, ScheduleExam } from '../records';
import { schedulingExamsService as service } from '../services/SchedulingExamsService';
import type { Booked, Source } from '../source';
import { ask, quietly } from './ask';
import { codeOf, isOfChoice, neighborhoodStatuses } from './consultations';
import { logHalt } from './halts';
import { askHours, getHourFromIso, toDays, toFreeHours } from './hours';
import { readReason, send } from './outcomes';
import { namedPlace, unitPlaceParams } from './places';
import { findUnits, toExamUnit } from './units';

const typesAnswer = object({
  tiposExames: listOrNone(
    object({
      cdTipoExame: code,
      dsTipoExame: text,
      cdProcedimento: optional(text),
      flAutorizacao: optional(flag),
      flPreparo: optional(flag),
    }),
  ),
});

const bookedExam = object({
  /** Without this number, the appointment can't be replaced. */
  nuExame: withDefault(text, ''),
  cdTipoExame: withDefault(text, ''),
  nmTipoExame: withDefault(text, ''),
  dtExameMarcado: withDefault(text, ''),
  nmPrestadorJuridico: withDefault(text, ''),
  nmPrestadorFisico: withDefault(text, ''),
  tipoConsulta: withDefault(word, 'exame'),
});
const appointments = object({ agendamentosExames: listOrNone(bookedExam) });
const lastExams = object({ exames: listOrNone(bookedExam) });

const made = object({
  nuProtocolo: optional(text),
  dsDescricao: optional(text),
  reagendamentoExame: optional(object({ protocoloAgendamento: optional(text) })),
});
function readMade(body: unknown): Booked | undefined {
  const { nuProtocolo, dsDescricao, reagendamentoExame } = optional(made).read(body, 'booking') ?? {};
  if (!reagendamentoExame && !nuProtocolo && !dsDescricao) return undefined;
  return { protocol: reagendamentoExame?.protocoloAgendamento ?? nuProtocolo, guidelines: dsDescricao };
}

const ageOf = (unknown = 18) => session().selectedBeneficiary?.idadeC ?? unknown;
const isMale = () => session().infosBeneficiary?.beneficiary.flSexoUsuarioC === 'MASCULINO';

const hourParams = ({ exam, selectedProvider }: Booking['scheduleData']) => ({
  cdTipoExame: String(exam?.cdTipoExame),
  cdPrestadorJuridico: String(selectedProvider?.code),
});

export const exams: Source = {
  getChoices: ({ scheduleData: { district } }, signal) => {
    const request = service().getExamTypeLocation(
      { ...namedPlace(district), gender: isMale() ? 'M' : 'F', age: ageOf() },
      signal,
    );
    const read = ({ body }: HttpResponse): ScheduleExam[] => typesAnswer.read(body, 'exams').tiposExames;
    const none = () => [];
    return ask(request, { 200: read, 204: none, 422: none, other: quietly }, { signal });
  },

  getLastChoice: () => {
    const read = ({ body }: HttpResponse) => {
      const [latest] = lastExams.read(body, 'appointments').exames;
      return latest && { cdTipoExame: latest.cdTipoExame, dsTipoExame: latest.nmTipoExame };
    };
    return aside(ask(service().getLastSchedule(), { 200: read, other: quietly }));
  },

  getGuidelines: ({ cdTipoExame }) => getPreparoExams(Number(cdTipoExame), String(ageOf())),

  findBooked: (choice, signal) => {
    const read = ({ body }: HttpResponse) => {
      const all = appointments.read(body, 'appointments').agendamentosExames;
      const found = all.find(({ nuExame, cdTipoExame }) => nuExame && isOfChoice(cdTipoExame, choice));
      return (
        found && {
          codeSchedule: found.nuExame,
          dateSchedule: found.dtExameMarcado,
          nameClinic: found.nmPrestadorJuridico,
          nameProvider: found.nmPrestadorFisico,
          nameSpecialty: found.nmTipoExame,
          nameSubspecialty: '',
          typeSchedule: found.tipoConsulta,
          isTelemedicine: false,
        }
      );
    };
    return ask(service().getSchedules(signal), { 200: read, 204: () => undefined, other: quietly }, { signal });
  },

  getAuthorization: (choice, signal) => {
    const refuse = (answer: HttpResponse) =>
      ['broken', 'noAnswer'].includes(badStatusOf(answer) ?? '') ? quietly(answer) : { isAllowed: false };
    const request = service().getAuthorization(codeOf(choice), signal);
    return ask(request, { 200: () => ({ isAllowed: true }), other: refuse }, { signal });
  },

  checkPassword: async ({ cdTipoExame }, password) => {
    const accepted = () => 'accepted' as const;
    const request = service().postPrePasswordValidation(String(cdTipoExame), password);
    const isKnown = await ask(request, { 200: accepted, other: quietly }).catch(() => undefined);
    if (isKnown) return isKnown;
    // If the password is right, the back end answers with an empty body.
    const judge = ({ body }: HttpResponse) => (body ? 'failed' : 'accepted');
    const verdict = ask<'accepted' | 'wrong' | 'failed'>(
      service().postPasswordValidation(String(cdTipoExame), password),
      { 200: judge, 204: judge, 404: () => 'wrong', other: quietly },
    );
    return verdict.catch(() => 'failed');
  },

  getNeighborhoods: ({ scheduleData: { district, exam } }, signal) => {
    const { stateCode, cityName, typeLocalName } = namedPlace(district);
    const request = service().getNeighborhoodsExam(
      { cdTipoExame: exam?.cdTipoExame, cdUf: stateCode, nmLocal: cityName, nmTipoLocal: typeLocalName },
      signal,
    );
    return ask(request, neighborhoodStatuses, { signal });
  },

  getUnits: (booking, search) => {
    const { scheduleData: data } = booking;
    const request = service().getProvidersByLocation({
      ...unitPlaceParams(data, search),
      specialtyCode: data.specialty?.cdEspecialidade,
      examType: data.exam?.cdTipoExame,
      telemedicina: 'N',
    });
    const statuses = { other: quietly };
    return findUnits(booking, request, { missing: 'NOT_SCHEDULE_AVAILABLE', toUnit: toExamUnit, statuses });
  },

  getDays: (booking) => {
    const { scheduleData: data } = booking;
    const none = () => {
      logHalt(booking, 'NOT_SCHEDULE_AVAILABLE');
      return [];
    };
    const request = service().getDates({ ...hourParams(data), cdProcedimento: String(data.exam?.cdProcedimento) });
    return ask(request, { 200: toDays, 204: none }, { onFailed: none });
  },

  getHours: (booking, date, { shift } = {}) => {
    const request = service().getAvailableTimes({
      ...hourParams(booking.scheduleData),
      dtData: date,
      filtroTurno: shift,
    });
    // Some units write the day before the hour.
    const read = (answer: HttpResponse) =>
      toFreeHours(answer).map((one) => ({ ...one, horariosDisponiveis: one.horariosDisponiveis.map(getHourFromIso) }));
    return askHours(booking, request, { 200: read });
  },

  send: ({ scheduleData, phone }) => {
    const { exam, selectedProvider, professional, codeSchedule, schedule, email } = scheduleData;
    const wish = {
      cdPrestadorJuridico: String(selectedProvider?.code),
      cdPrestadorFisico: String(professional?.cdPrestadorFisico),
      dtAgendamento: professional?.date,
      horarioAgendamento: professional?.hour,
      cdTipoExame: Number(exam?.cdTipoExame),
      cdPontoEntrada: returnCdPontoEntrada(),
      email,
    };
    return send(
      codeSchedule
        ? service().updateBook({
            ...wish,
            nuExame: codeSchedule,
            // If the member's list names a phone for the appointment, it is kept.
            nuCelular: schedule?.nuCelular || Mask.unMaskPhone(phone ?? ''),
            scheduleData: { ...scheduleData, professional: professional && { observations: [], ...professional } },
          })
        : service().createBook({
            ...wish,
            nuIdade: session().selectedBeneficiary?.idadeC,
            nuCelular: Mask.unMaskPhone(phone ?? ''),
          }),
      readMade,
      { 422: readReason },
    );
  },
};
