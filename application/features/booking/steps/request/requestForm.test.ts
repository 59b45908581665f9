import { AvailabilityEnum, emptyRequest, faultsOf, wishOf, type RequestScheduleFormValues } from './requestForm';

const days = { checked: true, weekDays: ['QUARTA', 'SEGUNDA'] } as const;
const restricted = { text: '', value: AvailabilityEnum.HAVE_RESTRICTIONS };
const request = (values: object = {}) => ({ ...emptyRequest(), ...values }) as RequestScheduleFormValues;

test.each([
  ['as it stands at first', {}, []],
  ['any time, with a period that nobody sees', { morning: { checked: true, weekDays: [] } }, []],
  ['restrictions without a period', { availability: restricted }, ['availability']],
  [
    'a period without a day',
    { availability: restricted, morning: days, night: { checked: true, weekDays: [] } },
    ['night'],
  ],
  ['a period with days', { availability: restricted, morning: days }, []],
])('%s', (_, values, faults) => {
  expect(Object.keys(faultsOf(request(values)))).toEqual(faults);
});

test('days are sent in the order of the week, also those of a period that is not ticked any more', () => {
  const afternoon = { checked: false, weekDays: ['SEXTA'] };
  expect(wishOf(request({ availability: restricted, morning: days, afternoon }), true)).toEqual({
    acceptsTele: true,
    anyDayTime: false,
    shiftException: { morning: ['SEGUNDA', 'QUARTA'], afternoon: ['SEXTA'], night: [] },
    acceptsWhatsappContact: true,
  });
});
