import type {
  Booking,
  BookingProviderUnit,
  NeighborhoodItem,
  ScheduleExam,
  ScheduleProfessional,
  ScheduleSpecialty,
} from './records';
import type { ProgramTypeEnum, ShiftOptionCodeEnum } from './vocabulary';

/** What stands in the list to choose from: specialties, or types of exam. */
export type Choice = ScheduleSpecialty | ScheduleExam;
export const isExam = (choice: Choice): choice is ScheduleExam => 'cdTipoExame' in choice;

export interface Neighborhoods {
  list: NeighborhoodItem[];
  /** The specialty cannot be booked in this region: other channels do. */
  isClosedSpecialty: boolean;
}

export interface UnitSearch {
  /** Kilometres; 0 is no radius. */
  radius: number;
  /** The one neighbourhood chosen in the filter. Without it those of the booking count. */
  neighborhood?: NeighborhoodItem;
  /** Only units ready for people with disabilities (dental). */
  isAdapted?: boolean;
}

export interface FoundUnits {
  /** In the place itself. */
  location: BookingProviderUnit[];
  /** Within the radius, the nearest first. */
  radius: BookingProviderUnit[];
  isClosedSpecialty: boolean;
}

/** Partners, who are called. */
export interface PartnerUnits {
  support: BookingProviderUnit[];
  accredited: BookingProviderUnit[];
}

export interface Professional {
  cdPrestadorFisico: number | string;
  nmMedico: string;
}

export interface HoursWish {
  shift?: ShiftOptionCodeEnum;
  professional?: Professional;
}

/** One professional's free hours of a day, in the order to show and as the back end writes them. */
export interface FreeHours {
  cdPrestadorFisico: number | string;
  nmPrestadorFisico: string;
  horariosDisponiveis: string[];
  observations?: string[];
}

/** An appointment that the member has already, of the specialty or exam just picked. */
export interface BookedAppointment {
  codeSchedule: string;
  /** "dd/MM/yyyy HH:mm:ss", or with a "T" and perhaps an offset. */
  dateSchedule: string;
  nameClinic: string;
  nameProvider: string;
  nameSpecialty: string;
  nameSubspecialty: string;
  /** `ScheduleTypesEnum` of the schedules. */
  typeSchedule: string;
  isTelemedicine: boolean;
  flExecutaSessao?: boolean;
}

export interface Authorization {
  isAllowed: boolean;
  /** `PsycotherapyErrorCdRetorno`, or another reason. */
  code?: number;
}

/** How the member stands to the programme that their city runs. */
export interface ProgramEligibility {
  cidadePrograma?: ProgramTypeEnum;
  especialidadePrograma: boolean;
  usuarioNoPrograma: boolean;
  usuarioEmCaptacao: boolean;
  usuarioNegativaPrograma: boolean;
}

/** What a booking or rescheduling brought; a kind fills what its back end tells. */
export interface Booked {
  /** The appointment's number, where it was found in the member's list. */
  codeSchedule?: string;
  protocol?: string;
  /** "dd/MM/yyyy HH:mm:ss" */
  date?: string;
  phones?: string[];
  recommendations?: string[];
  /** How to prepare for the exam. */
  guidelines?: string;
}

export type BookingOutcome =
  | { type: 'booked'; booked: Booked }
  /** The hour is gone: another one may do. */
  | { type: 'unavailableTime' }
  /** This cannot be booked here. */
  | { type: 'cannotConclude' }
  /** Sessions need an authorization first. */
  | { type: 'needsAuthorization' }
  /** The back end said no, with its own reason where it gives one to show. */
  | { type: 'refused'; reason?: string }
  /** It failed, and nothing was booked. */
  | { type: 'failed' }
  /** No answer came: it may be booked. The member's appointments will tell. */
  | { type: 'unknown' }
  /** Somebody else has been chosen or has signed in meanwhile: say nothing. */
  | { type: 'outdated' };

/**
 * The back end of one kind of booking. Steps ask it with the booking as it stands, and know no endpoints.
 *
 * - "None there" is an empty list or nothing. A request that failed throws `BookingRequestError`: say so and offer another
 *   try. The app-wide dialog has opened by then where one belongs.
 * - Side questions (`getLastChoice`, `getProfessionals`, `hasUnitsFarther`) never fail: they give nothing.
 * - An aborted request throws too, in silence.
 * - What a source has no use for is absent.
 */
export interface Source {
  getChoices(booking: Booking, signal?: AbortSignal): Promise<Choice[]>;
  /** The specialty or exam of the member's latest appointment, to suggest it again. */
  getLastChoice(booking: Booking): Promise<Choice | undefined>;
  /** Simple HTML that tells what a specialty treats. */
  getDescription?(specialty: ScheduleSpecialty): Promise<string | undefined>;
  /** How to prepare for an exam; empty when there is nothing to prepare. */
  getGuidelines?(exam: ScheduleExam): Promise<string>;

  findBooked(choice: Choice, signal?: AbortSignal): Promise<BookedAppointment | undefined>;
  /** Only a clear yes allows. */
  getAuthorization?(choice: Choice, signal?: AbortSignal): Promise<Authorization>;
  /** The reason against a session on this day ("dd/MM/yyyy"). Fails only when the member's access has expired. */
  getDateRefusal?(booking: Booking, date: string): Promise<number | undefined>;
  getProgram?(booking: Booking, specialty: ScheduleSpecialty): Promise<ProgramEligibility | undefined>;
  checkPassword?(exam: ScheduleExam, password: string): Promise<'accepted' | 'wrong' | 'failed'>;

  getNeighborhoods(booking: Booking, signal?: AbortSignal): Promise<Neighborhoods>;
  getUnits(booking: Booking, search: UnitSearch): Promise<FoundUnits>;
  getPartners?(booking: Booking, search: UnitSearch): Promise<PartnerUnits>;
  /** Whether a wider search would find own units, where that is known. */
  hasUnitsFarther?(booking: Booking, search: UnitSearch): Promise<boolean | undefined>;

  /** The days with free hours ("dd/MM/yyyy"), the earliest first. `unit` stands in for the chosen one. */
  getDays(booking: Booking, wish?: { professional?: Professional; unit?: BookingProviderUnit }): Promise<string[]>;
  getHours(booking: Booking, date: string, wish?: HoursWish): Promise<FreeHours[]>;
  /** Everybody who works at the unit, by name. */
  getProfessionals?(booking: Booking): Promise<Professional[]>;
  /** The unit as it stands for this professional and day: one travels. */
  locateUnit?(booking: Booking, slot: ScheduleProfessional): Promise<BookingProviderUnit | undefined>;

  /** Books, or replaces the appointment `codeSchedule`. Never fails, and never shows a dialog: the outcome says it all. */
  send(booking: Booking): Promise<BookingOutcome>;
}
