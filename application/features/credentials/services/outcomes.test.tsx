import { act, renderHook } from '@testing-library/react-native';

import { onUnexpectedError } from '@/core/feedback';
import { transport } from '@/core/http';
import { useMyProfile } from '@/features/password-operations';

import { useFirstAccess } from './useFirstAccess';
import { useForgotPassword } from './useForgotPassword';
import { useRegister } from './useRegister';

const identity = { id: '10720331196', tipoId: '1', dtNascimento: '10/05/1980' };
const password = { cdSenha: 'Abc12!', contraSenha: 'Abc12!' };
const beneficiary = { cpf: '10720331196', cdUsuario: '' };
const contacts = { dsEmailLogin: 'ana@example.com', celular: '85999998888' };
const newMember = { ...beneficiary, ...contacts, dsEmailLoginConfirmacao: '', dtNascimento: '', identificador: 1 };

const operations = {
  checkUser: [useForgotPassword, 'checkUser', identity],
  send: [useForgotPassword, 'send', identity],
  resend: [useForgotPassword, 'resend', identity],
  tokenValidate: [useForgotPassword, 'tokenValidate', { ...identity, token: '1234567' }],
  newPassword: [useForgotPassword, 'newPassword', { ...identity, ...password }],
  checkRegister: [useRegister, 'checkRegister', beneficiary],
  newRegister: [useRegister, 'newRegister', newMember],
  checkCode: [useRegister, 'validateTokenRegister', { cdPessoa: '7', cdToken: '1234567' }],
  registerUser: [useRegister, 'registerUser', { ...beneficiary, ...contacts, cdPessoa: '7', token: '' }],
  firstAccess: [useFirstAccess, 'firstAccessPassword', { cdAcesso: 7, phone: '', email: '' }],
  askForCode: [useMyProfile, 'changePasswordUser', { ...identity, phone: '' }],
  change: [useMyProfile, 'newPassword', { cdPessoa: '7', token: '1234567', ...password }],
  resendToMember: [useMyProfile, 'resend', { cdPessoa: '7' }],
} as const;

type Accessor = { requestState: string; errorState?: string } & Record<string, (request: object) => Promise<unknown>>;

const respond = jest.spyOn(transport, 'request');
const dialog = jest.fn();
onUnexpectedError(dialog);
beforeEach(() => dialog.mockClear());

/** What an operation makes of an answer: its result, what the screen says, and whether the app-wide dialog opens. */
async function outcomeOf(name: keyof typeof operations, status: number, data?: unknown) {
  if (status) respond.mockResolvedValueOnce({ status, data });
  else respond.mockRejectedValueOnce(new Error('offline'));
  const [useAccessor, operation, request] = operations[name];
  const { result } = renderHook(() => useAccessor() as unknown as Accessor);
  const given = await act(() => result.current[operation]?.(request));
  const { requestState, errorState } = result.current;
  expect(requestState).not.toBe('pending');
  return [Boolean(given), errorState, dialog.mock.calls.length > 0];
}

const reason = 'Procure a nossa central.';
const told = { detail: JSON.stringify({ error: { invalidParams: { reason } } }) };
const sentence = { detail: reason };
const exists = (success: boolean) => ({ detail: JSON.stringify({ existeCadastro: { success, msg: reason } }) });

const unknown = 'Dados de usuário e/ou carteirinha incorretos.';
const taken = 'E-mail já cadastrado com outro CPF ou Carteirinha.';
const notSent = 'Houve um problema no envio do token. Por favor tente novamente';
const notResent = 'Houve um problema no re-envio do token. Por favor tente novamente';
const notChecked = 'Houve um problema na verificação do token. Por favor tente novamente';
const notCreated = 'Houve um problema na criação da sua nova senha. Por favor tente novamente';
const unconfirmed = 'Não recebemos a confirmação. Antes de tentar de novo, veja se a nova senha já funciona.';

