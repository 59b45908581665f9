import { code, list, listOrNone, number, object, optional, text, withDefault } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { session } from '@/core/session';
import { aside, sortArray } from '@/core/utils';
import { returnCdPontoEntrada } from '@/core/vocabulary';

import type { Booking, BookingProviderUnit, ScheduleData } from '../records';
import { SchedulingOdontoService } from '../services/SchedulingOdontoService';
import { isExam, type FoundUnits, type Source, type UnitSearch } from '../source';
import { DENTAL_SURGERY, NetworkType, TypeLocalEnum } from '../vocabulary';
import { ask, quietly } from './ask';
import { appointmentsAnswer, isOfChoice, subSpecialtyOf, toBooked, toSpecialties, toSpecialty } from './consultations';
import { logHalt, logUnits } from './halts';
import { askHours, toDays, toFreeHours } from './hours';
import { readVisit, send } from './outcomes';
import { isAroundPhone, positionOf } from './places';
import { noUnits, phonesIn } from './units';

const service = new SchedulingOdontoService();

/** This unit stands at a different address each day, where its dentist works. */
const TRAVELLING_UNIT = 30456428;
/**
 * The distance in kilometres if the member has chosen neither a distance nor a neighbourhood. Within it, partners are
 * not searched for.
 */
const NEAR = '5';
const MOST_NEIGHBORHOODS = 40;

const neighborhoodsAnswer = object({
  bairros: listOrNone(object({ nmBairro: withDefault(text, ''), nmCidade: optional(text), cdUf: optional(text) })),
});

const position = { latitude: optional(number), longitude: optional(number), distancia: optional(number) };
const ownUnits = object({
  unidades: list(
    object({
      codigo: code,
      nome: withDefault(text, ''),
      nuTelefone: optional(text),
      tpLogradouro: optional(text),
      logradouro: optional(text),
      complemento: optional(text),
      pontoReferencia: optional(text),
      bairro: optional(text),
      nmCidade: optional(text),
      cdUf: optional(text),
      cep: optional(text),
      cdAtendimentoAcessoEspecial: optional(text),
      ...position,
    }),
  ),
});
const partnerUnits = object({
  prestadores: listOrNone(
    object({
      codigo: code,
      nome: withDefault(text, ''),
      contatos: optional(list(text)),
      logradouro: optional(text),
      numero: optional(text),
      complemento: optional(text),
      bairro: optional(text),
      cidade: optional(text),
      uf: optional(text),
      cep: optional(text),
      ...position,
    }),
  ),
});
const address = object({
  cdTipoLogradouro: optional(text),
  nmRuaEndereco: text,
  nuEndereco: optional(text),
  dsComplEndereco: optional(text),
  dsPontoReferencia: optional(text),
  nmBairroEndereco: optional(text),
  nmCidadeEndereco: optional(text),
  cdUfEndereco: optional(text),
  cdCepEmdereco: optional(text),
});

function readOwnUnits({ body }: HttpResponse): FoundUnits {
  const location = ownUnits.read(body ?? { unidades: [] }, 'units').unidades.map((from): BookingProviderUnit => ({
    code: from.codigo,
    name: from.nome,
    phone: phonesIn(from.nuTelefone),
    tpLogradouro: from.tpLogradouro,
    street: from.logradouro,
    complement: from.complemento,
    referencePoint: from.pontoReferencia,
    district: from.bairro,
    city: from.nmCidade,
    stateCode: from.cdUf,
    zipCode: from.cep,
    latitude: from.latitude,
    longitude: from.longitude,
    distance: from.distancia,
    specialAccessService: from.cdAtendimentoAcessoEspecial,
    telemedicine: false,
    networkType: NetworkType.InternalizedNetwork,
  }));
  return { ...noUnits, location };
}

function readPartners({ body }: HttpResponse): BookingProviderUnit[] {
  return partnerUnits.read(body, 'partners').prestadores.map((from) => ({
    code: Number(from.codigo),
    name: from.nome,
    phone: from.contatos,
    street: from.logradouro,
    number: from.numero,
    complement: from.complemento,
    district: from.bairro,
    city: from.cidade,
    stateCode: from.uf,
    zipCode: from.cep,
    latitude: from.latitude,
    longitude: from.longitude,
    distance: from.distancia,
    specialAccessService: 'T',
    telemedicine: false,
    networkType: NetworkType.SupportNetwork,
  }));
}

