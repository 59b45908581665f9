import { readAmount, writeAmount } from './amounts';

test.each([
  [1512.4, 151240, 'R$ 1.512,40'],
  ['1234,5', 123450, 'R$ 1.234,50'],
  ['R$ 1.234.567,89', 123456789, 'R$ 1.234.567,89'],
  ['1.234', 123400, 'R$ 1.234,00'],
  ['1234.50', 123450, 'R$ 1.234,50'],
  ['-0,07', -7, '-R$ 0,07'],
  [0, 0, 'R$ 0,00'],
])('%s are %s cents, written %s', (value, cents, text) => {
  expect(readAmount(value)).toBe(cents);
  expect(writeAmount(cents)).toBe(text.replace(' ', '\u00a0'));
});

test.each([undefined, null, '', '-', 'a combinar', '1,2,3', NaN])('%s is no amount', (value) => {
  expect(readAmount(value)).toBeUndefined();
});
