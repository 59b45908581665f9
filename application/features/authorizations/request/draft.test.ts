import { transport } from '@/core/http';

import { createDraft } from './draft';
import { noPreference } from './preference';

test('a request goes out with the confirmed contacts, the phone in digits', async () => {
  const send = jest.spyOn(transport, 'request').mockResolvedValue({ status: 200, data: { nuControle: 7 } });
  const contacts = { phone: '(85) 98123-0037', email: 'ana@example.com' };
  const request = { start: 1, contacts, preference: noPreference, isDescribed: false, files: [] };
  expect(await createDraft(request)).toBe(7);
  expect(send.mock.lastCall?.[0]).toMatchObject({ data: { nuFone: '85981230037', dsEmail: 'ana@example.com' } });
});
