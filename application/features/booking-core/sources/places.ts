import type { ScheduleData, ScheduleDistrict } from '../records';
import type { UnitSearch } from '../source';
import { TypeLocalEnum } from '../vocabulary';

const { CITY, ZONE, COORDINATE } = TypeLocalEnum;

const joined = (texts: (string | undefined)[] = []) => (texts.length > 0 ? texts.join(',') : undefined);
const distinct = (texts: (string | undefined)[] = []) => joined([...new Set(texts.filter(Boolean))]);

/** Whether units are searched around the phone's position, and not in a place that has a name. */
export const isAroundPhone = ({ byManual, lat, long }: ScheduleDistrict = {}) =>
  !byManual && lat !== undefined && long !== undefined;
export const positionOf = ({ lat, long }: ScheduleDistrict = {}) => `${lat},${long}`;

/** The parameters for the place of the booking, by its name. */
export const namedPlace = ({ cdUf, nmCidade, nmTipoLocal }: ScheduleDistrict = {}) => ({
  stateCode: cdUf,
  cityName: nmCidade,
  typeLocalName: nmTipoLocal || CITY,
});
const aroundPhone = (district?: ScheduleDistrict) => ({
  stateCode: undefined,
  cityName: positionOf(district),
  typeLocalName: COORDINATE,
});
/** The parameters for the phone's position if the booking has it, and otherwise for the place by its name. */
export const placeOf = (district?: ScheduleDistrict) =>
  isAroundPhone(district) ? aroundPhone(district) : namedPlace(district);

/** A zone consists of several cities. So its parameters name these cities, even if the member has chosen a distance. */
export function zoneParams({ district = {} }: ScheduleData) {
  if (!district.byManual || district.nmTipoLocal !== ZONE) return {};
  return {
    cityNames: distinct(district.neighborhoods?.map(({ city }) => city)),
    districtNames: distinct(district.neighborhoods?.map((one) => one.district)),
  };
}

/**
 * The parameters for where units are searched: in the neighbourhood that is chosen in the filter, otherwise in those of
 * the booking, and without any in the whole place.
 */
export function unitPlaceParams(data: ScheduleData, { radius, neighborhood }: UnitSearch) {
  const { district } = data;
  const chosen = neighborhood ? [neighborhood] : (district?.neighborhoods ?? []);
  const inNeighborhood = {
    ...namedPlace(district),
    cityName: neighborhood?.city ?? district?.nmCidade,
    typeLocalName: CITY,
  };
  return {
    ...(isAroundPhone(district) && chosen.length > 0 ? inNeighborhood : placeOf(district)),
    distance: radius || undefined,
    ...(radius === 0 && {
      citiesNames: joined(chosen.map(({ city }) => city)),
      districtNames: joined(chosen.map((one) => one.district)),
    }),
    ...zoneParams(data),
  };
}
