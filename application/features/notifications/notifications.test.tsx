/*
 * Checks the notifications from the rules up to the push service: which entries a state yields,
 * how a card reacts to presses, how read ids are stored and when a phone is registered. Navigation
 * is replaced by a mock and the push module by its web variant, while HTTP requests are
 * intercepted only in the last test. That test builds on its own earlier steps, so their order
 * matters.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { transport } from '@/core/http';
import { keyValue } from '@/core/platform/keyValue';
import * as push from '@/core/platform/push';
import { queryClient } from '@/core/query';
import { settings } from '@/core/settings';
import { goTo } from '@/navigation/moves';

import { NotificationCard } from './components/NotificationCard';
import { useMarketingCloud } from './marketingCloud';
import { markAsRead } from './readNotifications';
import { listNotifications, type NotificationsState } from './rules/listNotifications';

// Jest lifts these mocks above the imports, so the card already receives the fake `goTo`.
jest.mock('@/navigation/moves', () => ({ goTo: jest.fn() }));
jest.mock('@/core/platform/push', () => jest.requireActual('@/core/platform/push.web'));

/**
 * Yields no entries even though the invoice offer is open, because that offer appears only beside
 * an overdue bill.
 */
const nothing: NotificationsState = {
  nuContrato: '70',
  isSuspended: false,
  hasReferrals: false,
  hasInvoiceOffer: true,
  readIds: [],
};
/**
 * Follows the clock, as the rule does, so the cases hold in any year.
 */
const lastYear = new Date().getFullYear() - 1;

// Four and five days sit on either side of the overdue limit. In the full case the bill is nine
// days late, yet the digital invoice is missing because the offer is off.
test.each<[string, Partial<NotificationsState>, string[]]>([
  ['nothing', {}, []],
  ['a bill four days late', { bill: { qtDiasAtraso: 4, cdBarra: '9' } }, []],
  ['a bill five days late', { bill: { qtDiasAtraso: 5, cdBarra: '9' } }, ['!has-charge-70-9', 'digital-invoice-70']],
  [
    'everything, the warnings first',
    {
      bill: { qtDiasAtraso: 9, cdBarra: '9' },
      hasInvoiceOffer: false,
      isSuspended: true,
      hasReferrals: true,
      lastStatementYear: lastYear,
    },
    ['!suspended-contract-70', '!has-charge-70-9', 'my-referrals-70', 'ir-available-70'],
  ],
  ['an old statement', { lastStatementYear: lastYear - 1 }, []],
])('notifications: %s', (_, state, expected) => {
  // An exclamation mark stands for an unreadable entry, so one list of strings checks order, ids
  // and kind.
  const list = listNotifications({ ...nothing, ...state });
  expect(list.map(({ id, unreadable }) => (unreadable ? `!${id}` : id))).toEqual(expected);
});

// The stored ids include the warning's own, which must still come out unread. For contract 71 the
// news gets the id `my-referrals-71`, which is not among the stored ones.
test('read is read for one contract alone, warnings never', () => {
  const state = {
    ...nothing,
    hasReferrals: true,
    isSuspended: true,
    readIds: ['my-referrals-70', 'suspended-contract-70'],
  };
  const read = (nuContrato: string) => listNotifications({ ...state, nuContrato }).map(({ isRead }) => isRead);
  expect(read('70')).toEqual([false, true]);
  expect(read('71')).toEqual([false, false]);
});

