export { examFlow, firstFlow, secondFlow, type BookingFlow, type Check, type FlowRules } from './flows';
export { afterChoice, stageOf } from './stage';
export { parts, type Step } from './steps';
export {
  bookingFlow,
  isRemote,
  isSameAppointment,
  operationsOn,
  useBooking,
  useBookingOperations,
  type BookingState,
} from './store';
export { useBookingQuery, useBookingRequest, useSource } from './useBookingQuery';
export { stepAt, useStep, useSteps } from './useSteps';
