import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { getRealm } from '@/core/database';
import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import * as biometrics from '@/core/platform/biometrics';
import * as objectDatabase from '@/core/platform/objectDatabase';
import * as secureStore from '@/core/platform/secureStore';
import { AuthService, type SignInResponse } from '@/core/services';
import { AuthContextProvider, session } from '@/core/session';
import { STORAGE_KEYCHAIN } from '@/features/biometrics';
import * as moves from '@/navigation/moves';

import { TermsStorage } from './names';
import { useLoginController } from './useLoginController';

jest.mock('@/core/platform/biometrics', () => ({
  __esModule: true,
  ...require('@/core/platform/biometrics.web'),
}));
jest.mock('@/core/platform/secureStore', () => ({
  __esModule: true,
  ...require('@/core/platform/secureStore.web'),
}));

const mockToast = jest.fn();
jest.mock('@/design-system/overlay/Toast', () => ({ useToast: () => ({ createToast: mockToast }) }));

const values = { usuario: '10720331196', senha: 'Demo1!' };
const record = JSON.stringify({ id: 1, user: values.usuario, password: values.senha });
const payload = Buffer.from(JSON.stringify({ data: { cdPessoa: 7, cdUsuario: 'U7' } })).toString('base64url');
const loginToken = `h.${payload}.s`;
const goTo = jest.spyOn(moves, 'goTo').mockImplementation();

const answer = (statusCode: number, body?: Partial<SignInResponse>) =>
  jest
    .spyOn(AuthService.prototype, 'authenticate')
    .mockResolvedValue({ statusCode, body } as Awaited<ReturnType<AuthService['authenticate']>>);

const wrapper = ({ children }: { children: ReactNode }) => <AuthContextProvider>{children}</AuthContextProvider>;

async function open() {
  const { result } = renderHook(useLoginController, { wrapper });
  await waitFor(() => expect(session().loading).toBe('done'));
  return result;
}

/** What a member leaves behind who signed off with biometrics enabled. */
async function leaveBehind() {
  await secureStore.keepSecret(STORAGE_KEYCHAIN, record);
  await (
    await getRealm()
  ).write((writer) => {
    writer.deleteAll('Token', 'Beneficiary', 'Plan');
    writer.save('FingerPrint', { FingerPrint: true });
    writer.save('Plan', { nuContrato: '1', selected: true });
    writer.save('Beneficiary', { id: 1, nuContrato: '1', cdUsuarioC: 'U7', selected: true });
  });
}

beforeEach(async () => {
  globalThis.biometrics = { isEnrolled: true, isPassed: true };
  await keyValue.setItem(TermsStorage, 'true');
  await leaveBehind();
  goTo.mockClear();
  mockToast.mockClear();
});

test('who must set a new password does so before anything else, on both roads', async () => {
  answer(200, { login_token: loginToken, flRedefinicaoSenha: true });
  const login = await open();
  await act(() => login.current.handleFormAuthentication(values));
  await act(() => login.current.handleBiometryAuthentication());
  expect(goTo.mock.calls).toEqual([
    ['ForgotPassword', 'ForgotPasswordCheckUser'],
    ['ForgotPassword', 'ForgotPasswordCheckUser'],
  ]);
  expect((await getRealm()).first('Token')).toBeUndefined();
});

test('a fresh sign-in leaves nothing of the member before, and one token', async () => {
  globalThis.biometrics = undefined;
  answer(200, { login_token: loginToken });
  const login = await open();
  await act(() => login.current.handleFormAuthentication({ ...values, senha: 'Outra1' }));
  const realm = await getRealm();
  expect(realm.objects('Token')).toMatchObject([{ token: loginToken }]);
  expect(realm.first('AccountData')).toMatchObject({ id: 1, cdPessoa: '7', cdUsuario: 'U7' });
  expect([realm.objects('Plan'), realm.objects('Beneficiary')]).toEqual([[], []]);
  expect(await secureStore.readSecret(STORAGE_KEYCHAIN)).toBeNull();
  expect(session().token).toBe(loginToken);
});

