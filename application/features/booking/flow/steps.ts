import type { FirstStep } from '@/features/start-booking';

/** Every step that a booking may have. A flow gives those that it has a route. */
export type Step =
  | FirstStep
  // the road
  | 'programme'
  | 'review'
  | 'confirmation'
  // what may come between
  | 'replace'
  | 'district'
  | 'examPassword'
  | 'chat'
  | 'questions'
  | 'request'
  // a choice that leads back to the step before
  | 'cities'
  | 'phone'
  | 'email'
  | 'procedure';
