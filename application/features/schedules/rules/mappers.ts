import { ConvertAddress, ConvertExamAddress, twoDigits, writeDate } from '@/core/utils';

import {
  ScheduleTypesEnum,
  type AppointmentHistoryRecord,
  type HomeConsultationItem,
  type HomeExamItem,
  type HomeSurgeryItem,
  type ScheduleItem,
} from '../services/records';

type Place = Pick<
  HomeConsultationItem,
  'tipoLogradouro' | 'logradouro' | 'numero' | 'bairro' | 'nmCidade' | 'cdUf' | 'pontoReferencia'
>;

/** Where an appointment takes place, in one line. */
export const addressOf = (place: Place) =>
  ConvertAddress({
    street: [place.tipoLogradouro, place.logradouro].filter(Boolean).join(' '),
    number: place.numero,
    neighborhood: place.bairro,
    city: place.nmCidade,
    uf: place.cdUf,
    referencePoint: place.pontoReferencia,
  });

/** A dental, health or teleconsultation appointment. */
export function mapScheduleItem(item: HomeConsultationItem): ScheduleItem {
  return {
    ...item,
    dtConsulta: inOneForm(item.dtConsulta),
    confirmado: item.confirmado === 'Sim',
    addressFormated: addressOf(item),
  };
}

export function mapperExamScheduleItem(item: HomeExamItem): ScheduleItem {
  const address = ConvertExamAddress(item.dsEnderecoPrestadorJuridico);
  return {
    nuExame: item.nuExame,
    nuConsulta: item.nuExame,
    nuProtocolo: item.nuProtocolo,
    dtConsulta: inOneForm(item.dtExameMarcado),
    tipoConsulta: item.tipoConsulta,
    cdEspecialidade: item.cdTipoExame,
    dsEspecialidade: item.nmTipoExame,
    cdSubEspecialidade: '',
    dsSubEspecialidade: '',
    nmPrestadorFisico: item.nmPrestadorFisico,
    nmPrestadorJuridico: item.nmPrestadorJuridico,
    confirmado: item.flConfirmado === 'S',
    urlconsulta: '',
    tipoLogradouro: '',
    logradouro: '',
    numero: '',
    complemento: '',
    ...(address && { bairro: address.district, nmCidade: address.city, cdUf: address.state }),
    pontoReferencia: '',
    nuTelefone: [],
    cdStatus: '',
    dsDescricao: item.dsDescricao,
    dsEnderecoPrestadorJuridico: item.dsEnderecoPrestadorJuridico,
    addressFormated: item.dsEnderecoPrestadorJuridico,
    senhaExame: item.senhaExame,
    nuCelular: item.telefone,
  };
}

/**
 * Writes an ISO 8601 date-time as "05/03/2024 14:30:00", like the dates of the other appointments. Any other text stays
 * as it is.
 */
function inOneForm(text = ''): string {
  const date = new Date(/^\d{4}-\d{2}-\d{2}[T ]\d/.test(text) ? text.replace(' ', 'T') : NaN);
  if (Number.isNaN(date.getTime())) return text;
  return `${writeDate(date)} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(twoDigits).join(':')}`;
}

export function parseSurgeryAppointment(item: HomeSurgeryItem): ScheduleItem {
  return {
    nuConsulta: item.nuConsulta,
    appointmentIdPublic: item.nuConsulta,
    dtConsulta: inOneForm(item.dtConsulta),
    tipoConsulta: ScheduleTypesEnum.SURGERY,
    cdEspecialidade: item.nuEspecialidade,
    dsEspecialidade: item.nmCirurgia,
    cdSubEspecialidade: '',
    dsSubEspecialidade: '',
    nmPrestadorFisico: item.nmPrestadorFisico,
    nmPrestadorJuridico: item.nmPrestadorJuridico,
    confirmado: item.confirmado,
    tipoLogradouro: item.tipoLogradouro,
    logradouro: item.logradouro,
    numero: item.numero,
    complemento: '',
    bairro: item.bairro,
    nmCidade: item.nmCidade,
    cdUf: item.cdUf,
    pontoReferencia: item.pontoReferencia ?? '',
    nuTelefone: [],
    addressFormated: addressOf(item),
    cdStatus: item.status,
  };
}

/** The kind of a past appointment, from the kind of care and whether it was held at a distance ("S"). */
export function formatTypeConsultation(typeAttendance: string, telemedicine: string): ScheduleTypesEnum {
  if (typeAttendance === 'CIRURGIA') return ScheduleTypesEnum.SURGERY;
  if (telemedicine === 'S' && typeAttendance === 'URGENCIA') return ScheduleTypesEnum.URGENCY;
  if (telemedicine === 'S' && typeAttendance === 'ELETIVA') return ScheduleTypesEnum.TELECONSULTATION;
  return ScheduleTypesEnum.HEALTH;
}

export function mapScheduleHistoryItem(record: AppointmentHistoryRecord): ScheduleItem {
  const { specialty, provider, clinic } = record;
  const { streetName = '', addressNumber = '', district = '', city = '', state = '', telemedicine = 'N' } = clinic;
  return {
    nuConsulta: record.number,
    nuProtocolo: record.protocol ?? '',
    dtConsulta: inOneForm(record.date),
    tipoConsulta: formatTypeConsultation(record.typeAttendance, telemedicine),
    cdEspecialidade: specialty?.code ?? '',
    dsEspecialidade: specialty?.description ?? '',
    nmPrestadorFisico: provider.name,
    nmPrestadorJuridico: clinic.name,
    confirmado: record.isConfirmed,
    telemedicina: telemedicine,
    urlconsulta: '',
    tipoLogradouro: clinic.streetType,
    logradouro: clinic.streetName,
    complemento: clinic.addressComplement ?? '',
    bairro: clinic.district,
    nmCidade: clinic.city,
    cdUf: clinic.state,
    pontoReferencia: clinic.referencePoint ?? '',
    nuTelefone: clinic.contacts ?? [],
    addressFormated: `${streetName}, ${addressNumber} - ${district}, ${city} - ${state}`,
    appointmentIdPublic: record.appointmentIdPublic,
    flExecutaSessao: specialty?.executeSession === true,
    cdEmpresaPlano: clinic.healthPlanCompanyCode,
  };
}
