import { outcomeOf } from './outcome';
import { contactsOnFile, faults } from './rules';

test.each([
  ['email', '', 'CONTACT_US.REQUIRED_FIELD'],
  ['email', 'ana@', 'COMMON.INVALID_EMAIL'],
  ['email', 'ana@gmail', 'COMMON.INVALID_EMAIL'],
  ['email', 'ána@example.com', 'COMMON.INVALID_EMAIL'],
  ['email', 'ana@example.com ', undefined],
  ['phone', '', undefined],
  ['phone', '85981230037', undefined],
  ['phone', '(85) 98123-0037', undefined],
  ['phone', '85881230037', 'COMMON.TYPE_VALID_PHONE'],
  ['phone', '80981230037', 'COMMON.TYPE_VALID_PHONE'],
  ['phone', '8532340037', 'COMMON.TYPE_VALID_PHONE'],
  ['message', 'a'.repeat(19), 'CONTACT_US.MESSAGE_REQUIRED_FIELD'],
  ['message', 'a'.repeat(20), undefined],
  ['message', 'a'.repeat(4000), undefined],
  ['message', 'a'.repeat(4001), 'CONTACT_US.MAX_4000_CHARACTERS'],
] as const)('%s "%.20s" has the fault %s', (name, text, fault) => {
  expect(faults[name](text)).toBe(fault);
});

test('fills in what is on file, of the phones only a mobile', () => {
  expect(contactsOnFile({ email: 'ana@example.com', telefone: '8532340037' })).toEqual({
    email: 'ana@example.com',
    phone: '',
  });
  expect(contactsOnFile({ telefone: '85981230037' })).toEqual({ email: '', phone: '85981230037' });
  expect(contactsOnFile(undefined)).toEqual({ email: '', phone: '' });
});

const wait = 'Vimos que você acabou de registrar uma demanda. Por gentileza, aguarde 5 minutos para abrir uma nova.';

test.each([
  [200, { Ds_registro: '51' }, { type: 'success', protocolNumber: '51' }],
  [400, { detail: wait }, { type: 'info', message: expect.stringContaining('aguarde 5 minutos') }],
  [400, { detail: wait.slice(1) }, { type: 'error', message: wait.slice(1) }],
  [400, {}, { type: 'error' }],
  [500, { detail: 'stack trace' }, { type: 'error' }],
  [0, undefined, { type: 'error', message: expect.stringContaining('Não recebemos a confirmação') }],
])('an answer %i %j is told as %j', (statusCode, body, outcome) => {
  expect(outcomeOf({ statusCode, body })).toEqual(outcome);
});
