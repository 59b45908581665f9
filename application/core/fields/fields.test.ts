import {
  amount,
  day,
  dayAndTime,
  flag,
  integer,
  list,
  listOfEach,
  listOrNone,
  object,
  oneOf,
  optional,
  text,
  withDefault,
  word,
} from '.';

const bill = object({
  code: text,
  amount: optional(amount),
  days: optional(integer),
  isPaid: optional(flag),
  status: withDefault(text, 'Aberto'),
  kind: optional(word),
  lines: optional(list(text)),
});
const answer = object({ bills: list(bill), more: listOrNone(bill) });
const read = (body: unknown) => answer.read(body, 'answer');
const readBill = (fields: object) => read({ bills: [{ code: '1', ...fields }] }).bills[0];

test.each([
  [
    'numbers and texts take the form that the app counts on',
    { code: 12, amount: '10.5', days: '3' },
    { code: '12', amount: 10.5, days: 3 },
  ],
  [
    'what is null or of another kind stays away',
    { amount: null, days: {}, isPaid: 'Talvez', status: [], lines: 'x' },
    {},
  ],
  ['thousands and cents are told apart', { amount: 'R$ 1.234' }, { amount: 1234 }],
  ['an empty text is no amount', { amount: '', days: '' }, {}],
  [
    'blanks around it change nothing',
    { days: '3 ', isPaid: 'S ', kind: 'ODONTO  ' },
    { days: 3, isPaid: true, kind: 'ODONTO' },
  ],
  [
    'blanks alone are an empty text, others go back as they came',
    { code: '1 ', status: '\u00a0' },
    { code: '1 ', status: '' },
  ],
  ['the word "null" is nothing', { status: 'null', kind: 'NULL ' }, { status: '', kind: '' }],
])('%s', (_, fields, expected) => {
  expect(readBill(fields)).toEqual({ code: '1', status: 'Aberto', ...expected });
});

test('a moment is written day first, whatever stands behind its seconds', () => {
  const texts = ['2026-03-05T14:07:09.000-03:00', '2026-03-05', '05/03/2026  14:07 ', 'a combinar'];
  const written = ['05/03/2026 14:07:09', '05/03/2026', '05/03/2026 14:07', 'a combinar'];
  expect(texts.map((moment) => dayAndTime.read(moment, 'moment'))).toEqual(written);
});

test('yes and no are understood in each form', () => {
  const written = [true, 'S', 'SIM', 'true', 1, '1', false, 'N', 'Não', 'false', 0, '0'];
  expect(written.map((value) => flag.read(value, 'flag'))).toEqual(written.map((_, at) => at < 6));
  for (const value of [null, undefined, '', 'x', {}, ['S'], 2]) expect(() => flag.read(value, 'flag')).toThrow();
});

test('a word that is known has one form, however it is written', () => {
  const state = oneOf({ LATE: 'Vencido', DEALT: 'Em Negociação' });
  const written = ['VENCIDO', ' vencido  ', 'EM  NEGOCIACAO', 'A confirmar '];
  expect(written.map((one) => state.read(one, 'state'))).toEqual([
    'Vencido',
    'Vencido',
    'Em Negociação',
    'A confirmar',
  ]);
});

test('what stands for no day is none: nobody has left in the year 1', () => {
  const none = [
    '00/00/0000',
    '0000-00-00',
    '0001-01-01T00:00:00',
    '01/01/0001 00:00:00',
    '1900-01-01',
    '  /  /    ',
    'null',
  ];
  expect(none.flatMap((text) => [day.read(text, 'day'), dayAndTime.read(text, 'moment')])).toEqual(
    none.flatMap(() => ['', '']),
  );
  for (const text of ['1930-10-05', '1930-10-05T00:00:00Z', '05/10/1930 00:00:00', ' 05/10/1930 '])
    expect(day.read(text, 'day')).toBe('05/10/1930');
});

test('what a list repeats is there once; what shares only its code is no repetition', () => {
  const exams = listOfEach(object({ code: text, name: text }));
  const [blood, xray] = ['Hemograma', 'Raio x'].map((name) => ({ code: '1', name }));
  expect(exams.read([blood, xray, { ...blood }], 'exams')).toEqual([blood, xray]);
});

test('an unreadable item is left out; a list that cannot be read is never taken for an empty one', () => {
  expect(read({ bills: [null, 'x', {}, { code: 'a' }], more: null })).toEqual({
    bills: [{ code: 'a', status: 'Aberto' }],
    more: [],
  });
  expect(read({ bills: null }).bills).toEqual([]);
  for (const body of [
    '<html>',
    null,
    undefined,
    [],
    { detail: 'Falha' },
    { bills: {} },
    { bills: [null] },
    { bills: [], more: {} },
  ]) {
    expect(() => read(body)).toThrow(/^answer/);
  }
});
