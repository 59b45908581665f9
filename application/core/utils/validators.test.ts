import { string } from 'yup';
import { checkCpfIsValid, validateCNPJ, validateEmail, validateEmailSync, validatePhone } from './validators';

test('phones, CPFs and CNPJs', () => {
  const phones = [
    ['11987654321'],
    ['11887654321'],
    ['1198765432'],
    ['(11) 98765-4321'],
    ['(11) 98765-4321', true],
  ] as const;
  expect(phones.map(([text, isMasked]) => validatePhone(text, isMasked))).toEqual([true, false, false, false, true]);

  const cpfs = ['', '111.111.111-11', '1632273993', '163.227.399-30', '163 227 399 30', '163.227.399-31'];
  expect(cpfs.map(checkCpfIsValid)).toEqual([undefined, false, false, true, true, false]);

  const cnpjs = ['', '11.111.111/1111-11', '1122233300018', '11.222.333/0001-81', '11.222.333/0001-82'];
  expect(cnpjs.map(validateCNPJ)).toEqual([false, false, false, true, false]);
});

test("e-mail addresses pass the same test as in the forms' schemas", async () => {
  const texts = [
    'ana@example.com',
    'a.b+c-d@sub.example.com.br',
    'ana',
    'ana@',
    '@example.com',
    'a b@example.com',
    'ana@-x.com',
  ];
  expect(texts.map(validateEmailSync)).toEqual(texts.map((text) => string().email().isValidSync(text)));
  expect(await Promise.all([validateEmail(''), validateEmail(undefined), validateEmail('ana@example.com')])).toEqual([
    false,
    false,
    true,
  ]);
});
