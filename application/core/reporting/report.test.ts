import * as analytics from '@/core/platform/analytics';
import { analyticsLogCustomDefinition, getScheduleTypeString, RegisterEvent, SendError, useAnalytics } from './index';

const recorded = () => (globalThis.__recorded ?? []).map(({ name, details }) => [name, details]);

beforeEach(() => (globalThis.__recorded = []));
afterEach(() => jest.restoreAllMocks());

test('events and errors are told as they are given', async () => {
  await RegisterEvent('click_ouvidoria');
  await RegisterEvent('login', { tipo: 1 });
  await analyticsLogCustomDefinition('cancel_schedule', getScheduleTypeString('TELECONSULTATION'));
  await analyticsLogCustomDefinition('abandon_schedule', getScheduleTypeString('URGENCY'));
  SendError(new TypeError('broken'));
  SendError({ config: { headers: { Authorization: 'Bearer secret' } } });
  expect(recorded()).toEqual([
    ['click_ouvidoria', undefined],
    ['login', { tipo: 1 }],
    ['cancel_schedule', { fluxType: 'teleconsult' }],
    ['abandon_schedule', { abandonedFluxType: undefined }],
    ['TypeError', 'broken'],
    ['Error', 'Unknown failure'],
  ]);
});

test('a failing service does not reach the caller', async () => {
  const line = jest.spyOn(console, 'log').mockImplementation(() => {});
  const service = jest.spyOn(analytics, 'logEvent').mockRejectedValueOnce(new Error('offline'));
  await RegisterEvent('login');
  expect(line).toHaveBeenCalledWith('Error tagging event:', { nameEvent: 'login', errorMessage: 'offline' });

  service.mockRejectedValue(new Error());
  await RegisterEvent('login');
  await analyticsLogCustomDefinition('cancel_schedule');
  expect(line).toHaveBeenCalledTimes(1);
});

test('effects may depend on the functions', () => {
  expect(useAnalytics()).toBe(useAnalytics());
});
