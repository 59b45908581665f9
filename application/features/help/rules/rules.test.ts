import { chatOptionsFor } from './chatOptions';
import { contactsFor } from './contacts';
import { isWithinBusinessHours } from './isWithinBusinessHours';

const inUse = { isCancelled: false, isWithoutRight: false };

test.each<[answersByMessage: boolean, planType: string | undefined, changes: Partial<typeof inUse>, reasons: string]>([
  [true, 'SAUDE', {}, 'WHATSAPP_CHANNEL TEA_FIRST_CONSULT DEBIT_NEGOTIATION'],
  [true, 'ODONTO', {}, 'WHATSAPP_CHANNEL DEBIT_NEGOTIATION'],
  [true, 'SAUDE+ODONTO', { isCancelled: true }, 'DEBIT_NEGOTIATION'],
  [false, 'SAUDE', {}, 'SCHEDULE_HEALTH SCHEDULE_EXAM DEBIT_NEGOTIATION REPLACEMENT_COPY TEA_FIRST_CONSULT SAC'],
  [false, undefined, {}, 'SCHEDULE_HEALTH SCHEDULE_EXAM DEBIT_NEGOTIATION REPLACEMENT_COPY TEA_FIRST_CONSULT SAC'],
  [false, 'ODONTO', {}, 'SCHEDULE_ODONTO DEBIT_NEGOTIATION REPLACEMENT_COPY SAC_ODONTO'],
  [
    false,
    'SAUDE+ODONTO',
    {},
    'SCHEDULE_HEALTH SCHEDULE_ODONTO SCHEDULE_EXAM DEBIT_NEGOTIATION REPLACEMENT_COPY TEA_FIRST_CONSULT SAC SAC_ODONTO',
  ],
  [false, 'SAUDE', { isCancelled: true }, 'DEBIT_NEGOTIATION SAC'],
  [false, 'SAUDE+ODONTO', { isCancelled: true }, 'DEBIT_NEGOTIATION SAC SAC_ODONTO'],
  [false, 'SAUDE', { isWithoutRight: true }, 'DEBIT_NEGOTIATION REPLACEMENT_COPY SAC'],
])('reasons for a chat: by message %s, %s, %j', (answersByMessage, planType, changes, reasons) => {
  const options = chatOptionsFor({ answersByMessage, planType, ...inUse, ...changes });
  expect(options.map(({ name }) => name.replace('HELP.', '')).join(' ')).toBe(reasons);
});

test.each([
  [{}, 'CALL_CENTER BOOKING SAC OMBUDSMAN'],
  [{ isWithoutRight: true }, 'CALL_CENTER SAC OMBUDSMAN'],
  [{ isCancelled: true }, 'SAC OMBUDSMAN'],
])('contacts for %j', (changes, groups) => {
  const shown = contactsFor({ ...inUse, ...changes });
  expect(shown.map(({ title }) => title.replace('HELP.CONTACTS.', '')).join(' ')).toBe(groups);
});

test.each([
  [6, 59, false],
  [7, 0, true],
  [18, 59, true],
  [19, 0, false],
])('at %i:%i written messages are taken: %s', (hour, minute, isOpen) => {
  jest.useFakeTimers({ now: new Date(2026, 2, 1, hour, minute) });
  expect(isWithinBusinessHours()).toBe(isOpen);
  jest.useRealTimers();
});