test.each<[keyof typeof operations, number, unknown, boolean, string | undefined, boolean]>([
  ['checkUser', 200, { sucesso: true }, true, undefined, false],
  ['checkUser', 200, { sucesso: false }, false, unknown, false],
  ['checkUser', 204, '', false, unknown, false],
  ['checkUser', 400, sentence, false, reason, false],
  ['checkUser', 422, told, false, reason, false],
  ['checkUser', 422, sentence, false, reason, false],
  ['checkUser', 422, { detail: '{"error":{}}' }, false, unknown, false],
  ['checkUser', 500, undefined, false, undefined, true],
  ['send', 200, { content: { emailMascarado: null, telefoneMascarado: null } }, true, undefined, false],
  ['send', 201, { content: {} }, false, notSent, true],
  ['send', 422, told, false, undefined, true],
  ['resend', 204, '', false, notResent, true],
  ['resend', 422, told, false, reason, false],
  ['tokenValidate', 200, { success: true }, true, undefined, false],
  ['tokenValidate', 204, '', false, undefined, false],
  ['tokenValidate', 422, sentence, false, notChecked, false],
  ['newPassword', 204, '', true, undefined, false],
  ['newPassword', 201, '', false, notCreated, true],
  ['newPassword', 400, told, false, reason, false],
  ['newPassword', 0, undefined, false, unconfirmed, false],
  ['checkRegister', 200, exists(true), true, undefined, false],
  ['checkRegister', 200, exists(false), false, reason, false],
  ['checkRegister', 200, sentence, false, undefined, true],
  ['checkRegister', 204, '', true, undefined, false],
  ['checkRegister', 422, sentence, false, reason, false],
  ['newRegister', 200, { cdPessoa: '7' }, true, undefined, false],
  ['newRegister', 204, '', false, undefined, true],
  ['newRegister', 422, sentence, false, taken, false],
  ['checkCode', 204, '', true, undefined, false],
  ['checkCode', 422, sentence, false, undefined, false],
  ['checkCode', 400, sentence, false, undefined, true],
  ['registerUser', 201, '', true, undefined, false],
  ['registerUser', 204, '', false, undefined, true],
  ['registerUser', 422, told, false, reason, false],
  ['registerUser', 0, undefined, false, unconfirmed, false],
  ['firstAccess', 201, '', true, undefined, false],
  ['firstAccess', 401, '', false, notCreated, true],
  ['firstAccess', 422, sentence, false, notCreated, false],
  ['askForCode', 204, '', true, unknown, false],
  ['askForCode', 422, told, false, reason, false],
  ['change', 204, '', true, undefined, false],
  ['change', 422, sentence, false, reason, false],
  ['change', 0, undefined, false, unconfirmed, false],
  ['resendToMember', 200, '', true, undefined, false],
  ['resendToMember', 422, sentence, false, undefined, false],
  ['resendToMember', 200, sentence, true, undefined, false],
])('%s answered with %i %j', async (name, status, data, ...outcome) => {
  expect(await outcomeOf(name, status, data)).toEqual(outcome);
});

test.each(['newPassword', 'registerUser', 'firstAccess', 'change'] as const)(
  '%s: what is refused after a lost answer says why, and that it may have been done by that one',
  async (name) => {
    const [useAccessor, operation, request] = operations[name];
    const { result } = renderHook(() => useAccessor() as unknown as Accessor);
    respond.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ status: 422, data: told });
    for (const message of [unconfirmed, `${reason}\n${unconfirmed}`]) {
      expect(await act(() => result.current[operation]?.(request))).toBeUndefined();
      expect(result.current.errorState).toBe(message);
    }
  },
);

test('nothing that identifies a member or opens an account stands in an address', async () => {
  respond.mockClear();
  for (const name of Object.keys(operations) as (keyof typeof operations)[]) await outcomeOf(name, 200, {});
  expect(respond.mock.calls).toHaveLength(Object.keys(operations).length);
  for (const [{ url }] of respond.mock.calls) {
    expect(url).toMatch(/^[^?]+$/);
    expect(url).not.toMatch(/10720331196|1234567|Abc12/);
  }
});
