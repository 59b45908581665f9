import { t, type TextKey } from '@/core/translations';
import type { AnyObject, ObjectSchema } from 'yup';

import { setNewDataSchema } from './contacts';
import { checkUserSchema, identityOf, validation } from './identity';
import { isGoodPassword, personalDataSchema as passwordSchema, strengthOf } from './password';
import { beneficiaryOf, contactSchema, personalDataSchema } from './signUp';

/** What a form says about one of its fields, and nothing when that is right. */
async function faultOf<Values extends AnyObject>(schema: ObjectSchema<Values>, name: keyof Values, values: object) {
  try {
    await schema.validateAt(name as string, schema.cast(values, { assert: false }));
    return undefined;
  } catch (error) {
    return t((error as Error).message as TextKey);
  }
}

const required = 'Este campo é obrigatório.';
const wrongCpf = 'CPF inválido.';
const tooShort = 'Este campo precisa ter no mínimo 8 caracteres.';
const wrongCard = 'Código da carteira inválido. O código deve conter 14 caracteres.';
const wrongDate = 'Data de nascimento inválida.';

test.each([
  ['', required, required],
  ['107.203.311-96', undefined, undefined],
  ['107 203 311 96', undefined, undefined],
  ['107.203.311-97', wrongCpf, wrongCpf],
  ['12345678', wrongCpf, undefined],
  ['1234567', tooShort, tooShort],
  ['1234567890ab', wrongCard, undefined],
  ['ABC12.345678/90-1', undefined, undefined],
  ['ana@example.com', undefined, undefined],
  ['ana@example.museum', 'E-mail inválido.', undefined],
])('the identifier "%s": %s by the strict rules, %s by the others', async (id, strict, open) => {
  expect(await faultOf(checkUserSchema, 'id', { id })).toBe(strict);
  expect(await faultOf(validation, 'id', { id })).toBe(open);
});

test.each([
  ['', required],
  ['10/05/19', wrongDate],
  ['31/02/1980', wrongDate],
  ['10051980', undefined],
  ['10/05/19801', wrongDate],
])('the birth date "%s": %s', async (dtNascimento, fault) => {
  expect(await faultOf(validation, 'dtNascimento', { dtNascimento })).toBe(fault);
});

test('an identity goes out clean and with its kind', () => {
  const sent = (id: string) => identityOf(validation.cast({ id, dtNascimento: '10051980' }));
  expect(sent('107.203.311-96')).toEqual({ id: '10720331196', tipoId: '1', dtNascimento: '10/05/1980' });
  expect(sent('ABC12.345678/90-1')).toMatchObject({ id: 'ABC12345678901', tipoId: '2' });
  expect(sent('ana@example.com')).toMatchObject({ id: 'ana@example.com', tipoId: '3' });
});

test.each([
  ['184.236.432-47', { cpf: '18423643247', cdUsuario: '' }],
  ['ABC12.345678/90-1', { cpf: '', cdUsuario: 'ABC12345678901' }],
  ['184.236.432-48', undefined],
  ['111.111.111-11', undefined],
  ['18423643247a', undefined],
  ['ABCDEFGHIJKLMN', undefined],
])('who signs up as "%s"', async (usuario, beneficiary) => {
  expect(await personalDataSchema.isValid({ usuario })).toBe(beneficiary !== undefined);
  if (beneficiary) expect(beneficiaryOf(personalDataSchema.cast({ usuario }).usuario)).toEqual(beneficiary);
});

test('contacts are compared as they will be sent', async () => {
  const right = {
    email: ' ana@example.com ',
    emailConfirmation: 'ana@example.com',
    phone: '(85) 99999-8888',
    phoneConfirmation: '85999998888',
  };
  expect(setNewDataSchema.validateSync(right)).toEqual({
    email: 'ana@example.com',
    emailConfirmation: 'ana@example.com',
    phone: '85999998888',
    phoneConfirmation: '85999998888',
  });
  const fault = (name: keyof typeof right, text: string) => faultOf(setNewDataSchema, name, { ...right, [name]: text });
  for (const wrong of ['ana@', 'ana@gmail', 'ana lima@example.com', 'joão@example.com']) {
    expect(await fault('email', wrong)).toBe('Digite um e-mail válido.');
  }
  expect(await fault('emailConfirmation', 'Ana@example.com')).toBe('Os e-mails informados não são iguais');
  expect(await fault('phone', '(85) 9999-8888')).toBe('Número de celular inválido');
  expect(await fault('phoneConfirmation', '85999998880')).toBe('Os números informados não são iguais');
  // In the sign-up a repetition is judged like a contact of its own first.
  const twice = { ...right, birthDate: '10/05/1980', emailConfirmation: 'ana@', phoneConfirmation: '859999' };
  expect(await faultOf(contactSchema, 'emailConfirmation', twice)).toBe('Digite um e-mail válido.');
  expect(await faultOf(contactSchema, 'phoneConfirmation', twice)).toBe('Número de celular inválido');
  expect(await contactSchema.isValid(right)).toBe(false);
});

test.each([
  ['Abc12!', 100],
  ['Abc12_', 100],
  ['Abc1 d', 100],
  ['Abc12é', 100],
  ['ABC12é', 80],
  ['Ab12!', 80],
  ['Abc123!', 80],
  ['abcdef', 40],
  ['', 0],
])('the password "%s" is worth %i', async (password, strength) => {
  expect(strengthOf(password)).toBe(strength);
  expect(isGoodPassword(password)).toBe(strength === 100);
  expect(await passwordSchema.isValid({ novaSenha: password, contraSenha: password })).toBe(strength === 100);
  expect(await passwordSchema.isValid({ novaSenha: password, contraSenha: `${password}.` })).toBe(false);
});
