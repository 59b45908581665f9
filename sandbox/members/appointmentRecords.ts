// The back end's own records of appointments: several lists carry the same.
import { brazilianTime, brazilianTimeWithZone, isoTime } from '../frame/dates';
import type { Appointment } from './book';

/**
 * Flattens the clinic's address into separate fields. Consultation and surgery records spread it
 * in at their top level; the exam record builds one line of text instead.
 */
const place = ({ clinic }: Appointment) => ({
  tipoLogradouro: clinic.kind,
  logradouro: clinic.street,
  numero: clinic.number,
  complemento: clinic.complement,
  bairro: clinic.neighbourhood,
  nmCidade: clinic.city,
  cdUf: clinic.state,
  pontoReferencia: clinic.reference,
});

const people = ({ professional, clinic }: Appointment) => ({
  nmPrestadorFisico: professional,
  nmPrestadorJuridico: clinic.name,
});

/** Names the documents of a teleconsultation. */
export const publicId = ({ number }: Appointment) => `ag-${number}`;

/**
 * The kind alone decides the form: only 'teleconsulta' gets a time with its zone and telemedicina
 * 'S', so an 'urgencia' entry goes out with the plain time and 'N'. Without a part the
 * sub-specialty code is '0'. Spreading false adds nothing, so dsRecomendacoes is there for
 * 'odonto' alone.
 */
export const consultationRecord = (entry: Appointment) => ({
  nuConsulta: entry.number,
  nuProtocolo: entry.protocol,
  dtConsulta: entry.kind === 'teleconsulta' ? brazilianTimeWithZone(entry.at) : brazilianTime(entry.at),
  cdEspecialidade: entry.code,
  dsEspecialidade: entry.name,
  cdSubEspecialidade: entry.part?.code ?? '0',
  dsSubEspecialidade: entry.part?.name ?? '',
  ...people(entry),
  tipoConsulta: entry.kind,
  confirmado: entry.isConfirmed ? 'Sim' : 'Não',
  telemedicina: entry.kind === 'teleconsulta' ? 'S' : 'N',
  urlconsulta: '',
  appointmentIdPublic: publicId(entry),
  ...place(entry),
  nuTelefone: entry.clinic.phones,
  ...(entry.kind === 'odonto' && { dsRecomendacoes: entry.advice }),
  flExecutaSessao: entry.hasSessions,
});

/**
 * The caller's phone is used only where the booking gave none. Falsy pieces of the address are
 * dropped before joining, so a clinic without a complement leaves no doubled ' - '.
 */
export const examRecord = (entry: Appointment, phone: string) => ({
  nuExame: entry.number,
  nuProtocolo: entry.protocol,
  dtExameMarcado: brazilianTime(entry.at),
  cdTipoExame: entry.code,
  nmTipoExame: entry.name,
  tipoConsulta: 'exame',
  dsDescricao: entry.advice,
  ...people(entry),
  dsEnderecoPrestadorJuridico: [
    `${entry.clinic.kind} ${entry.clinic.street}, ${entry.clinic.number}`,
    entry.clinic.complement,
    entry.clinic.neighbourhood,
    `${entry.clinic.city}/${entry.clinic.state}`,
  ]
    .filter(Boolean)
    .join(' - '),
  flConfirmado: entry.isConfirmed ? 'S' : 'N',
  senhaExame: entry.password,
  telefone: entry.phone ?? phone,
});

/**
 * Unlike the other two records, this one sends the confirmation as a boolean, the time in ISO form
 * and the code as a number: '8' becomes 8.
 */
export const surgeryRecord = (entry: Appointment) => ({
  nuConsulta: entry.number,
  nmCirurgia: entry.name,
  nuEspecialidade: Number(entry.code),
  dtConsulta: isoTime(entry.at),
  ...people(entry),
  confirmado: entry.isConfirmed,
  status: 1,
  ...place(entry),
});
