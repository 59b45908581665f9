// The member opens the details of one record while the answer about another one is still on its way. Each shows its
// own.
import type { Page } from '@playwright/test';

import { button, enterHome, expect, goTo, test } from './app';

/** Until the back end says that protocols have a trail, their cards open in place. */
const trailCard = (page: Page, protocol: string) =>
  page.locator('[role="button"]:not([aria-expanded])', { hasText: protocol });

const lists = [
  {
    name: 'protocols',
    open: async (page: Page) => {
      await goTo(page, 'ConsultingProtocolsNavigator');
      // what is new on this screen
      await button(page, 'Entendi').click();
    },
    path: '/v1/protocols-flow/consult-protocols/track',
    first: { opener: (page: Page) => trailCard(page, '900101'), own: 'Em análise pela equipe' },
    second: { opener: (page: Page) => trailCard(page, '900104'), own: 'Buscando prestador na sua região' },
  },
  {
    name: 'exam results',
    open: (page: Page) => goTo(page, 'ExamResults'),
    path: '/v1/booked-flow/exams/requests/*',
    first: {
      opener: (page: Page) => page.getByRole('button', { name: 'Ver detalhes' }).nth(0),
      own: 'Hemograma completo',
    },
    second: { opener: (page: Page) => page.getByRole('button', { name: 'Ver detalhes' }).nth(1), own: 'Rx de torax' },
  },
];

for (const { name, open, path, first, second } of lists) {
  test(`${name}: each shows its own details, however late the answer about another comes`, async ({
    page,
    sandbox,
  }) => {
    await enterHome(page);
    await open(page);
    const shown = (words: string) => page.getByText(words).filter({ visible: true });
    await sandbox.set({ answers: [{ path, delay: 2500, times: 1 }] });
    const late = page.waitForResponse((response) => response.url().includes(path.replace('*', '')));
    await first.opener(page).click();
    await button(page, 'Fechar').click();
    await second.opener(page).click();
    await expect(shown(second.own)).toBeVisible();
    await late;
    await page.waitForTimeout(300);
    await expect(shown(second.own)).toBeVisible();
    await expect(shown(first.own)).toHaveCount(0);

    await button(page, 'Fechar').click();
    await first.opener(page).click();
    await expect(shown(first.own)).toBeVisible();
    await expect(shown(second.own)).toHaveCount(0);
  });
}
