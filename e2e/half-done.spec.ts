// Whoever leaves something half-done for another area finds it again, or is asked first.
import type { Page } from '@playwright/test';

import { button, enterHome, expect, test } from './app';

const order = { name: 'pedido.png', mimeType: 'image/png', buffer: Buffer.from('iVBORw0KGgo=', 'base64') };
const open = (page: Page, route: string) => page.evaluate((to) => globalThis.app.goTo(to), route);
/** By an address from outside. */
const follow = (page: Page, path: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
const question = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Sair sem terminar?' });

async function beginAuthorization(page: Page) {
  await open(page, 'SolicitationAuthorizationNavigator');
  await button(page, 'Nova solicitação').click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, 'Escolher local').click();
  await button(page, /^Ceará/).click();
  await button(page, /^Fortaleza/).click();
  await button(page, 'Entendi').click();
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await button(page, /^Adicionar anexo/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Enviar foto').click();
  await (await chooser).setFiles(order);
}

const seen = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

/** What is half-done, and by what it is known. */
const halfDone: Record<string, [begin: (page: Page) => Promise<void>, isThere: (page: Page) => Promise<void>]> = {
  'an authorization with a file': [beginAuthorization, (page) => expect(seen(page, order.name)).toBeVisible()],
  'a message': [
    async (page) => {
      await open(page, 'ContactUs');
      await page.getByRole('textbox').filter({ visible: true }).last().fill('Minha dúvida');
    },
    (page) => expect(page.getByRole('textbox').filter({ visible: true }).last()).toHaveValue('Minha dúvida'),
  ],
};

const ways: Record<string, (page: Page) => Promise<void>> = {
  'the guide': async (page) => {
    await open(page, 'MedicalGuideNavigator');
    await expect(button(page, 'Próximo a mim')).toBeVisible();
    await button(page, 'Voltar').click();
  },
  'a link to the profile, whose way home asks': async (page) => {
    await follow(page, '/my-profile');
    await expect(seen(page, 'Meu perfil')).toBeVisible();
    await button(page, 'Fechar').click();
    await question(page).getByRole('button', { name: 'Cancelar' }).click();
    await button(page, 'Voltar').click();
  },
  'a booking by a link': async (page) => {
    await follow(page, '/schedule/HEALTH');
    await expect(seen(page, 'Consulta sem sair de casa')).toBeVisible();
    await button(page, 'Voltar').click();
  },
  'the home, by its name': async (page) => {
    await open(page, 'StartNavigator');
    await question(page).getByRole('button', { name: 'Cancelar' }).click();
  },
};

for (const [what, [begin, isThere]] of Object.entries(halfDone)) {
  test(`${what} outlives a look elsewhere`, async ({ page }) => {
    await enterHome(page);
    await begin(page);
    await isThere(page);
    for (const [way, take] of Object.entries(ways)) {
      await test.step(way, async () => {
        await take(page);
        await isThere(page);
      });
    }
    await open(page, 'StartNavigator');
    await question(page).getByRole('button', { name: 'Confirmar' }).click();
    await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
  });
}
