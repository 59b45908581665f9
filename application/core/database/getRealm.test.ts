import * as platform from '@/core/platform/objectDatabase';

import { createRatedTypes } from './createRatedTypes';
import { getRealm } from './getRealm';
import { newId } from './newId';

test('the database is opened once for all, again after a failure and again after it was closed', async () => {
  const createDriver = jest.spyOn(platform, 'createDriver').mockImplementationOnce(() => {
    throw new Error('locked');
  });
  await expect(getRealm()).rejects.toThrow('locked');
  const [one, other] = await Promise.all([getRealm(), getRealm()]);
  expect(one).toBe(other);
  expect(await getRealm()).toBe(one);
  expect(createDriver).toHaveBeenCalledTimes(2);
  await one.close();
  expect(await getRealm()).not.toBe(one);
});

test('ids rise, however quickly they are asked for', () => {
  const ids = Array.from({ length: 1000 }, newId);
  expect(new Set(ids).size).toBe(1000);
  expect([...ids].sort((one, other) => one - other)).toEqual(ids);
});

test.each([
  [undefined, undefined, { wasRatedApp: { versionRated: '' } }],
  ['ODONTO', '1.2.0', { wasRatedDental: { versionRated: '1.2.0' } }],
  ['URGENCY', '1.2.0', undefined],
])('a rating of %s is recorded in its own field', (kind, version, field) => {
  expect(createRatedTypes(kind, version)).toEqual(field);
});
