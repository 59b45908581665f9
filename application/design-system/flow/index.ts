export { createFlow, type FlowProps, type FlowStep } from './createFlow';
export { OneMember, useOwnRecord } from './OneMember';
export { RecordGone } from './RecordGone';
