import { transport } from '@/core/http';

import { createPlaceLists, type PlaceLists } from './placeLists';

const respond = jest.spyOn(transport, 'request');
const lists = createPlaceLists({ health: '111', dental: async () => '222' });

const states = { estados: [{ nmUf: 'CEARÁ', cdUf: 'CE' }] };
const cities = { cidades: [{ nmCidade: 'CRATO' }] };
const localities = { localidades: [{ nmLocal: 'CRATO', nmTipoLocal: 'CIDADE', nmBairro: 'CENTRO' }] };
const ceara = { name: 'CEARÁ', value: 'CE' };
const crato = { name: 'CRATO', value: 'CRATO' };
const zone = { ...crato, type: 'CIDADE' };

test.each<[keyof PlaceLists, string, object | undefined, object, object]>([
  ['odontoStates', '/v1/guide-flow/dental-guide/get-states', { cdPlanoANS: '222' }, states, ceara],
  ['odontoCities', '/v1/guide-flow/dental-guide/get-cities', { cdUf: 'CE', cdPlanoANS: '222' }, cities, crato],
  ['healthStates', '/v1/guide-flow/medical-guide/get-states', { cdPlanoANS: '111' }, states, ceara],
  ['healthCities', '/v1/guide-flow/medical-guide/get-cities', { cdUf: 'CE', cdPlanoANS: '111' }, cities, crato],
  ['odontoStatesBookingFlow', '/v1/booking-flow/odonto/states', undefined, states, ceara],
  ['odontoCitiesBookingFlow', '/v1/booking-flow/odonto/cities', { cdUf: 'CE' }, cities, crato],
  ['healthStatesBookingFlow', '/v1/booking-flow/health/states', undefined, states, ceara],
  ['healthCitiesBookingFlow', '/v1/booking-flow/health/cities', { cdUf: 'CE' }, cities, crato],
  [
    'healthStatesBookingFlowV2',
    '/v2/booking-flow/health/states',
    undefined,
    { content: [{ code: 'CE', name: 'CEARÁ' }] },
    ceara,
  ],
  [
    'healthCitiesBookingFlowV2',
    '/v2/booking-flow/health/cities',
    { state_code: 'CE' },
    { content: [{ city: 'CRATO' }] },
    crato,
  ],
  [
    'healthCitiesRegionsBookingFlowV2',
    '/v2/booking-flow/health/localities',
    { stateCode: 'CE' },
    localities,
    { ...zone, neighborhood: 'CENTRO' },
  ],
  [
    'healthCitiesRegionsBookingFlow',
    '/v1/booking-flow/health/localities',
    { stateCode: 'CE' },
    localities,
    { ...zone, neighborhood: 'CENTRO' },
  ],
  ['examStatesBookingFlow', '/v1/booking-flow/exams/states', undefined, states, ceara],
  ['examCitiesBookingFlow', '/v1/booking-flow/exams/localities', { stateCode: 'CE' }, localities, zone],
  [
    'examCitiesRegionsBookingFlow',
    '/v1/booking-flow/exams/localities',
    { stateCode: 'CE' },
    localities,
    { ...zone, neighborhood: 'CENTRO' },
  ],
])('%s', async (name, url, params, data, option) => {
  respond.mockResolvedValueOnce({ status: 200, data });
  expect(await lists[name]('CE')).toEqual([option]);
  expect(respond.mock.lastCall?.[0]).toMatchObject({ url, method: 'get' });
  expect(respond.mock.lastCall?.[0].params).toEqual(params);
});

test('a list is in order, without entries that nobody could read', async () => {
  const names = ['SÃO  PAULO', 'SERGIPE', null, 'SANTA CATARINA'];
  const estados = names.map((nmUf) => ({ nmUf, cdUf: String(nmUf).slice(0, 2) }));
  respond.mockResolvedValueOnce({ status: 200, data: { estados } });
  expect((await lists.healthStates()).map(({ name }) => name)).toEqual(['SANTA CATARINA', 'SERGIPE', 'SÃO PAULO']);
});

test('only a 204 is an empty list: all else that holds none fails', async () => {
  respond.mockResolvedValueOnce({ status: 204, data: '' });
  expect(await lists.healthStates()).toEqual([]);
  for (const answer of [
    { status: 500, data: {} },
    { status: 404, data: {} },
    { status: 200, data: {} },
  ]) {
    respond.mockResolvedValueOnce(answer);
    await expect(lists.healthStates()).rejects.toThrow();
  }
});
