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

/** One appointment of any kind, to come or past. What a source does not say is absent. */
export interface ScheduleItem {
  /** Compare it as text: some sources give a number. For exams it is the exam's number. */
  nuConsulta?: number | string;
  nuProtocolo?: string;
  /** "dd/MM/yyyy HH:mm:ss", or with a "T" and perhaps an offset. Read it with `appointmentInstant`. */
  dtConsulta?: string;
  tipoConsulta?: string;
  /** Of the specialty, the type of exam or the surgery. */
  cdEspecialidade?: number | string;
  dsEspecialidade?: string;
  cdSubEspecialidade?: string;
  dsSubEspecialidade?: string;
  nmPrestadorFisico?: string;
  nmPrestadorJuridico?: string;
  /** The member has confirmed that they will be there. */
  confirmado?: boolean;
  telemedicina?: string;
  /** Where a teleconsultation takes place. */
  urlconsulta?: string;
  tipoLogradouro?: string;
  logradouro?: string;
  numero?: string;
  complemento?: string;
  bairro?: string;
  nmCidade?: string;
  cdUf?: string;
  pontoReferencia?: string | null;
  nuTelefone?: string[];
  addressFormated?: string;
  cdStatus?: unknown;
  appointmentIdPublic?: string;
  /** The specialty is booked as a series of sessions. */
  flExecutaSessao?: boolean;
  cdEmpresaPlano?: number | string;
  /** One text, or one line each. */
  dsRecomendacoes?: string | string[];
  nuExame?: number | string;
  dsDescricao?: string;
  dsEnderecoPrestadorJuridico?: string;
  senhaExame?: string;
  nuCelular?: string;
}

/** A dental, health or teleconsultation appointment as the back end sends it. */
export interface HomeConsultationItem extends Omit<ScheduleItem, 'confirmado' | 'addressFormated'> {
  /** "Sim" when presence is confirmed. */
  confirmado?: string;
}

export interface HomeExamItem {
  nuExame: number | string;
  nuProtocolo?: string;
  dtExameMarcado: string;
  cdTipoExame?: number | string;
  nmTipoExame?: string;
  tipoConsulta?: string;
  dsDescricao?: string;
  nmPrestadorFisico?: string;
  nmPrestadorJuridico?: string;
  /** "RUA A, 10 - SALA 2 - ALDEOTA - FORTALEZA/CE" */
  dsEnderecoPrestadorJuridico?: string | null;
  /** "S" when presence is confirmed. */
  flConfirmado?: string;
  senhaExame?: string;
  telefone?: string;
}

export interface HomeSurgeryItem {
  nuConsulta: number;
  nmCirurgia?: string;
  nuEspecialidade?: number;
  /** ISO 8601 */
  dtConsulta: string;
  nmPrestadorFisico?: string;
  nmPrestadorJuridico?: string;
  confirmado?: boolean;
  status?: unknown;
  tipoLogradouro?: string;
  logradouro?: string;
  numero?: string;
  bairro?: string;
  nmCidade?: string;
  cdUf?: string;
  pontoReferencia?: string | null;
}

/** The appointments in the answer of both home endpoints. */
export interface HomeAppointmentsBody {
  agendamentosOdonto: HomeConsultationItem[];
  agendamentosSaude: HomeConsultationItem[];
  agendamentosTeleconsulta: HomeConsultationItem[];
  agendamentosExames: HomeExamItem[];
  agendamentosCirurgicos?: HomeSurgeryItem[] | null;
}

/** One past appointment of the history. */
export interface AppointmentHistoryRecord {
  number: number;
  date: string;
  isConfirmed: boolean;
  /** "ELETIVA", "URGENCIA", "CIRURGIA" or another. */
  typeAttendance: string;
  appointmentIdPublic: string;
  protocol?: string;
  specialty?: { code?: number | string; description?: string; executeSession?: boolean };
  provider: { name: string };
  clinic: {
    name: string;
    streetName?: string;
    streetType?: string;
    addressNumber?: string;
    district?: string;
    city?: string;
    state?: string;
    healthPlanCompanyCode?: number | string;
    addressComplement?: string;
    contacts?: string[];
    referencePoint?: string;
    telemedicine?: string;
  };
}

/** The documents of a past teleconsultation, by kind. */
export type ScheduleFiles = Record<
  'atestados' | 'exames' | 'medicamentos' | 'relatorios',
  { id: string; url: string }[]
>;
