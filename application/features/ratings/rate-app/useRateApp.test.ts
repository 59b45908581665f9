import Constants from 'expo-constants';

import { createRatedTypes, getRealm } from '@/core/database';

import * as access from './useRateApp';

const { registerRateApp, enableAppRating, getLastAppointment, runningVersion } = access.useRateApp();
const rated = (kind?: string) =>
  registerRateApp({ lastAppointment: kind, ...createRatedTypes(kind, runningVersion()) });
const declined = (kind?: string) => registerRateApp({ lastAppointment: kind, ...createRatedTypes(kind) });
const run = (version: string) => Object.assign(Constants.expoConfig!, { version });

beforeEach(async () => {
  run('1.2.0');
  await (await getRealm()).write((writer) => writer.deleteAll('RateApp'));
});

test('each kind is asked about once in a version, and again after a refusal', async () => {
  expect(await enableAppRating('ODONTO')).toBe(true);
  expect(await getLastAppointment()).toBe('app');

  expect(await rated('ODONTO')).toBe(true);
  expect(await Promise.all(['ODONTO', 'HEALTH', 'app', 'URGENCY'].map(enableAppRating))).toEqual([
    false,
    true,
    true,
    true,
  ]);
  // Without a kind the last one counts.
  expect(await enableAppRating()).toBe(false);
  expect(await getLastAppointment()).toBe('ODONTO');

  await declined('ODONTO');
  expect(await enableAppRating('ODONTO')).toBe(true);
});

test('the app itself is rated without changing what was booked last', async () => {
  await rated('EXAM');
  await rated();
  expect(await getLastAppointment()).toBe('EXAM');
  expect(await Promise.all(['app', 'EXAM'].map(enableAppRating))).toEqual([false, false]);
});

test('a new version asks anew', async () => {
  await rated('HEALTH');
  run('1.3.0');
  expect(await enableAppRating('HEALTH')).toBe(true);
  expect(await getLastAppointment()).toBe('app');
});

test('an unknown version never counts as rated', async () => {
  run('');
  await rated('HEALTH');
  expect(await enableAppRating('HEALTH')).toBe(true);
});
