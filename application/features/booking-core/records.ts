import type { ScheduleItem } from '@/features/schedules';

import type { BookingKind, NetworkType } from './vocabulary';

/** A neighbourhood that the member can choose or has chosen. */
export interface NeighborhoodItem {
  district: string;
  city?: string;
  state?: string;
}

/** The place where the member wants to be seen. */
export interface ScheduleDistrict {
  /** The state, such as "CE". */
  cdUf?: string;
  nmUf?: string;
  /** The city, in capitals and without accents. */
  nmCidade?: string;
  nmBairro?: string;
  /** One of `TypeLocalEnum`. Without it, the place is a city. */
  nmTipoLocal?: string;
  /** Whether the member has chosen the place from a list. Otherwise it comes from the phone's position. */
  byManual?: boolean;
  lat?: number;
  long?: number;
  neighborhoods?: NeighborhoodItem[];
  incluirBairrosVizinhos?: 'S' | 'N';
}

export interface SubSpecialty {
  cdSubEspecialidade: number;
  dsSubEspecialidade: string;
}

/** A specialty that can be chosen. If it has sub-specialties, the list contains it once for each of them. */
export interface ScheduleSpecialty {
  cdEspecialidade: number;
  dsEspecialidade: string;
  subEspecialidades?: SubSpecialty;
  /** "S" if it is also offered as a teleconsultation. */
  telemedicina?: 'S' | 'N';
  /** Whether it takes several sessions. These have rules of their own. */
  flExecutaSessao?: boolean;
  /** Whether there is a description that the member can read. */
  flTemDefinicao?: boolean;
}

export interface ScheduleExam {
  cdTipoExame: number | string;
  dsTipoExame: string;
  cdProcedimento?: string;
  /** Whether the exam must be authorized before it can be booked. */
  flAutorizacao?: boolean;
  /** Whether the member has to prepare for the exam. `source.getGuidelines` loads how, by their age, into `dsPreparo`. */
  flPreparo?: boolean;
  dsPreparo?: string;
}

export interface BookingProviderUnit {
  /** A number or a text, depending on the back end. */
  code: number | string;
  name: string;
  phone?: string[];
  tpLogradouro?: string;
  street?: string;
  number?: string;
  complement?: string;
  /** The neighbourhood of the unit. */
  district?: string;
  city?: string;
  stateCode?: string;
  zipCode?: string;
  latitude?: number;
  longitude?: number;
  telemedicine: boolean;
  networkType: NetworkType;
  /** The distance in kilometres from `referencePoint` in `originCity`, where the search began. */
  distance?: number;
  /** For the group's dental units: a landmark near the unit. */
  referencePoint?: string;
  originCity?: string;
  ramal?: string;
  /** Whether this unit doesn't offer the specialty for booking. */
  especialidadeBloqueada?: boolean;
  /** "S" if the unit is equipped for people with disabilities. */
  specialAccessService?: string;
  /** Only for the unit that travels: the unit as the member chose it, before it got the address of one day. */
  asChosen?: BookingProviderUnit;
}

/** The professional, day and hour that the member has chosen. */
export interface ScheduleProfessional {
  cdPrestadorFisico: number | string;
  nmPrestadorFisico: string;
  observations?: string[];
  /** "dd/MM/yyyy" */
  date: string;
  /** As the back end writes it: "HH:mm", or "dd/MM/yyyyTHH:mm:ss-03:00" for consultations. */
  hour: string;
}

/**
 * The booking that the member is putting together. If an exam is changed, the back end receives this whole object, so
 * its fields can't be renamed.
 */
export interface ScheduleData {
  district?: ScheduleDistrict;
  specialty?: ScheduleSpecialty;
  exam?: ScheduleExam;
  selectedProvider?: BookingProviderUnit;
  professional?: ScheduleProfessional;
  email?: string;
  /** The number of the appointment that this one replaces. Only a rescheduling has it. */
  codeSchedule?: string;
  /** Whether the replaced appointment belongs to a treatment of several sessions. */
  flExecutaSessao?: boolean;
  /** The replaced appointment, if the member opened it from their list. */
  schedule?: ScheduleItem;
  /** Whether the member has chosen the place from a list. It goes along when an exam is changed. */
  locationTypeSelection?: 'MANUAL';
  /** The distance in kilometres that the member last chose in the filter. */
  filteredDistance?: number;
}

/** What all requests of a booking need. They take the member from the session. */
export interface Booking {
  schedulingType: BookingKind;
  scheduleData: ScheduleData;
  /** The phone by which the clinic can reach the member, as it is written in their contacts. */
  phone?: string;
}