// The card's props stay the same between the presses, so both buttons report the same id. Pressing
// the warning's button afterwards must leave the count at two.
test('news are read by a press on either button; a warning stays until its reason is gone', () => {
  const read = jest.fn();
  const [warning, news] = listNotifications({ ...nothing, isSuspended: true, hasReferrals: true });
  render(<NotificationCard notification={news!} readNotification={read} />);
  fireEvent.press(screen.getByRole('button', { name: 'Marcar como lida' }));
  fireEvent.press(screen.getByRole('button', { name: 'Ver encaminhamentos' }));
  expect(read.mock.calls).toEqual([['my-referrals-70'], ['my-referrals-70']]);
  expect(goTo).toHaveBeenLastCalledWith('MyReferralsNavigator', 'HOME');

  screen.rerender(<NotificationCard notification={warning!} readNotification={read} />);
  expect(screen.queryByRole('button', { name: 'Marcar como lida' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Falar com atendimento online' }));
  expect(read).toHaveBeenCalledTimes(2);
});

test('what was read stays read, however quickly more follows', async () => {
  // One id is on the phone from the start, so the test also shows that new marks are added to old
  // ones.
  await keyValue.setItem('storeNotifications', '["a"]');
  // Without this, ids cached earlier could be used instead of the stored ones.
  queryClient.clear();
  // All four wait for the same first reading. Then `b` and `c` are added, while `a` and the second
  // `b` are found already present and change nothing.
  await Promise.all(['b', 'c', 'a', 'b'].map(markAsRead));
  expect(JSON.parse((await keyValue.getItem('storeNotifications')) ?? '')).toEqual(['a', 'b', 'c']);
});

test('the push service learns whose phone it is, if there is such a service', async () => {
  const request = jest.spyOn(transport, 'request');
  const { setPushData } = useMarketingCloud();
  const contact = { cdPessoa: 31 as never, cdUsuario: '77', email: 'ana@example.com', telefone: '' };
  // With no event definition key set, the function returns before it sets a contact key or sends
  // anything.
  await setPushData(contact);
  expect(request).not.toHaveBeenCalled();
  expect(await push.getContactKey()).toBe('');

  // Changes the shared settings object in place, so the values last for the remaining steps.
  Object.assign(settings, {
    mc_EVENT_DEFINITION_KEY: 'key',
    mc_auth_server_url: 'https://auth.example',
    mc_app_base_url: 'https://push.example',
    mc_push_url: '/devices',
  });
  // The answers are used in order: first the token, then the registration of the device.
  request.mockResolvedValueOnce({ data: { access_token: 'token' } }).mockResolvedValueOnce({});
  await setPushData(contact);
  expect(request.mock.calls[0]?.[0]).toMatchObject({ url: 'https://auth.example//v2/token' });
  expect(request.mock.calls[1]?.[0]).toMatchObject({
    url: 'https://push.example/devices',
    headers: { Authorization: 'Bearer token' },
    data: { items: [{ cdpessoa: '31', cdusuario: '77', telefone: '', deviceid: 'browser', email: 'ana@example.com' }] },
  });

  // Mimics a transport error that carries the request's data along.
  request.mockRejectedValueOnce(Object.assign(new Error('401'), { config: { data: 'the secret' } }));
  const failure = await setPushData(contact).catch((error: unknown) => error);
  // Whoever reports it must not hand the secret on.
  expect(failure).toEqual(new Error('The registration for push messages failed.'));
  // The comparison above does not look at extra properties such as `config`, so their absence is
  // checked separately.
  expect(Object.keys(failure as Error)).toEqual([]);

  // The answer for the member before comes when the phone is somebody else's already.
  let answerLate = (_: object) => {};
  // Clears the earlier calls and holds back the next token until `answerLate` is called.
  request.mockReset().mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  // Not awaited: the call runs up to its token request before returning, so it takes the held
  // answer and leaves contact key 77 behind.
  const late = setPushData(contact);
  request.mockResolvedValue({ data: { access_token: 'token' } });
  // Finishes completely and sets the contact key to 78. When the held token arrives, the first
  // call finds that 77 no longer matches and stops before sending the device.
  await setPushData({ ...contact, cdUsuario: '78' });
  answerLate({ data: { access_token: 'token' } });
  await late;
  // Token requests are left out, so exactly one registration must remain, the one for 78.
  const told = request.mock.calls.filter(([{ url }]) => url === 'https://push.example/devices');
  expect(told.map(([{ data }]) => data)).toEqual([{ items: [expect.objectContaining({ cdusuario: '78' })] }]);
});
