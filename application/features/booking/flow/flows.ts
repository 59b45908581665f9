// The three flows of booking. They share their steps; here stands what each does in its own way.
import {
  consultationsV1,
  consultationsV2,
  dental,
  exams,
  type BookingKind,
  type Source,
} from '@/features/booking-core';
import type { Opening } from '@/features/start-booking';
import { Navigators, ScheduleExamScreens, ScheduleScreens } from '@/navigation/names';

import type { Step } from './steps';

/** The differences between the flows. Most are read only in the step that they name. */
export interface FlowRules {
  /**
   * In which steps the events contain everything about the booking. These are the newer steps: their dialogs for leaving
   * and for changes also have events of their own, the first ignores presses beside it, the second asks one question for
   * all changes, and the summary of a dental booking has no contacts.
   */
  isCountedInFull: (step: Step) => boolean;
  /** Banner: whether it opens the drawers of a new booking. Otherwise the flow goes on from it. */
  isEndedByBanner: boolean;
  /** Choice: whether the tree of questions is asked if the chat has none. */
  hasTreeBesideChat: boolean;
  /** Choice: the codes of specialties that are suggested if the list has a paediatrician. */
  suggestedForChildren: readonly number[];
  /** Choice: whether a search for ultrasounds also finds "us" inside other words. */
  findsUsAnywhere: boolean;
  /**
   * Place: whether the member goes on to the lists of places if the phone gives no position. Otherwise the step says
   * what is wrong and stays.
   */
  goesOnWithoutPosition: boolean;
  /** Hours: whether the member is offered a teleconsultation if it would be much sooner than the visit. */
  offersRemote: boolean;
  /**
   * Hours: whether the rules for the days of sessions are also checked when an appointment from the member's list is
   * changed.
   */
  checksRescheduledSessions: boolean;
  /** Choice and hours: whether the guide of providers is offered if there is nothing to choose. */
  offersGuide: boolean;
  /** Review: whether the member first hears of a request of theirs that is already waiting for the same specialty. */
  asksForRequest: boolean;
  /** Review: whether a failure has a dialog that leads back to the start. Otherwise the app's error dialog opens. */
  offersRestart: boolean;
  /** Confirmation: whether the button that opens the map speaks of the map, and not of the way there. */
  isShownOnMap: boolean;
}

/** What may be asked after the member has chosen a specialty or exam, before the next step opens. */
export type Check =
  /** The first consultation needs a form that is on the operator's page. */
  | 'form'
  /** The city's programme for pregnant members and newborns. */
  | 'programme'
  /** Looks for an appointment that the member already has for the same. `replace` tells them about it. */
  | 'booked'
  /** Asks whether the member may book this. `block` tells them if not. */
  | 'authorization'
  /** Asks the member some questions first, if the back end has any. */
  | 'triage'
  | 'block'
  | 'guidelines'
  | 'replace';

export interface BookingFlow {
  navigator: string;
  routes: Partial<Record<Step, string>>;
  /** The back end for each kind of booking. */
  sources: Record<BookingKind, Source>;
  /** The checks for each kind of booking. They run in this order, until one of them opens something. */
  checks: Record<BookingKind, readonly Check[]>;
  /** The first step, if whoever opens the flow names none. */
  start: (kind: BookingKind, opening: Opening) => Step;
  rules: FlowRules;
}

const ofConsultations: BookingFlow['routes'] = {
  banner: ScheduleScreens.HEALTH_BANNER,
  place: ScheduleScreens.SELECT_LOCATION,
  choice: ScheduleScreens.SPECIALTY,
  neighborhoods: ScheduleScreens.SELECT_NEIGHBORHOOD,
  units: ScheduleScreens.SELECT_PROVIDER,
  hours: ScheduleScreens.SELECT_PROFESSIONAL,
  review: ScheduleScreens.REVIEW,
  confirmation: ScheduleScreens.APPOINTMENT_CONFIRMATION,
  replace: ScheduleScreens.RESCHEDULE,
  district: ScheduleScreens.SELECT_DISTRICT,
  examPassword: ScheduleScreens.EXAM_PASSWORD,
  questions: ScheduleScreens.SCHEDULE_SCRIPT,
  chat: ScheduleScreens.SCHEDULE_SCRIPT_V2,
  request: ScheduleScreens.REQUEST_SCHEDULE,
  defaulting: ScheduleScreens.DEFAULTING_USER,
  companyPassword: ScheduleScreens.OPERATIONAL_COST_PASSWORD,
  companyBlocked: ScheduleScreens.OPERATIONAL_COST_BLOCKED_ACCESS,
  person: ScheduleScreens.SELECT_PLAN_BENEFICIARY,
  cities: ScheduleScreens.LOCATION_SELECT,
  phone: ScheduleScreens.SELECT_PHONE,
  email: ScheduleScreens.EMAIL_SELECTION,
};

const first = { HEALTH: consultationsV1, TELECONSULTATION: consultationsV1, ODONTO: dental, EXAM: exams };
const second = { ...first, HEALTH: consultationsV2, TELECONSULTATION: consultationsV2 };