function unitsBody({ district, specialty, codeSchedule, ...data }: ScheduleData, search: UnitSearch) {
  const { radius, neighborhood, isAdapted } = search;
  const wanted = neighborhood ? [neighborhood] : (district?.neighborhoods ?? []);
  const isByPosition = isAroundPhone(district) && wanted.length === 0;
  const filter = wanted.length > MOST_NEIGHBORHOODS ? [] : wanted;
  return {
    cdEspecialidade: String(specialty?.cdEspecialidade),
    cdSubEspecialidade: String(subSpecialtyOf({ ...data, specialty }) ?? 0),
    cdAtendimentoAcessoEspecial: isAdapted ? 'S' : 'T',
    incluirBairrosVizinhos: (!codeSchedule && district?.incluirBairrosVizinhos) || 'N',
    distancia: radius > 0 ? String(radius) : wanted.length > 0 ? undefined : NEAR,
    ...(isByPosition
      ? { tpLocalidade: TypeLocalEnum.COORDINATE, nmLocal: positionOf(district), filtroBairro: [] }
      : {
          tpLocalidade: TypeLocalEnum.CITY,
          cdUf: district?.cdUf,
          nmCidade: district?.nmCidade,
          filtroBairro:
            radius > 0
              ? undefined
              : filter.map((one) => ({ bairro: one.district, cidade: district?.nmCidade, uf: district?.cdUf })),
        }),
  };
}

/** Loads the partners from the guide of dentists. Members have to call them. */
async function getPartners(booking: Booking, body: ReturnType<typeof unitsBody>): Promise<FoundUnits> {
  const isByPosition = body.tpLocalidade === TypeLocalEnum.COORDINATE;
  const wholeCity = {
    bairro: '',
    uf: booking.scheduleData.district?.cdUf,
    cidade: booking.scheduleData.district?.nmCidade,
  };
  const request = service.getDentalGuideProviders({
    cdEspecialidade: body.cdEspecialidade,
    dsTipo: 'CONSULTORIOS/CLINICAS',
    tpLocalidade: isByPosition ? 'Coordenadas' : 'Cidade',
    distancia: body.distancia,
    nmLocal: 'nmLocal' in body ? body.nmLocal : undefined,
    filtroBairro: isByPosition ? [] : body.filtroBairro?.length ? body.filtroBairro : [wholeCity],
  });
  const none = () => [];
  const onFailed = () => logHalt(booking, 'NOT_UNITY_AVAILABLE', true);
  const statuses = { 200: readPartners, 204: none, 404: none, 422: none, other: quietly };
  const location = await ask(request, statuses, { onFailed });
  if (location.length > 0) logUnits('ONLY_PHONE_AVAILABLE', booking);
  else onFailed();
  return { ...noUnits, location };
}

/** The unit as the member chose it. Its address may be that of another day. */
const unitOf = ({ selectedProvider: unit }: ScheduleData) => unit?.asChosen ?? unit;

const hourParams = (data: ScheduleData) => ({
  cdUf: data.district?.cdUf,
  nmCidade: data.district?.nmCidade,
  nmBairro: unitOf(data)?.district ?? data.district?.nmBairro,
  cdEspecialidade: data.specialty?.cdEspecialidade,
  cdAtendimentoAcessoEspecial: 'T',
  cdPrestadorJuridico: data.selectedProvider?.code,
  cdSubEspecialidade: subSpecialtyOf(data) ?? 0,
});

