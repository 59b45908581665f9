/**
 * All steps that a booking may have, and to which part of it each belongs. Each flow has routes for some of them.
 *
 * - `start`: nothing is chosen yet. Whoever goes there gives up the answers to a triage: they may even have changed the
 *   place.
 * - `choice`: it is about a chosen specialty or exam, and would be empty without one.
 * - `hour`: so is this, and it also belongs to a teleconsultation that the member has taken in place of a visit. At any
 *   other step they are back at the visit.
 * - `aside`: it asks for something else.
 */
export const parts = {
  // the usual steps, in their order
  banner: 'start',
  initialOptions: 'start',
  place: 'start',
  choice: 'start',
  programme: 'choice',
  neighborhoods: 'choice',
  units: 'choice',
  hours: 'hour',
  review: 'hour',
  confirmation: 'hour',
  // steps that may come between them
  defaulting: 'aside',
  companyPassword: 'aside',
  companyBlocked: 'aside',
  replace: 'choice',
  district: 'choice',
  examPassword: 'choice',
  chat: 'choice',
  questions: 'choice',
  request: 'choice',
  // steps in which the member chooses something for the step before
  person: 'aside',
  cities: 'aside',
  phone: 'aside',
  email: 'aside',
  procedure: 'choice',
} satisfies Record<string, 'start' | 'choice' | 'hour' | 'aside'>;
export type Step = keyof typeof parts;
