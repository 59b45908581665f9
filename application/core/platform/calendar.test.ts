import { getCalendars } from 'expo-calendar';

import { saveInCalendar } from './calendar';
import { askPermission } from './permissions';

jest.mock('expo-calendar', () => ({ EntityTypes: {}, getCalendars: jest.fn() }));
jest.mock('./permissions', () => ({ readPermission: async () => 'denied', askPermission: jest.fn() }));
jest.mock('react-native/Libraries/Utilities/Platform', () => ({ default: { OS: 'android', select: () => undefined } }));

const calendar = (name: string, facts: object) => ({
  name,
  allowsModifications: true,
  createEvent: jest.fn(),
  ...facts,
});

test('an entry goes into the first main calendar that can be written to, once the member agrees', async () => {
  const holidays = calendar('holidays', { isPrimary: true, allowsModifications: false });
  const own = calendar('phone', {});
  const account = calendar('account', { isPrimary: true });
  jest.mocked(getCalendars).mockResolvedValue([holidays, own, account] as never);
  const entry = { title: 'Consulta', date: new Date(0) };

  jest.mocked(askPermission).mockResolvedValueOnce('blocked').mockResolvedValue('granted');
  expect(await saveInCalendar(entry)).toBe(false);
  expect(account.createEvent).not.toHaveBeenCalled();

  expect(await saveInCalendar(entry)).toBe(true);
  expect(account.createEvent).toHaveBeenCalledWith({ title: 'Consulta', startDate: entry.date, endDate: entry.date });

  jest.mocked(getCalendars).mockResolvedValue([holidays] as never);
  await expect(saveInCalendar(entry)).rejects.toThrow();
});
