import { countRefusal, noAttempts } from './attempts';
import { errorApiTreatment, extractUrlFromString } from './refusals';
import { schema } from './schema';

const faultOf = async (values: { usuario: string; senha: string }) => {
  const faults = await schema.validate(values, { abortEarly: false }).then(
    () => [],
    (error: { inner: Error[] }) => error.inner.map(({ message }) => message),
  );
  return faults[0];
};

test.each([
  ['', 'COMMON.FIELD_REQUIRED'],
  ['107.203.311-97', 'COMMON.INVALID_CPF'],
  ['107.203.311-96', undefined],
  ['1072033119', undefined],
  ['1072033119A', undefined],
  ['1234567', 'COMMON.MIN_EIGHT_CHARACTERS'],
  ['a@b.com', 'COMMON.MIN_EIGHT_CHARACTERS'],
  ['ABCDE.12345F/GH-1', undefined],
])('the identifier "%s"', async (usuario, fault) => {
  expect(await faultOf({ usuario, senha: 'Demo1!' })).toBe(fault);
});

test('what is sent is free of signs, and a password of three is too short', async () => {
  const cleaned = async (usuario: string) => (await schema.validate({ usuario, senha: 'Demo1!' })).usuario;
  expect(await cleaned('107.203.311-96')).toBe('10720331196');
  expect(await cleaned('107 203 311 96')).toBe('10720331196');
  expect(await cleaned('ABCDE.12345F/GH-1')).toBe('ABCDE12345FGH1');
  expect(await cleaned('marina-a@example.com ')).toBe('marina-a@example.com');
  expect(await faultOf({ usuario: '10720331196', senha: 'abc' })).toBe('COMMON.MIN_FOUR_CHARACTERS');
});

test.each([
  ['the same twice', ['a', 'a'], 1],
  ['the same three times', ['a', 'a', 'a'], 2],
  ['another one, then that one again', ['a', 'b', 'b'], 1],
  ['a CPF, then its beginning', ['10720331196', '10720331'], 1],
  ['a beginning, then the whole CPF', ['10720331', '10720331196'], 0],
])('refusals of %s', (_, refused, count) => {
  expect(refused.reduce(countRefusal, noAttempts).count).toBe(count);
});

test.each([
  [JSON.stringify({ error: { invalidParams: { reason: 'Conta bloqueada.' } } }), 'Conta bloqueada.'],
  [JSON.stringify({ error: { invalidParams: { reason: 'Veja, clique aqui' } } }), 'generic'],
  [JSON.stringify({ error: {} }), 'generic'],
  ['Conta bloqueada.', 'generic'],
  ['null', 'generic'],
  [undefined, 'generic'],
  [{ error: 'none' }, 'generic'],
])('the reason in %s', (detail, text) => {
  expect(errorApiTreatment({ response: { body: { detail } }, genericMessage: 'generic' })).toBe(text);
});

test('the web address in a refusal', () => {
  expect(extractUrlFromString('Acesse https://outro.example/app?x=1 para entrar')).toBe(
    'https://outro.example/app?x=1',
  );
  expect(extractUrlFromString('Acesse https:// outro')).toBeUndefined();
});
