import type {
  Booking,
  BookingProviderUnit,
  NeighborhoodItem,
  ScheduleExam,
  ScheduleProfessional,
  ScheduleSpecialty,
} from './records';
import type { ProgramTypeEnum, ShiftOptionCodeEnum } from './vocabulary';

/** What the member chooses from the list: a specialty, or a type of exam. */
export type Choice = ScheduleSpecialty | ScheduleExam;
export const isExam = (choice: Choice): choice is ScheduleExam => 'cdTipoExame' in choice;

export interface Neighborhoods {
  list: NeighborhoodItem[];
  /** This specialty can't be booked in the app in this region, but by other channels. */
  isClosedSpecialty: boolean;
}

export interface UnitSearch {
  /** In kilometres. 0 means that there is no radius. */
  radius: number;
  /** The neighbourhood that is chosen in the filter. Without it, those of the booking count. */
  neighborhood?: NeighborhoodItem;
  /** Only units that are equipped for people with disabilities. For dental units. */
  isAdapted?: boolean;
}

export interface FoundUnits {
  /** Units in the place itself. */
  location: BookingProviderUnit[];
  /** Units within the radius, the nearest first. */
  radius: BookingProviderUnit[];
  isClosedSpecialty: boolean;
}

/** Units of partners, which the member has to call. */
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

/**
 * The free hours of a professional on one day, in the order in which they are shown. They are written as the back end
 * writes them.
 */
export interface FreeHours {
  cdPrestadorFisico: number | string;
  nmPrestadorFisico: string;
  horariosDisponiveis: string[];
  observations?: string[];
}

/** An appointment that the member already has for the same specialty or exam. */
export interface BookedAppointment {
  codeSchedule: string;
  /** "dd/MM/yyyy HH:mm:ss", or with a "T" and an offset. */
  dateSchedule: string;
  nameClinic: string;
  nameProvider: string;
  nameSpecialty: string;
  nameSubspecialty: string;
  /** The kind of appointment, as `ScheduleTypesEnum` of the schedules names it. */
  typeSchedule: string;
  isTelemedicine: boolean;
  flExecutaSessao?: boolean;
}

export interface Authorization {
  isAllowed: boolean;
  /** One of `PsycotherapyErrorCdRetorno`, or another reason. */
  code?: number;
}

/** Whether the member takes part, or can take part, in the programme of their city. */
export interface ProgramEligibility {
  cidadePrograma?: ProgramTypeEnum;
  especialidadePrograma: boolean;
  usuarioNoPrograma: boolean;
  usuarioEmCaptacao: boolean;
  usuarioNegativaPrograma: boolean;
}

/**
 * What the back end says about a new or changed appointment. Each kind of booking fills the fields that its back end
 * knows.
 */
export interface Booked {
  protocol?: string;
  /** "dd/MM/yyyy HH:mm:ss" */
  date?: string;
  phones?: string[];
  recommendations?: string[];
  /** How the member has to prepare for the exam. */
  guidelines?: string;
}

export type BookingOutcome =
  | { type: 'booked'; booked: Booked }
  /** The hour is no longer free. Another one may be. */
  | { type: 'unavailableTime' }
  /** This can't be booked here. */
  | { type: 'cannotConclude' }
  /** These sessions have to be authorized first. */
  | { type: 'needsAuthorization' }
  /** The back end has refused. `reason` is its own text, if it gives one for members. */
  | { type: 'refused'; reason?: string }
  /** It failed, and there is no appointment. */
  | { type: 'failed' }
  /** No answer came, so there may be an appointment. The member's list will show it. */
  | { type: 'unknown' }
  /** Another person has been chosen meanwhile, or somebody else has signed in. Tell the member nothing. */
  | { type: 'outdated' };

/**
 * The back end of one kind of booking. The steps hand it the booking as it is now, and know no endpoints.
 * - If there is nothing, a function returns an empty list or undefined. If a request fails, it throws a
 *   `BookingRequestError`: the step has to say so and offer another try. If the app's error dialog belongs to the
 *   failure, it is already open.
 * - `getLastChoice`, `getProfessionals` and `hasUnitsFarther` never fail. They return undefined instead.
 * - An aborted request throws too, and shows nothing.
 * - Functions that a kind of booking doesn't need are missing.
 */
export interface Source {
  getChoices(booking: Booking, signal?: AbortSignal): Promise<Choice[]>;
  /** The specialty or exam of the member's latest appointment, so that it can be suggested again. */
  getLastChoice(booking: Booking): Promise<Choice | undefined>;
  /** Describes what a specialty treats, in simple HTML. */
  getDescription?(specialty: ScheduleSpecialty): Promise<string | undefined>;
  /** How to prepare for an exam. Empty if no preparation is needed. */
  getGuidelines?(exam: ScheduleExam): Promise<string>;

  findBooked(choice: Choice, signal?: AbortSignal): Promise<BookedAppointment | undefined>;
  /** Whether the member may book this. Only a clear yes counts. */
  getAuthorization?(choice: Choice, signal?: AbortSignal): Promise<Authorization>;
  /** The reason why a session can't be on this day ("dd/MM/yyyy"). Fails only if the member's access has expired. */
  getDateRefusal?(booking: Booking, date: string): Promise<number | undefined>;
  getProgram?(booking: Booking, specialty: ScheduleSpecialty): Promise<ProgramEligibility | undefined>;
  checkPassword?(exam: ScheduleExam, password: string): Promise<'accepted' | 'wrong' | 'failed'>;

  getNeighborhoods(booking: Booking, signal?: AbortSignal): Promise<Neighborhoods>;
  getUnits(booking: Booking, search: UnitSearch): Promise<FoundUnits>;
  getPartners?(booking: Booking, search: UnitSearch): Promise<PartnerUnits>;
  /** Whether a larger radius would find units of the group. Undefined if nobody knows. */
  hasUnitsFarther?(booking: Booking, search: UnitSearch): Promise<boolean | undefined>;

  /**
   * The days with free hours ("dd/MM/yyyy"), the earliest first. `unit` replaces the one that is chosen in the booking.
   */
  getDays(booking: Booking, wish?: { professional?: Professional; unit?: BookingProviderUnit }): Promise<string[]>;
  /** Undefined if the back end knows no hours of that day. */
  getHours(booking: Booking, date: string, wish?: HoursWish): Promise<FreeHours[] | undefined>;
  /** Everybody who works at the unit, sorted by name. */
  getProfessionals?(booking: Booking): Promise<Professional[]>;
  /** The address of the unit for this professional and day. One unit travels. */
  locateUnit?(booking: Booking, slot: ScheduleProfessional): Promise<BookingProviderUnit | undefined>;

  /**
   * Makes the appointment, or changes the one that `codeSchedule` names. Never fails and never opens a dialog: the
   * outcome says everything.
   */
  send(booking: Booking): Promise<BookingOutcome>;
}
