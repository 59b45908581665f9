import type { UserCard } from '@/core/database';

import { fetchCards } from './offlineCards';

test("each person's cards are fetched with that person's token; who fails is left out", async () => {
  const people = ['Ana', 'Bia', 'Caio', 'Davi'].map((nmUsuarioC) => ({ nmUsuarioC }));
  const getUserCard = jest.fn(async (answer?: { access_token?: string }) => {
    if (answer?.access_token === 'Caio') throw new Error('lost');
    return answer?.access_token === 'Davi' ? [] : [{ nmUsuarioC: answer?.access_token } as UserCard];
  });
  const list = await fetchCards(people, {
    getAccessToken: async ({ nmUsuarioC }) => (nmUsuarioC === 'Bia' ? undefined : { access_token: nmUsuarioC }),
    getUserCard,
  });
  expect(list).toEqual([{ nmUsuarioC: 'Ana', cards: [{ nmUsuarioC: 'Ana' }] }]);
  expect(getUserCard).toHaveBeenCalledTimes(3);
});
