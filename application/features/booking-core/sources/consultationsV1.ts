// The first version of the back end for consultations and teleconsultations.
import type { HttpResponse } from '@/core/http';
import { aside, Mask } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking, ScheduleData } from '../records';
import { SchedulingHealthService } from '../services/SchedulingHealthService';
import type { Source } from '../source';
import { NetworkType } from '../vocabulary';
import { ask, quietly } from './ask';
import {
  appointmentsAnswer,
  consultations,
  findConsultation,
  isRemote,
  runsInSessions,
  specialtyStatuses,
  subSpecialtyOf,
  toSpecialty,
} from './consultations';
import { logHalt, logUnits } from './halts';
import { askHours, getHourFromIso, toDays } from './hours';
import { readReason, readVisit, send } from './outcomes';
import { namedPlace, zoneParams } from './places';
import { findUnits, networkOf, noUnits, remoteUnitsAnswer, toHealthUnit } from './units';

const service = new SchedulingHealthService();
const { InternalizedNetwork } = NetworkType;

const hourParams = (data: ScheduleData, unit = data.selectedProvider) => ({
  especialidade: data.specialty?.cdEspecialidade,
  prestadorJuridico: unit?.code,
  subEspecialidade: subSpecialtyOf(data),
});

/** Loads the units that offer teleconsultations. */
async function getRemoteUnits(booking: Booking) {
  const { district, specialty } = booking.scheduleData;
  const request = service.getClinics({
    especialidade: specialty?.cdEspecialidade,
    uf: district?.cdUf,
    cidade: district?.nmCidade,
    telemedicina: 'S',
    subEspecialidade: subSpecialtyOf(booking.scheduleData),
  });
  const read = ({ body }: HttpResponse) => {
    const { rede, unidades } = remoteUnitsAnswer.read(body, 'units');
    const network = networkOf(rede);
    if (unidades.length > 0 && network !== InternalizedNetwork) logUnits('ONLY_PHONE_AVAILABLE', booking);
    return { ...noUnits, location: unidades.map((unit) => toHealthUnit(unit, network)) };
  };
  const none = () => noUnits;
  return ask(request, { 200: read, 204: none, 400: none, 401: quietly, 422: none });
}

export const consultationsV1: Source = {
  ...consultations,

  getChoices: (booking, signal) => {
    const { district } = booking.scheduleData;
    const place = { ...namedPlace(district), telemedicine: isRemote(booking) ? 'S' : undefined };
    return ask(service.getSpecialities(place, signal), specialtyStatuses, { signal });
  },

  getLastChoice: () => {
    const read = ({ body }: HttpResponse) => {
      const [latest] = appointmentsAnswer.read(body, 'appointments').agendamentos;
      return latest && toSpecialty(latest);
    };
    return aside(ask(service.getSchedules(), { 200: read, other: quietly }));
  },

  findBooked: (choice, signal) => {
    const read = ({ body }: HttpResponse) =>
      findConsultation(appointmentsAnswer.read(body, 'appointments').agendamentos, choice);
    return ask(service.getSchedules(signal), { 200: read, 204: () => undefined, other: quietly }, { signal });
  },

  getUnits: (booking, { radius }) => {
    if (isRemote(booking)) return getRemoteUnits(booking);
    const { scheduleData: data } = booking;
    const request = service.getProvidersByLocation({
      ...namedPlace(data.district),
      specialtyCode: data.specialty?.cdEspecialidade,
      subSpecialtyCode: subSpecialtyOf(data),
      distance: radius || undefined,
      telemedicina: 'N',
      ...zoneParams(data),
    });
    return findUnits(booking, request, { missing: 'NOT_SCHEDULE_AVAILABLE', toUnit: toHealthUnit });
  },

  getDays: async (booking, { professional, unit } = {}) => {
    const { scheduleData: data } = booking;
    const replaced = data.schedule?.nuConsulta ?? data.codeSchedule;
    const request = service.getDates({
      ...namedPlace(data.district),
      ...hourParams(data, unit),
      prestadorFisico: professional?.cdPrestadorFisico,
      nuConsulta: runsInSessions(data) ? replaced : undefined,
    });
    // Here analytics expects the event after every answer, even if there are free days.
    void request.then(() => logHalt(booking, 'NOT_SCHEDULE_AVAILABLE'));
    return ask(request, { 200: toDays, 204: () => [], 422: quietly, 500: quietly });
  },

  getHours: (booking, date, { shift, professional } = {}) => {
    const { scheduleData: data } = booking;
    const request = service.getProviders({
      ...hourParams(data),
      filtroTurno: shift,
      specialtyName: data.specialty?.dsEspecialidade,
      city: data.district?.nmCidade,
      prestadorFisico: professional?.cdPrestadorFisico,
      dataConsulta: date,
    });
    return askHours(booking, request, { 422: quietly });
  },

  send: ({ scheduleData: data, phone }) => {
    const { specialty, selectedProvider, professional, codeSchedule, email } = data;
    const wish = {
      cdEspecialidade: specialty?.cdEspecialidade,
      cdPrestadorJuridico: String(selectedProvider?.code),
      cdPrestadorFisico: String(professional?.cdPrestadorFisico),
      dtAgendamento: professional?.date,
      horarioAgendamento: getHourFromIso(professional?.hour ?? ''),
      cdPontoEntrada: returnCdPontoEntrada(),
      cdSubEspecialidade: subSpecialtyOf(data),
      email,
    };
    return send(
      codeSchedule
        ? service.updateBook({ nuConsulta: codeSchedule, ...wish })
        : service.createBook({ ...wish, nuCelular: Mask.unMaskPhone(phone ?? '') }),
      readVisit,
      { 400: readReason, 422: readReason },
    );
  },
};
