import { wordsIn } from './refusalIn';

const inside = (reason?: string) => JSON.stringify({ error: { invalidParams: { reason } } });

test.each([
  ['Confira a senha com o RH.', 'Confira a senha com o RH.'],
  [inside(' Confira a senha com o RH. '), 'Confira a senha com o RH.'],
  [inside(), undefined],
  ['{"status":500', undefined],
  [inside('Ligue para <b>0800</b><br/>'), undefined],
  ['Internal Server Error', undefined],
  ['ORA-20001: usuario nao encontrado', undefined],
  [' ', undefined],
  [undefined, undefined],
])('%s tells the member: %s', (detail, words) => {
  expect(wordsIn({ detail })).toBe(words);
});
