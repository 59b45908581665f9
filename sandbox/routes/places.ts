import { citiesOf, states, zones } from '../data/places';
import { answer, area, type MemberCall } from '../frame/route';

const stateList = () => ({ estados: states.map(({ code, name }) => ({ nmUf: name, cdUf: code })) });

/** A list of a state's places, or a 204 where there are none. */
function listed<Item>(items: Item[], wrapped: (items: Item[]) => object) {
  return items.length > 0 ? wrapped(items) : undefined;
}

const cityList = ({ query }: MemberCall) =>
  listed(citiesOf(query.cdUf ?? ''), (cities) => ({ cidades: cities.map((nmCidade) => ({ nmCidade })) }));

const localityList = ({ query }: MemberCall) =>
  listed(citiesOf(query.stateCode ?? ''), (cities) => ({
    localidades: cities.flatMap((city) => [
      { nmLocal: city, nmTipoLocal: 'CIDADE', nmBairro: '' },
      ...(zones[city] ?? []).map((zone) => ({ nmLocal: zone, nmTipoLocal: 'ZONA', nmBairro: '' })),
    ]),
  }));

/** Corners of the regions in which the health network has units of its own. */
const regions = [
  { south: -6.5, north: -2.5, west: -41.5, east: -37 }, // Ceará
  { south: -9.5, north: -7.2, west: -41, east: -34.7 }, // Pernambuco
  { south: -13.3, north: -12, west: -39.2, east: -38 }, // Salvador and around
  { south: -24.1, north: -22.7, west: -47.3, east: -46 }, // São Paulo and Campinas
];

export default area({
  access: {
    'GET /v1/guide-flow/medical-guide/get-states': stateList,
    'GET /v1/guide-flow/dental-guide/get-states': stateList,
    'GET /v1/booking-flow/odonto/states': stateList,
    'GET /v1/booking-flow/health/states': stateList,
    'GET /v1/booking-flow/exams/states': stateList,
    'GET /v2/booking-flow/health/states': () => ({ content: states }),

    'GET /v1/guide-flow/medical-guide/get-cities': cityList,
    'GET /v1/guide-flow/dental-guide/get-cities': cityList,
    'GET /v1/booking-flow/odonto/cities': cityList,
    'GET /v1/booking-flow/health/cities': cityList,
    'GET /v2/booking-flow/health/cities': ({ query }) =>
      listed(citiesOf(query.state_code ?? ''), (cities) => ({ content: cities.map((city) => ({ city })) })),

    'GET /v1/booking-flow/health/localities': localityList,
    'GET /v2/booking-flow/health/localities': localityList,
    'GET /v1/booking-flow/exams/localities': localityList,

    'GET /v1/booking-flow/health/verify-specialties': ({ query }) => {
      const [latitude = NaN, longitude = NaN] = (query.locationName ?? '').split(',').map(Number);
      const isNear = regions.some(
        ({ south, north, west, east }) => latitude > south && latitude < north && longitude > west && longitude < east,
      );
      return isNear ? { success: true } : answer(422, { detail: 'Não há unidades próximas à sua localização.' });
    },
  },
});
