import './texts';

export { TypeLocalEnum, type LocationOption } from './places/options';
export type { LocationSource } from './places/sources';
export {
  reopenCities,
  requestLocation,
  type LocationAction,
  type LocationAnswer,
  type LocationData,
  type LocationRequest,
  type LocationRequestParams,
} from './request';
