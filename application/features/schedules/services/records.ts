import {
  code,
  flag,
  list,
  listOfEach,
  listOrNone,
  shownAsOne,
  object,
  optional,
  text,
  textOrLines,
  withDefault,
  word,
  type ValueOf,
} from '@/core/fields';

/** The kinds of an appointment, as `tipoConsulta` names them. */
export const ScheduleTypesEnum = {
  ODONTO: 'odonto',
  EXAM: 'exame',
  HEALTH: 'saude',
  TELECONSULTATION: 'teleconsulta',
  URGENCY: 'urgencia',
  SURGERY: 'cirurgia',
} as const;
export type ScheduleTypesEnum = (typeof ScheduleTypesEnum)[keyof typeof ScheduleTypesEnum];

export const SchedulesFilterStatusEnum = { ...ScheduleTypesEnum, ALL: 'todos' } as const;
export type SchedulesFilterStatusEnum = (typeof SchedulesFilterStatusEnum)[keyof typeof SchedulesFilterStatusEnum];

/** What a surgery tells of the place where it happens. */
const place = {
  tipoLogradouro: optional(text),
  logradouro: optional(text),
  numero: optional(text),
  bairro: optional(text),
  nmCidade: optional(text),
  cdUf: optional(text),
  pontoReferencia: optional(text),
};
const people = { nmPrestadorFisico: optional(text), nmPrestadorJuridico: optional(text) };

/** A dental, health or teleconsultation appointment. */
const consultation = object({
  nuConsulta: optional(code),
  nuProtocolo: optional(text),
  /** "dd/MM/yyyy HH:mm:ss", or with a "T" and perhaps an offset. Read it with `appointmentInstant`. */
  dtConsulta: optional(word),
  tipoConsulta: optional(word),
  /** The code of the specialty, the type of exam or the surgery. */
  cdEspecialidade: optional(code),
  dsEspecialidade: optional(text),
  cdSubEspecialidade: optional(text),
  dsSubEspecialidade: optional(text),
  ...people,
  /** "Sim" when presence is confirmed. */
  confirmado: optional(word),
  telemedicina: optional(word),
  /** Where a teleconsultation takes place. */
  urlconsulta: optional(text),
  ...place,
  complemento: optional(text),
  nuTelefone: optional(list(text)),
  cdStatus: optional(code),
  appointmentIdPublic: optional(text),
  /** The specialty is booked as a series of sessions. */
  flExecutaSessao: optional(flag),
  cdEmpresaPlano: optional(code),
  dsRecomendacoes: optional(textOrLines),
});

const exam = object({
  nuExame: optional(code),
  nuProtocolo: optional(text),
  dtExameMarcado: optional(text),
  cdTipoExame: optional(code),
  nmTipoExame: optional(text),
  tipoConsulta: optional(word),
  dsDescricao: optional(text),
  ...people,
  /** "RUA A, 10 - SALA 2 - ALDEOTA - FORTALEZA/CE" */
  dsEnderecoPrestadorJuridico: optional(text),
  /** "S" when presence is confirmed. */
  flConfirmado: optional(word),
  senhaExame: optional(text),
  telefone: optional(text),
});

const surgery = object({
  nuConsulta: optional(text),
  nmCirurgia: optional(text),
  nuEspecialidade: withDefault(text, ''),
  /** ISO 8601 */
  dtConsulta: withDefault(word, ''),
  ...people,
  confirmado: optional(flag),
  status: optional(code),
  ...place,
});

const consultations = listOfEach(consultation);

/** The appointments in the answer of both home endpoints. */
export const homeAppointments = (withSurgeries: boolean) =>
  shownAsOne({
    agendamentosOdonto: consultations,
    agendamentosSaude: consultations,
    agendamentosTeleconsulta: consultations,
    agendamentosExames: listOfEach(exam),
    agendamentosCirurgicos: withSurgeries ? listOrNone(surgery) : { missing: 'default', read: () => [] },
  });

/** How to prepare for a type of exam; empty when there is nothing to prepare. */
export const preparation = object({ dsDescricao: withDefault(text, '') });

export type HomeConsultationItem = ValueOf<typeof consultation>;
export type HomeExamItem = ValueOf<typeof exam>;
export type HomeSurgeryItem = ValueOf<typeof surgery>;
export type HomeAppointmentsBody = ValueOf<ReturnType<typeof homeAppointments>>;

/** One appointment of any kind, to come or past. What a source does not say is absent. */
export interface ScheduleItem extends Omit<HomeConsultationItem, 'confirmado'> {
  /** The member has confirmed that they will be there. */
  confirmado?: boolean;
  addressFormated?: string;
  nuExame?: number | string;
  dsDescricao?: string;
  dsEnderecoPrestadorJuridico?: string;
  senhaExame?: string;
  nuCelular?: string;
}

const pastAppointment = object({
  number: optional(code),
  date: withDefault(word, ''),
  isConfirmed: withDefault(flag, false),
  /** "ELETIVA", "URGENCIA", "CIRURGIA" or another. */
  typeAttendance: withDefault(word, ''),
  appointmentIdPublic: withDefault(text, ''),
  protocol: optional(text),
  specialty: optional(object({ code: optional(code), description: optional(text), executeSession: optional(flag) })),
  provider: withDefault(object({ name: optional(text) }), {}),
  clinic: withDefault(
    object({
      name: optional(text),
      streetName: optional(text),
      streetType: optional(text),
      addressNumber: optional(text),
      district: optional(text),
      city: optional(text),
      state: optional(text),
      healthPlanCompanyCode: optional(code),
      addressComplement: optional(text),
      contacts: optional(list(text)),
      referencePoint: optional(text),
      telemedicine: optional(word),
    }),
    {},
  ),
});
/** One past appointment of the history. */
export type AppointmentHistoryRecord = ValueOf<typeof pastAppointment>;

export const schedulesHistory = object({ content: list(pastAppointment) });

/** The documents of a past teleconsultation, by kind. */
export type ScheduleFiles = Record<
  'atestados' | 'exames' | 'medicamentos' | 'relatorios',
  { id: string; url: string }[]
>;
