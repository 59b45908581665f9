import type { Page } from '@playwright/test';

import { enterHome, expect, signIn, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const drawer = (page: Page) => page.getByRole('dialog', { name: 'Meu perfil' });

async function signOut(page: Page, profile = /^Meu perfil/) {
  await button(page, profile).click();
  await button(page, 'Sair da conta').click();
  await button(page, 'Confirmar').click();
  await expect(button(page, 'Acessar conta')).toBeVisible();
}

test('a member works for somebody else, signs out, and leaves nothing to the next', async ({ page }) => {
  await signIn(page, 'm2');
  await button(page, 'Pular').click();
  await button(page, /Renata/).click();
  await button(page, 'Confirmar').click();

  await button(page, /^Meu perfil, Renata/).click();
  await expect(drawer(page).getByText('Renata Félix Barroso')).toBeVisible();
  await button(page, 'Alterar beneficiário').click();
  await button(page, /Carla/).click();
  await button(page, /^Meu perfil, Carla/).click();
  await expect(drawer(page).getByText('Carla Félix Barroso')).toBeVisible();
  await expect(drawer(page).getByText('Dependente')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(drawer(page)).toBeHidden();

  await signOut(page);
  await signIn(page, 'm4');
  await button(page, /^Meu perfil, Sônia/).click();
  await expect(drawer(page).getByText(/Contrato cancelado em/)).toBeVisible();
  await expect(page.getByText(/Félix Barroso/)).toHaveCount(0);
});

test('a back end without toggles and answers about the profile still lets the member out', async ({
  page,
  sandbox,
}) => {
  await sandbox.set({
    answers: [
      { path: '/v2/feature-flag/togglz', status: 500 },
      { path: '/v1/my-profile/progress', status: 500 },
    ],
  });
  await enterHome(page);
  // The header of the older profile names the member.
  await signOut(page, /^Marina/);
});

test('drawers above all screens make way for what a link or a notification opens', async ({ page }) => {
  await enterHome(page, 'a1');
  for (const [tab, opener] of [
    ['Início', /^Meu perfil/],
    ['Serviços', /Concierge/],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    await button(page, opener).click();
    await expect(page.getByRole('dialog')).toBeVisible();
    await page.evaluate(() => globalThis.app.goTo('ContactUs'));
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText('Envie uma mensagem')).toBeVisible();
    await button(page, 'Voltar').click();
  }
});
