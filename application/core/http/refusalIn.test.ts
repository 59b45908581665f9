import { wordsIn } from './refusalIn';

const inside = (reason?: string) => JSON.stringify({ error: { invalidParams: { reason } } });

test.each([
  ['Confira a senha com o RH.', 'Confira a senha com o RH.'],
  [inside(' Confira a senha com o RH. '), 'Confira a senha com o RH.'],
  [inside(), undefined],
  ['{"status":500', undefined],
  [inside('Horário ocupado.<br/>Ligue para <b>0800</b><br>'), 'Horário ocupado.\nLigue para 0800'],
  ['<html><body><p>Bad Gateway</p></body></html>', undefined],
  ['Internal Server Error', undefined],
  ['ORA-20001: usuario nao encontrado', undefined],
  [' ', undefined],
  [undefined, undefined],
])('%s tells the member: %s', (detail, words) => {
  expect(wordsIn({ detail })).toBe(words);
});
