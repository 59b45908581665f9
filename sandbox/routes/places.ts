/*
 * Answers the questions about states, cities and localities that come before a search or a
 * booking. The older routes share three list makers, so a change in one of them reaches the
 * medical guide, the dental guide and the bookings that use it. The newer version of a route
 * mostly differs in field names. Two more routes judge a position: whether there are own units
 * near it, and which city it belongs to.
 */
import { hasOwnUnits } from '../data/clinics';
import { citiesOf, placeAt, states, zones } from '../data/places';
import { answer, area, listed, needs, type MemberCall } from '../frame/route';

/**
 * Renames the fields for the older routes; the second version hands out the states as they are.
 */
const stateList = () => ({ estados: states.map(({ code, name }) => ({ nmUf: name, cdUf: code })) });

/** Where the meridians cross there are units, but no city. */
const isNowhere = (position = '') => position.split(',').every((part) => Number(part) === 0);

const cityList = ({ query }: MemberCall) =>
  listed(citiesOf(query.cdUf ?? ''), (cities) => ({ cidades: cities.map((nmCidade) => ({ nmCidade })) }));

/**
 * One flat list in which each city is followed by its zones: a city with two zones gives three
 * rows, and one without zones just its own.
 */
const localityList = ({ query }: MemberCall) =>
  listed(citiesOf(query.stateCode ?? ''), (cities) => ({
    localidades: cities.flatMap((city) => [
      { nmLocal: city, nmTipoLocal: 'CIDADE', nmBairro: '' },
      ...(zones[city] ?? []).map((zone) => ({ nmLocal: zone, nmTipoLocal: 'ZONA', nmBairro: '' })),
    ]),
  }));

/**
 * The specialties check accepts the crossing of the meridians before it looks for a place, since
 * no city is to be found there.
 */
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

    'GET /v1/booking-flow/health/verify-specialties': needs('locationName', ({ query }) =>
      isNowhere(query.locationName) || hasOwnUnits(placeAt(query.locationName))
        ? { success: true }
        : answer(422, { detail: 'Não há unidades próximas à sua localização.' }),
    ),

    'GET /v1/booking/health/geolocation/city-location': needs('latitude longitude', ({ query }) => {
      // Joined by a comma because isNowhere splits on it and placeAt is given positions in the
      // same form.
      const position = `${query.latitude},${query.longitude}`;
      // Has to come before the search for a place, or this position would end in the 422 below
      // instead of an empty content.
      if (isNowhere(position)) return { content: {} };
      const place = placeAt(position);
      if (!place) return answer(422, { detail: 'Localização não encontrada.' });
      // The place carries just the state's code, so the name is looked up in the list.
      const state = states.find(({ code }) => code === place.state)?.name;
      return { content: { city: { uf: place.state, name: place.city, state } } };
    }),
  },
});
