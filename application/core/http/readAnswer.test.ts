import { list, listOrNone, object, text } from '@/core/fields';

import { FailedAnswer, readAnswer } from './readAnswer';

const bills = object({ bills: list(text) });

test('only a whole 200 is an answer; one without a body says that there is none, and so do the statuses for it', () => {
  expect(readAnswer({ statusCode: 200, body: { bills: ['a'] } }, bills, 'bills')).toEqual({ bills: ['a'] });
  for (const statusCode of [200, 204]) expect(readAnswer({ statusCode }, bills, 'bills')).toBeUndefined();
  expect(readAnswer({ statusCode: 422 }, bills, 'bills', [204, 422])).toBeUndefined();
  for (const statusCode of [200, 204]) expect(() => readAnswer({ statusCode }, bills, 'bills', [])).toThrow();
  for (const statusCode of [0, 201, 401, 422, 500]) {
    expect(() => readAnswer({ statusCode }, bills, 'bills')).toThrow(new FailedAnswer('bills', statusCode));
  }
});

test('a sentence beside data changes nothing; one in their place is no empty list', () => {
  const perhaps = object({ bills: listOrNone(text) });
  const read = (body: object) => readAnswer({ statusCode: 200, body }, perhaps, 'bills');
  expect(read({ detail: 'Consulta realizada com sucesso.', bills: ['a'] })).toEqual({ bills: ['a'] });
  expect(() => read({ detail: 'Falha interna' })).toThrow();
});
