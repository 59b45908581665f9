export { createFlow, type FlowProps, type FlowStep } from './createFlow';
