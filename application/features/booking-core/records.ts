import type { ScheduleItem } from '@/features/schedules';

import type { BookingKind, NetworkType } from './vocabulary';

/** One neighbourhood of a list, and of the choice made from it. */
export interface NeighborhoodItem {
  district: string;
  city?: string;
  state?: string;
}

/** Where the member wants to be seen. */
export interface ScheduleDistrict {
  /** "CE" */
  cdUf?: string;
  nmUf?: string;
  /** In capitals, without accents. */
  nmCidade?: string;
  nmBairro?: string;
  /** `TypeLocalEnum`; none is a city. */
  nmTipoLocal?: string;
  /** Chosen by hand, not taken from the phone's position. */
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

/** A specialty to choose. One with sub-specialties stands in the list once for each of them. */
export interface ScheduleSpecialty {
  cdEspecialidade: number;
  dsEspecialidade: string;
  subEspecialidades?: SubSpecialty;
  /** "S": also offered as a teleconsultation. */
  telemedicina?: 'S' | 'N';
  /** Runs in sessions, which have rules of their own. */
  flExecutaSessao?: boolean;
  /** There is a description to read. */
  flTemDefinicao?: boolean;
}

export interface ScheduleExam {
  cdTipoExame: number | string;
  dsTipoExame: string;
  cdProcedimento?: string;
  /** Must be authorized before it can be booked. */
  flAutorizacao?: boolean;
  /** There are guidelines; `dsPreparo` holds them once `source.guidelines` has brought them. */
  flPreparo?: boolean;
  dsPreparo?: string;
}

export interface BookingProviderUnit {
  /** Some sources write it as a text. */
  code: number | string;
  name: string;
  phone?: string[];
  tpLogradouro?: string;
  street?: string;
  number?: string;
  complement?: string;
  /** Its neighbourhood. */
  district?: string;
  city?: string;
  stateCode?: string;
  zipCode?: string;
  latitude?: number;
  longitude?: number;
  telemedicine: boolean;
  networkType: NetworkType;
  /** Kilometres from where the search began: `referencePoint` in `originCity`. */
  distance?: number;
  /** For own dental units what stands nearby. */
  referencePoint?: string;
  originCity?: string;
  ramal?: string;
  /** The specialty cannot be booked at this unit. */
  especialidadeBloqueada?: boolean;
  /** "S": ready for people with disabilities. */
  specialAccessService?: string;
  /** Of a unit that travels: as it was chosen, before it got the address of one day. */
  asChosen?: BookingProviderUnit;
}

/** The chosen professional, day and hour. */
export interface ScheduleProfessional {
  cdPrestadorFisico: number | string;
  nmPrestadorFisico: string;
  observations?: string[];
  /** "dd/MM/yyyy" */
  date: string;
  /** Just as the back end wrote it: "HH:mm", or for consultations "dd/MM/yyyyTHH:mm:ss-03:00". */
  hour: string;
}

/** A booking under construction. An exam that replaces another sends all of it, under these names. */
export interface ScheduleData {
  district?: ScheduleDistrict;
  specialty?: ScheduleSpecialty;
  exam?: ScheduleExam;
  selectedProvider?: BookingProviderUnit;
  professional?: ScheduleProfessional;
  email?: string;
  /** The number of the appointment that this one replaces. While it is there, the booking is a rescheduling. */
  codeSchedule?: string;
  /** The replaced appointment runs in sessions. */
  flExecutaSessao?: boolean;
  /** The replaced appointment, when it came from the member's list. */
  schedule?: ScheduleItem;
  /** The radius that the member last applied, in kilometres. */
  filteredDistance?: number;
}

/** What every request of a booking is asked with. The member is the session's. */
export interface Booking {
  schedulingType: BookingKind;
  scheduleData: ScheduleData;
  /** The contact phone, as the member's contacts hold it. */
  phone?: string;
}
