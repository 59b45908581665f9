import { fireEvent, render, screen } from '@testing-library/react-native';

import { writeDate } from '@/core/utils';
import { goTo } from '@/navigation/moves';

import { RemindersCarouselV2 } from './components/RemindersCarouselV2';
import { readReminderDate } from './rules/readReminderDate';
import { listReminders, type ReminderState } from './rules/listReminders';
import type { Reminder } from './vocabulary';

jest.mock('@/navigation/moves', () => ({ goTo: jest.fn() }));

const inDays = (days: number) => writeDate(new Date(Date.now() + days * 86_400_000));
const openInvoiceOffer = jest.fn();
const nothing: ReminderState = {
  planType: 'SAUDE+ODONTO',
  hasReferrals: false,
  isSuspended: false,
  cancellationDate: '',
  isWithoutRight: false,
  hasInvoiceOffer: false,
  openInvoiceOffer,
  hasBell: false,
};
const everything = {
  hasReferrals: true,
  isSuspended: true,
  dtCarenciaC: inDays(2),
  isWithoutRight: true,
  hasInvoiceOffer: true,
};
const types = (state: Partial<ReminderState>) => listReminders({ ...nothing, ...state }).map(({ type }) => type);

test.each<[string, Partial<ReminderState>, string[]]>([
  ['nothing to say', {}, []],
  [
    'everything at once',
    everything,
    ['my-referrals', 'suspended-contract', 'await-period', 'without-right', 'digital-boleto-subscription'],
  ],
  ['the bell tells the rest', { ...everything, hasBell: true }, ['await-period', 'without-right']],
  [
    'a cancelled contract, whose holder has no rights',
    { ...everything, cancellationDate: '01/02/2026' },
    ['my-referrals', 'suspended-contract', 'await-period', 'without-right-and-cancelled'],
  ],
  ['a cancelled contract', { cancellationDate: '01/02/2026' }, ['with-right-and-cancelled']],
  ['a dental waiting time on a health plan', { planType: 'SAUDE', dtCarenciaOdontoC: inDays(2) }, []],
  ['a dental waiting time on a plan with both', { dtCarenciaOdontoC: inDays(2) }, ['await-period']],
  ['a waiting time that ends today', { dtCarenciaC: inDays(0) }, []],
  ['a waiting time that ends tomorrow', { dtCarenciaC: inDays(1) }, ['await-period']],
  ['a waiting time that nobody can read', { dtCarenciaC: '-' }, []],
])('reminders: %s', (_, state, expected) => {
  expect(types(state)).toEqual(expected);
});

test('grace dates are read on the phone’s clock', () => {
  expect(readReminderDate('05/01/2027')).toEqual(new Date(2027, 0, 5));
  expect(readReminderDate('05/01/2027 14:30:20')).toEqual(new Date(2027, 0, 5, 14, 30));
  expect(readReminderDate('31/02/2026')).toEqual(new Date(2026, 2, 3));
  expect(readReminderDate('')?.getTime()).toBeNaN();
});

test.each<[Reminder, string]>([
  [{ type: 'health', days: 1, code: 7 }, ', falta 1 dia para sua próxima consulta.'],
  [{ type: 'remote', days: 3, code: 7 }, ', faltam 3 dias para sua próxima teleconsulta.'],
  [{ type: 'exam', days: 0, hour: '14:30', code: 7 }, ', seu próximo exame é hoje às 14:30.'],
  [{ type: 'exam', noShow: true, code: 7 }, 'Sentimos sua falta no último exame. Toque para ver os detalhes.'],
])('an appointment reminder opens its appointment: %j', (reminder, text) => {
  const open = jest.fn();
  render(<RemindersCarouselV2 data={[reminder]} onGoToScheduleDetail={open} />);
  fireEvent.press(screen.getByRole('button', { name: text }));
  expect(open).toHaveBeenCalledWith({ scheduleCode: 7, type: reminder.type });
});

test('several reminders stand side by side, each with its own button', () => {
  render(
    <RemindersCarouselV2
      data={listReminders({ ...nothing, hasInvoiceOffer: true, dtCarenciaC: inDays(2) })}
      contractCancelledDate="01/02/2026"
    />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Ativar boleto digital' }));
  expect(openInvoiceOffer).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Saber mais' }));
  expect(goTo).toHaveBeenLastCalledWith('StartNavigator', 'AwaitPeriod', expect.anything());

  screen.rerender(
    <RemindersCarouselV2 data={[{ type: 'with-right-and-cancelled' }]} contractCancelledDate="01/02/2026" />,
  );
  expect(screen.getByText(/cancelado em 01\/02\/2026/)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Saber mais' }));
  expect(goTo).toHaveBeenLastCalledWith('AvailableFeatures');
});
