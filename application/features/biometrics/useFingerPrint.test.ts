import { renderHook } from '@testing-library/react-native';

import { getRealm } from '@/core/database';

import { useFingerPrint } from './useFingerPrint';

jest.mock('@/core/platform/biometrics', () => require('@/core/platform/biometrics.web'));
jest.mock('@/core/platform/secureStore', () => require('@/core/platform/secureStore.web'));

const phone = renderHook(useFingerPrint).result.current;

test.each([
  ['no hardware', undefined, false, 'HARDWARE_UNAVAILABLE'],
  ['nothing enrolled', { isEnrolled: false, isPassed: true }, false, 'ENROLLED_UNAVAILABLE'],
  ['a cancelled prompt', { isEnrolled: true, isPassed: false }, true, 'AUTHENTICATE_FAILED'],
  ['a passed prompt', { isEnrolled: true, isPassed: true }, true, 'AUTHENTICATE_SUCCESS'],
])('%s', async (_, biometrics, canUse, result) => {
  globalThis.biometrics = biometrics;
  expect(await phone.canUseFingerPrint()).toBe(canUse);
  expect(await phone.verifyFingerPrint()).toBe(result);
});

test('the flag is one object, and the store holds one text', async () => {
  expect(await phone.getFingerPrintStorageValue()).toBe(false);
  await phone.updateFingerPrintStorageValue(true);
  expect(await phone.getFingerPrintStorageValue()).toBe(true);
  expect((await getRealm()).objects('FingerPrint')).toHaveLength(1);

  await phone.setKeyChainValue('first');
  expect(await phone.setKeyChainValue('second')).toBe(true);
  expect(await phone.getKeyChain()).toBe('second');
  await phone.removeKeyChainValue();
  expect(await phone.getKeyChain()).toBeUndefined();
});

test('credentials switch biometric sign-in on; what cannot be read counts as none', async () => {
  await phone.updateFingerPrintStorageValue(false);
  await phone.keepCredentials('ana@example.com', 'Demo1!');
  expect(await phone.getFingerPrintStorageValue()).toBe(true);
  expect(await phone.readCredentials()).toEqual({ id: 3, user: 'ana@example.com', password: 'Demo1!' });
  await phone.setKeyChainValue('{');
  expect(await phone.readCredentials()).toBeUndefined();
});
