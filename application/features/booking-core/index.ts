export { digitalDistrict, digitalUnit, isDigitalUnit } from './digitalUnit';
export * from './events';
export { findMade } from './findMade';
export { answerProgram } from './programme';
export {
  getQueuePermission,
  hasOpenRequest,
  joinQueue,
  type QueueOutcome,
  type QueuePermission,
  type QueueWish,
  type Weekday,
} from './queue';
export type * from './records';
export { BookingRequestError } from './sources/ask';
export { consultationsV1 } from './sources/consultationsV1';
export { consultationsV2 } from './sources/consultationsV2';
export { dental } from './sources/dental';
export { exams } from './sources/exams';
export { getHourFromIso } from './sources/hours';
export { isAroundPhone } from './sources/places';
export * from './source';
export {
  answerQuestion,
  getQuestion,
  hasQuestionTree,
  isTreePlace,
  opensChat,
  opensQuestionTree,
  talk,
  type ChatTurn,
  type ScriptOption,
  type ScriptQuestion,
} from './triage';
export * from './vocabulary';
