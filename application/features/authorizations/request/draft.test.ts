import { transport } from '@/core/http';
import { queryClient } from '@/core/query';
import { contactsQuery } from '@/core/services';

import { createDraft } from './draft';
import { noPreference } from './preference';

const request = { start: 1, preference: noPreference, isDescribed: false, files: [] };

test.each([
  [
    { phone: '(85) 98123-0037', email: 'ana@example.com' },
    { nuFone: '85981230037', dsEmail: 'ana@example.com' },
  ],
  // The member went on before they were there.
  [
    { phone: '', email: '' },
    { nuFone: '85977770000', dsEmail: 'bia@example.com' },
  ],
])('a request for %j goes out with %j', async (contacts, sent) => {
  const contato = { telefone: '85977770000', email: 'bia@example.com' };
  queryClient.setQueryData(contactsQuery().queryKey, { statusCode: 200, body: { contato } });
  const send = jest.spyOn(transport, 'request').mockResolvedValue({ status: 200, data: { nuControle: 7 } });
  expect(await createDraft({ ...request, contacts })).toBe(7);
  expect(send.mock.lastCall?.[0]).toMatchObject({ data: sent });
});
