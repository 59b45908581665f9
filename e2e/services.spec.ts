import type { Page } from '@playwright/test';

import { button, enter, enterHome, expect, holdAnswers, test } from './app';

const search = (page: Page) => page.getByRole('searchbox', { name: 'Buscar serviço' });

async function openServices(page: Page, member: string) {
  await enter(page, member);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await expect(page.getByText('Demais serviços')).toBeVisible();
}

test('the search finds services as people type', async ({ page }) => {
  await enter(page);
  await button(page, 'Buscar serviço').click();
  await expect(search(page)).toBeFocused();
  await expect(button(page, 'Token')).toBeVisible();

  await button(page, 'Gestão de plano').click();
  await expect(button(page, 'Mudança de plano')).toBeHidden();
  // a section's name finds all that it holds, and opens it
  await search(page).pressSequentially(' GESTAO ');
  await expect(button(page, 'Mudança de plano')).toBeVisible();
  await expect(button(page, 'Inclusão de dependentes')).toBeVisible();
  await expect(page.getByText('Principais serviços')).toBeHidden();

  await search(page).fill('pronto');
  await expect(button(page, 'Pronto atendimento digital')).toBeVisible();
  await expect(page.getByText('Demais serviços')).toBeHidden();

  // whoever empties it types on
  await button(page, 'Limpar').click();
  await page.keyboard.type('helicóptero');
  await button(page, 'Limpar filtro').click();
  await expect(search(page)).toHaveValue('');
  await expect(button(page, 'Token')).toBeVisible();
});

test('services outside the app open their page; a failure is told, and the press can be repeated', async ({
  page,
  sandbox,
}) => {
  await sandbox.set({ answers: [{ path: '/v1/links-flow/vad-ov', status: 500, times: 1 }] });
  await openServices(page, 'm1');
  await button(page, 'VAD-OV').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();

  for (const [name, address] of [
    ['VAD-OV', /vad-ov/],
    ['Rede própria de atendimento', /rede-propria/],
    ['Reembolso odonto', /reembolso-odonto/],
    ['Clube de vantagens', /clube-de-vantagens/],
    ['Trevanse', /indique-e-ganhe/],
    ['Ouvidoria', /ouvidoria/],
    ['Documentos e formulários', /documentos/],
    ['Demonstrativo de quitação de débitos', /quitacao-de-debitos/],
    ['Carta portabilidade', /carta-de-portabilidade/],
    ['Mudança de plano', /central-de-servicos/],
  ] as const) {
    const popup = page.waitForEvent('popup');
    await button(page, name).click();
    await expect(await popup).toHaveURL(address);
    await (await popup).close();
  }

  await button(page, 'Coberturas adicionais').click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, 'Coberturas adicionais')).toBeVisible();
});

test('whoever has a teleconsultation today is reminded of it before the urgent care', async ({ page }) => {
  await openServices(page, 'm1');
  await button(page, 'Pronto atendimento digital').click();
  await expect(page.getByText('Há uma teleconsulta hoje')).toBeVisible();
});

test('a company that closes its plan to the app closes the urgent care too', async ({ page }) => {
  await openServices(page, 'm16');
  await button(page, 'Pronto atendimento digital').click();
  await expect(page.getByRole('heading', { name: 'Autorização necessária' })).toBeVisible();
  const popup = page.waitForEvent('popup');
  await button(page, 'Falar com atendimento online').click();
  await expect(await popup).toHaveURL(/C_DODIROV_APP_CONSULTAS/);
  await button(page, 'Fechar').click();
  await expect(button(page, 'Pronto atendimento digital')).toBeVisible();
});

test('the concierge answers from the home and from the services', async ({ page }) => {
  await enter(page, 'a1');
  const hours = page.getByText('Segunda a sexta-feira (exceto feriados), das 8h às 18h');
  await button(page, 'Concierge').click();
  await expect(hours).toBeVisible();
  await button(page, 'Fechar').click();
  await expect(hours).toBeHidden();

  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Concierge').click();
  await expect(hours).toBeVisible();
});

test('a holder without rights keeps the management of the plan', async ({ page }) => {
  await enter(page, 'm7');
  await button(page, 'Heitor Guedes Fontes').click();
  await button(page, 'Confirmar').click();
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await expect(button(page, 'Adesão ao PAD')).toBeVisible();
  await expect(button(page, 'Token')).toBeHidden();
  await expect(button(page, 'Benefícios')).toBeHidden();
});

test('without the details of the plan the services can be asked for again', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: '/v1/entry-flow/beneficiary/sidebar', status: 500 }] });
  await enter(page);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  const retry = page.getByTestId('feedback-request-try-again-button');
  await expect(retry).toBeVisible();
  await sandbox.set({ reset: true });
  await retry.click();
  await expect(button(page, 'Token')).toBeVisible();
});

test('of two services that were pressed the last one opens, and nothing over it', async ({ page }) => {
  await enterHome(page);
  await expect(button(page, 'Agendar exame')).toBeVisible();
  const consultations = '**/togglz?name=ADD__APP_FEATURE_MA_14';
  // All that ask for it: the home does, too, and may still be at it.
  const asked = page.waitForRequest(consultations);
  const answer = await holdAnswers(page, consultations);
  await button(page, 'Agendar consulta').click();
  await asked;
  await button(page, 'Agendar exame').click();
  const drawer = page.getByRole('dialog').getByRole('button', { name: 'Confirmar e continuar' });
  await expect(drawer).toBeVisible();
  answer();
  await page.waitForTimeout(1500);
  await expect(drawer).toBeVisible();
});
