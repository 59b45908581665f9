import { checkUserRequestType, Mask } from './masks';

// As an input does it: each key changes the shown text, and the mask shows the result.
const type = (mask: (text: string) => string, text: string, held = '') =>
  [...text].reduce((shown, key) => mask(shown + key), held);
const erase = (mask: (text: string) => string, held: string) => {
  const steps = [];
  for (let shown = held; shown;) {
    const next = mask(shown.slice(0, -1));
    steps.push(next);
    if (next === shown) return 'stuck';
    shown = next;
  }
  return steps.length;
};

test.each([
  ['cpf', '12345678901', '123.456.789-01'],
  ['cnpj', '12345678000190', '12.345.678/0001-90'],
  ['cpfCnpj', '12345678901', '123.456.789-01'],
  ['cpfCnpj', '12345678000190', '12.345.678/0001-90'],
  ['cep', '01310100', '01310-100'],
  ['date', '10051980', '10/05/1980'],
  ['securityCode', '123456', '123-456'],
  ['phone', '1134567890', '(11) 3456-7890'],
  ['phone', '11987654321', '(11) 98765-4321'],
  ['fixedPhone', '11987654321', '(11) 98765-4321'],
  ['cpfCarteirinha', '12345678901', '123.456.789-01'],
  ['cpfCarteirinha', 'abcde12345fgh1', 'ABCDE.12345F/GH-1'],
  ['cpfCarteirinhaEmail', '12345678901', '123.456.789-01'],
  ['cpfCarteirinhaEmail', 'ABCDE12345FGH1', 'ABCDE.12345F/GH-1'],
  ['cpfCarteirinhaEmail', 'fernanda.oliveira99@example.com.br', 'fernanda.oliveira99@example.com.br'],
  ['cpfCarteirinhaEmail', 'fernanda123456.x@example.com', 'fernanda123456.x@example.com'],
  ['cpfCarteirinhaEmail', 'maria.jose-silva@example.com', 'maria.jose-silva@example.com'],
  ['cpfCarteirinhaEmail', 'maria1-josesilva+plano@example.com', 'maria1-josesilva+plano@example.com'],
  ['email', "elisa+plano.o'neill@example.com", "elisa+plano.o'neill@example.com"],
] as const)('%s of %s, typed key by key, is %s', (name, typed, shown) => {
  const mask = Mask[name];
  expect(type(mask, typed)).toBe(shown);
  expect(erase(mask, shown)).toBeGreaterThanOrEqual(typed.length);
});

test('a sign-in identifier that grows past its form, or shrinks, goes on as plain characters', () => {
  const cases = [
    ['123.456.789-012', '123456789012'],
    ['123.456.789-0', '1234567890'],
    ['123.456.89-01', '1234568901'],
    ['ABCDE.12345F/GH-12', 'ABCDE12345FGH12'],
    ['ABCDE.12345F/GH-', 'ABCDE12345FGH'],
    ['ABCDE.12345FGH-1', 'ABCDE.12345F/GH-1'],
  ] as const;
  for (const [held, shown] of cases) expect(Mask.cpfCarteirinhaEmail(held)).toBe(shown);
  expect(Mask.cpfCarteirinha('ab@c')).toBe('ABC');
});

test.each([
  ['cpf', 'Ana 1', 'Ana 1'],
  ['cpf', ' 107.203.311-96 ', '107.203.311-96'],
  ['cpf', '107 203 311 961', '107.203.311-961'],
  ['cnpj', 'Sao 12', 'Sao 12'],
  ['cnpj', '  12 345 678 / 0001 - 90', '12.345.678/0001-90'],
  ['cep', '01310-1001', '01310-1001'],
  ['cep', ' 01.310-100', '01310-100'],
  ['date', '10/05/19801', '10/05/19801'],
  ['phone', '+55 085 98765-4321', '(85) 98765-4321'],
  ['phone', '85 (85) 98765-4321', '(85) 85987-654321'],
  ['phone', '011987654321', '(11) 98765-4321'],
  ['phone', '1198765432199', '(11) 98765-432199'],
  ['phone', '119876', '119876'],
  ['phone', '+55 85 98765-4321', '(85) 98765-4321'],
  ['phone', '(55) 99876-5432', '(55) 99876-5432'],
  ['email', ' joão@example.com ', 'joão@example.com'],
  ['cpfCarteirinhaEmail', 'joão@example.com', 'joão@example.com'],
  ['fixedPhone', '1198765432199', '1198765432199'],
  ['phone', '0800 280 0001', '0800 280 0001'],
  ['phone', '08002750140', '0800 275 0140'],
  ['fixedPhone', '0300 123 4567', '0300 123 4567'],
  ['currency', '000123', '1,23'],
  ['currency', 'abc', '0,00'],
  ['currency', '123456789', '1.234.567,89'],
  ['unmaskDate', '10/05/1980', '1005/1980'],
  ['partialHiddenEmail', 'mariana@gmail.com', 'ma*****@g***il.com'],
  ['partialHiddenEmail', 'ab.cdefg@example.com.br', 'ab**.***@e***le.com.br'],
  ['partialHiddenPhone', '11987654321', '(11) *****-4321'],
  ['partialHiddenPhone', '(11) 98765-4321', '(11) ****-4321'],
  ['partialHiddenPhone', '1134567890', '(11) ****-890'],
] as const)('%s of %s is %s', (name, text, result) => {
  expect(Mask[name](text)).toBe(result);
});

test('absent and odd values do no harm', () => {
  expect([Mask.numbers(0), Mask.numbers(undefined), Mask.numbers(' 1a2')]).toEqual(['', '', '12']);
  expect([Mask.userCard(undefined), Mask.userCard('1234')]).toEqual(['', '1234']);
  expect([Mask.phone(undefined), Mask.unMaskPhone(undefined)]).toEqual([undefined, undefined]);
});

test('an amount grows and shrinks by cents', () => {
  expect(type(Mask.currency, '123456')).toBe('1.234,56');
  expect(Mask.currency('1.234,5')).toBe('123,45');
});

test('the kind of a sign-in identifier', () => {
  expect(['12345678901', '12345678901234', '123456789012', 'a@b'].map(checkUserRequestType)).toEqual([1, 2, 0, 3]);
});