export const dental: Source = {
  getChoices: ({ scheduleData: { district } }, signal) => {
    const place = isAroundPhone(district)
      ? { tpLocalidade: TypeLocalEnum.COORDINATE, nmLocal: positionOf(district) }
      : { tpLocalidade: TypeLocalEnum.CITY, cdUf: district?.cdUf, nmCidade: district?.nmCidade };
    const none = () => [];
    const statuses = { 200: ({ body }: HttpResponse) => toSpecialties(body), 204: none, 422: none };
    return ask(service.getSpecialities(place, signal), statuses, { signal });
  },

  getLastChoice: () => {
    const read = ({ body }: HttpResponse) => {
      const [latest] = appointmentsAnswer.read(body, 'appointments').agendamentos;
      return latest && toSpecialty(latest);
    };
    return aside(ask(service.getSchedules(), { 200: read, other: quietly }));
  },

  findBooked: (choice, signal) => {
    if (isExam(choice)) return Promise.resolve(undefined);
    const part = choice.subEspecialidades?.cdSubEspecialidade ?? 0;
    const read = ({ body }: HttpResponse) => {
      const found = appointmentsAnswer
        .read(body, 'appointments')
        .agendamentos.find(
          ({ nuConsulta, cdEspecialidade, cdSubEspecialidade }) =>
            nuConsulta &&
            isOfChoice(cdEspecialidade, choice) &&
            (choice.cdEspecialidade !== DENTAL_SURGERY || Number(cdSubEspecialidade) === part),
        );
      return found && { ...toBooked(found), isTelemedicine: false };
    };
    return ask(service.getSchedules(signal), { 200: read, 204: () => undefined, other: quietly }, { signal });
  },

  getNeighborhoods: async ({ scheduleData: { district, specialty } }, signal) => {
    const { findDentalRegistration } = await import('@/features/member-card');
    const request = service.getDistrictsGuide(
      {
        cdUf: district?.cdUf ?? '',
        nmCidade: district?.nmCidade ?? '',
        cdPlanoANS: await findDentalRegistration(session().selectedBeneficiary?.nuRegistroPlano),
        cdEspecialidade: String(specialty?.cdEspecialidade ?? 0),
        tpLocalidade: 'Cidade',
      },
      signal,
    );
    const none = () => ({ list: [], isClosedSpecialty: false });
    const read = ({ body }: HttpResponse) => {
      const { bairros } = neighborhoodsAnswer.read(body, 'neighbourhoods');
      const named = bairros.filter(({ nmBairro }) => nmBairro);
      const sorted = sortArray({ array: named, propForSorting: 'nmBairro' });
      return {
        list: sorted.map(({ nmBairro, nmCidade, cdUf }) => ({ district: nmBairro, city: nmCidade, state: cdUf })),
        isClosedSpecialty: false,
      };
    };
    return ask(request, { 200: read, 204: none, 422: none, other: quietly }, { signal });
  },

  getUnits: async (booking, search) => {
    const body = unitsBody(booking.scheduleData, search);
    const found = await ask(
      service.getProviders(body),
      { 200: readOwnUnits, 204: () => undefined, 422: quietly },
      { onFailed: () => logHalt(booking, 'NOT_UNITY_AVAILABLE', true) },
    );
    if (found) return found;
    return search.isAdapted || body.distancia === NEAR ? noUnits : getPartners(booking, body);
  },

  getDays: async (booking) => {
    const request = service.getDates(hourParams(booking.scheduleData));
    // Here analytics expects the event after every answer, even if there are free days.
    void request.then(() => logHalt(booking, 'NOT_UNITY_AVAILABLE'));
    return ask(request, { 200: toDays, 204: () => [], 422: quietly, 500: quietly });
  },

  getHours: (booking, date, { shift } = {}) => {
    const request = service.getAvailableTimes({
      ...hourParams(booking.scheduleData),
      filtroTurno: shift,
      dataConsulta: date,
    });
    const read = (answer: HttpResponse) =>
      toFreeHours(answer).map((one) => ({ ...one, horariosDisponiveis: one.horariosDisponiveis.sort() }));
    return askHours(booking, request, { 200: read, 422: quietly });
  },

  locateUnit: async ({ scheduleData }, { cdPrestadorFisico, date }) => {
    const unit = unitOf(scheduleData);
    if (!unit || Number(unit.code) !== TRAVELLING_UNIT) return unit;
    const request = service.getProvidersAddress({
      cdEspecialidade: scheduleData.specialty?.cdEspecialidade ?? 0,
      cdPrestadorFisico,
      cdPrestadorJuridico: unit.code,
      dtConsulta: date,
    });
    const read = ({ body }: HttpResponse): BookingProviderUnit => {
      const at = address.read(body, 'address');
      return {
        ...unit,
        asChosen: unit,
        tpLogradouro: at.cdTipoLogradouro,
        street: at.nmRuaEndereco,
        number: at.nuEndereco,
        complement: at.dsComplEndereco,
        referencePoint: at.dsPontoReferencia,
        district: at.nmBairroEndereco,
        city: at.nmCidadeEndereco,
        stateCode: at.cdUfEndereco,
        zipCode: at.cdCepEmdereco,
      };
    };
    // If the answer contains no address, the unit keeps the one it has.
    return ask(request, { 200: read, 204: () => unit });
  },

  send: ({ scheduleData: data }) => {
    const { specialty, selectedProvider, professional, codeSchedule } = data;
    const wish = {
      cdEspecialidade: specialty?.cdEspecialidade,
      cdPrestadorJuridico: String(selectedProvider?.code),
      cdPrestadorFisico: String(professional?.cdPrestadorFisico),
      dtConsulta: professional?.date,
      horarioConsulta: professional?.hour,
      cdPontoEntrada: returnCdPontoEntrada(),
      cdSubEspecialidade: subSpecialtyOf(data) ?? 0,
    };
    const request = codeSchedule ? service.updateBook({ nuConsulta: codeSchedule, ...wish }) : service.createBook(wish);
    return send(request, readVisit, { 422: () => ({ type: 'refused', reason: 'Informações inválidas.' }) });
  },
};