test('a phone that can no longer read what it has stored lets the member in, and knows them from then on', async () => {
  globalThis.biometrics = undefined;
  answer(200, { login_token: loginToken });
  await (await getRealm()).close();
  const { createDriver } = objectDatabase;
  const created = jest.spyOn(objectDatabase, 'createDriver').mockImplementation(() => {
    throw new Error('no key');
  });
  jest
    .spyOn(objectDatabase, 'replaceLostKey')
    .mockImplementationOnce(async () => void created.mockImplementation(() => createDriver('new')));
  const login = await open();
  await act(() => login.current.handleFormAuthentication(values));
  expect(session().token).toBe(loginToken);
  expect((await getRealm()).first('Token')).toEqual({ token: loginToken });
  created.mockRestore();
});

test('biometrics that the phone cannot keep stay off, and the member comes in all the same', async () => {
  answer(200, { login_token: loginToken });
  const login = await open();
  await act(() => login.current.handleFormAuthentication({ ...values, senha: 'Outra1' }));
  expect(login.current.fingerPrintModalVisible).toBe(true);
  expect(session().token).toBeNull();

  jest.spyOn(secureStore, 'keepSecret').mockRejectedValueOnce(new Error('full'));
  await act(() => login.current.onAcceptFingerPrint());
  expect(login.current.fingerPrintModalSuccessVisible).toBe(false);
  expect(mockToast).toHaveBeenCalledTimes(1);
  expect((await getRealm()).first('FingerPrint')?.FingerPrint).toBe(false);
  expect(session().token).toBe(loginToken);
});

test('two presses ask the member once', async () => {
  const ask = jest.spyOn(biometrics, 'askForBiometry');
  answer(500);
  const login = await open();
  const { handleBiometryAuthentication: press, onAcceptFingerPrint: accept } = login.current;
  await act(() => Promise.all([press(), press()]));
  expect(ask).toHaveBeenCalledTimes(1);
  await act(() => Promise.all([accept(), accept()]));
  expect(ask).toHaveBeenCalledTimes(2);
});

test.each([
  [500, 'Ocorreu um erro, tente novamente mais tarde', true],
  [0, 'Ocorreu um erro, tente novamente mais tarde', true],
  [422, /Entre com seu usuário e sua senha/, false],
])('biometric sign-in with the answer %s', async (status, text, isKept) => {
  answer(status);
  const login = await open();
  await act(() => login.current.handleShowFingerPrintButton());
  expect(login.current).toMatchObject({ showFingerPrintButton: true, showLoginButton: false });
  await act(() => login.current.handleBiometryAuthentication());
  expect(login.current.authError).toMatch(text);
  expect(login.current).toMatchObject({ showFingerPrintButton: isKept, showLoginButton: !isKept });
  expect(await secureStore.readSecret(STORAGE_KEYCHAIN)).toBe(isKept ? record : null);
});

test('a sign-in that finds nobody to show leaves the phone signed off', async () => {
  answer(200, { login_token: loginToken });
  await (await getRealm()).write((writer) => writer.deleteAll('Beneficiary'));
  const login = await open();
  await act(() => login.current.handleBiometryAuthentication());
  expect(login.current.authError).toMatch(/Entre com seu usuário e sua senha/);
  expect((await getRealm()).first('Token')).toBeUndefined();
});

test.each([
  ['refuses the tokens', Promise.resolve({ status: 500 })],
  ['keeps silent about the tokens', new Promise(() => {})],
])('whoever is let in by face is shown within ten seconds, also while the back end %s', async (_, given) => {
  answer(200, { login_token: loginToken });
  jest.spyOn(transport, 'request').mockReturnValue(given);
  const login = await open();
  jest.useFakeTimers();
  await act(async () => {
    void login.current.handleBiometryAuthentication();
    await jest.advanceTimersByTimeAsync(12_000);
  });
  jest.useRealTimers();
  expect(session()).toMatchObject({ loading: 'done', token: loginToken, selectedBeneficiary: { cdUsuarioC: 'U7' } });
  expect(await secureStore.readSecret(STORAGE_KEYCHAIN)).toBe(record);
});
