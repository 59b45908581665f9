export { digitalDistrict, digitalUnit, isDigitalUnit } from './digitalUnit';
export type * from './records';
export * from './source';
export * from './vocabulary';
