// Whoever leaves something half-done for another area finds it again.
import type { Page } from '@playwright/test';

import { beginAuthorization, button, enterHome, expect, goTo, test } from './app';

test.use({ permissions: ['geolocation'], geolocation: { latitude: -3.7319, longitude: -38.5267 } });

const order = { name: 'pedido.png', mimeType: 'image/png', buffer: Buffer.from('iVBORw0KGgo=', 'base64') };
/** By an address from outside. */
const follow = (page: Page, path: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);

async function beginWithFile(page: Page) {
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await button(page, /^Adicionar anexo/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Enviar foto').click();
  await (await chooser).setFiles(order);
  await page.getByRole('textbox').filter({ visible: true }).fill('Dor no joelho');
}

const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

test('an authorization outlives a booking begun from the guide', async ({ page, sandbox }) => {
  await enterHome(page);
  await beginWithFile(page);

  await page.getByText('Ver rede de atendimento').click();
  await button(page, 'Próximo a mim').click();
  await page.getByRole('radio', { name: 'Exames, procedimentos e terapias' }).click();
  await button(page, 'Buscar').click();
  await button(page, /^Agendar/).click();
  await button(page, 'Confirmar e continuar').click();
  await expect(button(page, 'Escolher local')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(seen(page, 'Resultados da busca')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, 'Buscar')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, 'Próximo a mim')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(seen(page, order.name)).toBeVisible();
  await page.getByText('Ver rede de atendimento').click();
  await button(page, 'Próximo a mim').click();
  await button(page, 'Fechar').click();
  await button(page, 'Confirmar').click();
  await expect(seen(page, order.name)).toBeVisible();

  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Solicitação enviada com sucesso')).toBeVisible();
  const sent = (await sandbox.requests()).filter(({ method, path }) => method !== 'GET' && /request\/\d+/.test(path));
  const [number] = /\d+/.exec(sent[0]?.path.split('/request/')[1] ?? '') ?? [];
  expect(sent.map(({ path }) => path.split('/request/')[1])).toEqual([`${number}/file`, number, `${number}/register`]);
  expect(sent[1]?.body).toEqual({ observacoes: 'Dor no joelho' });
});

test('a request for an authorization takes nothing over from one that was left half-way', async ({ page }) => {
  test.slow(); // two requests
  await enterHome(page);
  await beginWithFile(page);
  await goTo(page, 'MyReferralsNavigator');
  await page.getByRole('searchbox').filter({ visible: true }).fill('zzz');
  await button(page, 'Solicitar autorização').click();
  await button(page, 'Confirmar e continuar').click();
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await expect(seen(page, 'Detalhes da solicitação')).toBeVisible();
  await expect(seen(page, order.name)).toHaveCount(0);
  await expect(page.getByRole('textbox').filter({ visible: true })).toHaveValue('');
});

test('a booking begun above the authorizations is still there after a look at them', async ({ page }) => {
  await enterHome(page);
  await goTo(page, 'SolicitationAuthorizationNavigator');
  await expect(button(page, 'Nova solicitação')).toBeVisible();
  await follow(page, '/schedule/EXAM');
  await button(page, 'Selecionar local').click();
  await button(page, 'Ceará').click();
  await button(page, /^Fortaleza$/).click();
  await button(page, 'Confirmar seleção').click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, /^Ressonancia/).click();
  await page.getByText('Li as orientações e quero agendar').click();
  await button(page, 'Continuar').click();
  await button(page, 'Solicitar autorização').click();
  await expect(button(page, 'Nova solicitação')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(seen(page, 'Selecionar exame')).toBeVisible();
});
