import type { UserCard } from '@/core/database';

import { areCardsCurrent, fetchCards } from './offlineCards';

test("each person's cards are fetched with that person's token; who fails is left out", async () => {
  const people = ['Ana', 'Bia', 'Caio', 'Davi'].map((nmUsuarioC) => ({ nmUsuarioC }));
  const getUserCard = jest.fn(async (answer?: { access_token?: string }) => {
    if (answer?.access_token === 'Caio') throw new Error('lost');
    return answer?.access_token === 'Davi' ? [] : [{ nmUsuarioC: answer?.access_token } as UserCard];
  });
  const list = await fetchCards(people, {
    getAccessToken: async ({ nmUsuarioC }) => (nmUsuarioC === 'Bia' ? undefined : { access_token: nmUsuarioC }),
    getUserCard,
    saveCards: async () => undefined,
  });
  expect(list).toEqual([{ nmUsuarioC: 'Ana', cards: [{ nmUsuarioC: 'Ana' }] }]);
  expect(getUserCard).toHaveBeenCalledTimes(3);
});

test.each([
  ['they fit', {}, 0, true],
  ['a day has passed', {}, 25, false],
  ["the phone's clock was put back by days", {}, -50, false],
  ['somebody has a new card', { cdUsuarioC: '11' }, 0, false],
  ["somebody's contract has ended", { dtCancelamentoC: '01/02/2024' }, 0, false],
  ['somebody never had a card', { cdUsuarioC: '12', nmUsuarioC: 'Bia' }, 0, true],
])('the cards on the phone when %s', (_, news, hours, isCurrent) => {
  const ana = { cdUsuarioC: '10', nmUsuarioC: 'Ana' };
  const kept = { id: 1, beneficiaries: [{ nmUsuarioC: 'Ana', cards: [{ ...ana, statusBeneficiario: 'ATIVO' }] }] };
  expect(areCardsCurrent(kept, [{ ...ana, ...news }], 1 + hours * 3_600_000)).toBe(isCurrent);
});
