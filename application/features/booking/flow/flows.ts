// The three flows: one road, and what each of them does in its own way.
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

/** How the flows differ. Each switch has one reader: the step or component that it names. */
export interface FlowRules {
  /**
   * Step events: whether they tell all that the booking holds. There the leave and change dialogs have events of their own,
   * and the leave dialog ignores taps beside it.
   */
  isCountedInFull: (step: Step) => boolean;
  /** Banner: whether it hands over to the drawers of a new booking, or goes on itself. */
  isEndedByBanner: boolean;
  /** Choice: whether the tree of questions is tried where the chat has none. */
  hasTreeBesideChat: boolean;
  /** Choice: what is suggested where the list has a paediatrician; the codes. */
  suggestedForChildren: readonly number[];
  /** Choice: whether a search for ultrasounds finds "us" inside words too. */
  findsUsAnywhere: boolean;
  /** Place: whether a phone without a position leads on to the choice by hand. The others say what is wrong, and stay. */
  goesOnWithoutPosition: boolean;
  /** Hours: whether an earlier teleconsultation is offered in place of a visit. */
  offersRemote: boolean;
  /** Hours: whether the day of a session is checked for an appointment from the member's list, too. */
  checksRescheduledSessions: boolean;
  /** Choice, hours: whether the guide of providers is offered where there are none. */
  offersGuide: boolean;
  /** Review: whether the member first hears of their request that waits for the same specialty. */
  asksForRequest: boolean;
  /** Confirmation: whether it names the city that the member chose, not that of the unit. */
  namesChosenCity: boolean;
  /** Navigator: whether it looks at company and administrator itself, where the opener named no step. */
  hasGate: boolean;
}

/** What may be asked between a tap on a specialty or exam and the next step. */
export type Check =
  /** A first consultation needs a form of its own. */
  | 'form'
  /** The city's programme for pregnant members and newborns. */
  | 'programme'
  /** An appointment of the same: found out here, told by `replace`. */
  | 'booked'
  /** Whether it may be booked at all: asked here, told by `block`. */
  | 'authorization'
  /** Questions first, where the back end has some. */
  | 'triage'
  | 'block'
  | 'guidelines'
  | 'replace';

export interface BookingFlow {
  navigator: string;
  routes: Partial<Record<Step, string>>;
  /** Which back end answers for a kind. */
  sources: Record<BookingKind, Source>;
  /** In this order, until one of them opens something. */
  checks: Record<BookingKind, readonly Check[]>;
  /** The first step where the opener names none. */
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

/** Where the move of an appointment begins: the day and hour are chosen anew, and if need be the unit. */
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
    namesChosenCity: false,
    hasGate: true,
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
    namesChosenCity: true,
    hasGate: false,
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
    namesChosenCity: false,
    hasGate: true,
  },
};
