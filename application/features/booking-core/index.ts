export { digitalDistrict, digitalUnit, isDigitalUnit } from './digitalUnit';
export * from './events';
export type * from './records';
export * from './source';
export * from './vocabulary';
