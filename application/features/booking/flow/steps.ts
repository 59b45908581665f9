import type { FirstStep } from '@/features/start-booking';

/** All steps that a booking may have. Each flow has routes for some of them. */
export type Step =
  | FirstStep
  // the usual steps, in their order
  | 'programme'
  | 'review'
  | 'confirmation'
  // steps that may come between them
  | 'replace'
  | 'district'
  | 'examPassword'
  | 'chat'
  | 'questions'
  | 'request'
  // steps in which the member chooses something for the step before
  | 'cities'
  | 'phone'
  | 'email'
  | 'procedure';