const checks: BookingFlow['checks'] = {
  HEALTH: ['programme', 'booked', 'authorization', 'triage', 'block', 'replace'],
  TELECONSULTATION: ['form', 'programme', 'authorization', 'block', 'booked', 'replace'],
  ODONTO: ['booked', 'replace'],
  EXAM: ['authorization', 'block', 'guidelines', 'booked', 'replace'],
};

/** The first step for changing an appointment. The day and hour are always chosen again, the unit only if necessary. */
function startOfReschedule(kind: BookingKind, { neighborhoods = [] }: Opening): Step {
  if (kind === 'TELECONSULTATION') return 'hours';
  return kind === 'HEALTH' && neighborhoods.length === 0 ? 'units' : 'neighborhoods';
}

export const firstFlow: BookingFlow = {
  navigator: Navigators.SCHEDULE_NAVIGATOR,
  sources: first,
  checks: {
    HEALTH: checks.HEALTH.filter((check) => check !== 'programme'),
    TELECONSULTATION: checks.TELECONSULTATION.filter((check) => check !== 'programme'),
    ODONTO: checks.ODONTO,
    EXAM: ['guidelines', 'booked', 'authorization', 'replace', 'block'],
  },
  routes: {
    ...ofConsultations,
    initialOptions: ScheduleScreens.SCHEDULE_INITIAL_OPTIONS,
    email: ScheduleExamScreens.EMAIL_SELECTION,
    procedure: ScheduleExamScreens.SELECTED_PROCEDURE,
  },
  start: (kind, opening) => {
    if (opening.scheduleData?.codeSchedule) return startOfReschedule(kind, opening);
    return kind === 'HEALTH' ? 'banner' : 'initialOptions';
  },
  rules: {
    isCountedInFull: (step) => step === 'place' || step === 'neighborhoods',
    isEndedByBanner: false,
    goesOnWithoutPosition: false,
    offersRemote: false,
    checksRescheduledSessions: false,
    offersGuide: false,
    hasTreeBesideChat: true,
    suggestedForChildren: [10],
    findsUsAnywhere: false,
    asksForRequest: false,
    offersRestart: false,
    isShownOnMap: false,
  },
};

export const secondFlow: BookingFlow = {
  navigator: Navigators.SCHEDULE_NAVIGATOR_V2,
  sources: second,
  checks,
  routes: { ...ofConsultations, programme: ScheduleScreens.PREGNANCY },
  start: (kind, opening) => {
    if (opening.scheduleData?.codeSchedule) return kind === 'ODONTO' ? 'district' : startOfReschedule(kind, opening);
    return kind === 'HEALTH' ? 'banner' : 'choice';
  },
  rules: {
    isCountedInFull: () => true,
    isEndedByBanner: true,
    goesOnWithoutPosition: false,
    offersRemote: true,
    checksRescheduledSessions: true,
    offersGuide: true,
    hasTreeBesideChat: false,
    suggestedForChildren: [10, 222],
    findsUsAnywhere: true,
    asksForRequest: true,
    offersRestart: true,
    isShownOnMap: true,
  },
};

export const examFlow: BookingFlow = {
  navigator: Navigators.SCHEDULE_EXAM_NAVIGATOR,
  sources: second,
  checks,
  routes: {
    place: ScheduleExamScreens.SELECT_LOCATION_R,
    choice: ScheduleExamScreens.SPECIALTY_R,
    neighborhoods: ScheduleExamScreens.SELECT_NEIGHBORHOOD_R,
    units: ScheduleExamScreens.SELECT_PROVIDER_R,
    hours: ScheduleExamScreens.SELECT_PROFESSIONAL_R,
    review: ScheduleExamScreens.REVIEW_R,
    confirmation: ScheduleExamScreens.APPOINTMENT_CONFIRMATION_R,
    replace: ScheduleExamScreens.RESCHEDULE_R,
    examPassword: ScheduleExamScreens.EXAM_PASSWORD_R,
    request: ScheduleExamScreens.REQUEST_SCHEDULE,
    defaulting: ScheduleExamScreens.DEFAULTING_USER_R,
    companyPassword: ScheduleExamScreens.OPERATIONAL_COST_PASSWORD_R,
    companyBlocked: ScheduleExamScreens.OPERATIONAL_COST_BLOCKED_ACCESS_R,
    person: ScheduleExamScreens.SELECT_PLAN_BENEFICIARY,
    cities: ScheduleExamScreens.LOCATION_SELECT,
    phone: ScheduleExamScreens.SELECT_PHONE,
    email: ScheduleExamScreens.EMAIL_SELECTION,
    procedure: ScheduleExamScreens.SELECTED_PROCEDURE,
  },
  start: (_, { scheduleData }) => (scheduleData?.codeSchedule ? 'neighborhoods' : 'place'),
  rules: {
    isCountedInFull: () => false,
    isEndedByBanner: false,
    goesOnWithoutPosition: true,
    offersRemote: false,
    checksRescheduledSessions: false,
    offersGuide: false,
    hasTreeBesideChat: false,
    suggestedForChildren: [],
    findsUsAnywhere: false,
    asksForRequest: false,
    offersRestart: false,
    isShownOnMap: false,
  },
};
