import type { ScheduleData, ScheduleDistrict } from '../records';
import type { UnitSearch } from '../source';
import { TypeLocalEnum } from '../vocabulary';

const { CITY, ZONE, COORDINATE } = TypeLocalEnum;

const joined = (texts: (string | undefined)[] = []) => (texts.length > 0 ? texts.join(',') : undefined);
const distinct = (texts: (string | undefined)[] = []) => joined([...new Set(texts.filter(Boolean))]);

/** Whether it is looked around the phone, and not in a place by its name. */
export const isAroundPhone = ({ byManual, lat, long }: ScheduleDistrict = {}) =>
  !byManual && lat !== undefined && long !== undefined;
export const positionOf = ({ lat, long }: ScheduleDistrict = {}) => `${lat},${long}`;

/** The booking's place by its name. */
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
/** The phone's position where the booking has it, else the place by its name. */
export const placeOf = (district?: ScheduleDistrict) =>
  isAroundPhone(district) ? aroundPhone(district) : namedPlace(district);

/** A zone lies in several cities: it is searched by these, whatever the radius. */
export function zoneParams({ district = {} }: ScheduleData) {
  if (!district.byManual || district.nmTipoLocal !== ZONE) return {};
  return {
    cityNames: distinct(district.neighborhoods?.map(({ city }) => city)),
    districtNames: distinct(district.neighborhoods?.map((one) => one.district)),
  };
}

/** Where units are searched: in the neighbourhood of the filter, else in those of the booking, else around the place. */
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
