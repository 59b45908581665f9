import type { Page } from '@playwright/test';

import { button, enterHome, expect, test, unsaid } from './app';

/** The page that a press opens outside the app. */
async function outside(page: Page, press: () => Promise<void>) {
  const popup = page.waitForEvent('popup');
  await press();
  const opened = await popup;
  await opened.waitForLoadState();
  const title = await opened.title();
  const address = opened.url();
  await opened.close();
  return { title, address };
}

const openedLinks = (page: Page) =>
  page.evaluate(() => (globalThis.__recorded ?? []).flatMap(({ service, name }) => (service === 'links' ? name : [])));

test('every way to get help opens its own page, and a failure can be tried again', async ({ page, sandbox }) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Precisa de ajuda?').click();

  await sandbox.set({
    answers: [
      { path: '/v1/links-flow/faq', status: 500, times: 1 },
      { path: '/v1/links-flow/women-channel', status: 500, times: 1 },
    ],
  });
  await button(page, 'Perguntas frequentes').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Perguntas frequentes').click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Perguntas frequentes' })).toBeVisible();
  await button(page, 'Voltar').click();

  await button(page, 'Um canal para você').click();
  await button(page, 'Entendi').click();
  const women = await outside(page, () => button(page, 'Um canal para você').click());
  expect(women.title).toBe('Canal da mulher');
  const bot = await outside(page, () => button(page, 'Assistente virtual').click());
  expect(bot.title).toBe('Assistente virtual');

  await button(page, 'Call Center').click();
  await button(page, 'Ligar').click();
  expect((await openedLinks(page)).at(-1)).toMatch(/^tel:\d+$/);
  await button(page, 'Ouvidoria').click();
  await expect(button(page, 'Ligar')).toBeHidden();
  const ombudsman = await outside(page, () =>
    page.getByRole('link', { name: 'Acessar formulário de contato' }).click(),
  );
  expect(ombudsman.title).toBe('Ouvidoria');
});

test('each reason for a chat opens its room, on the page for the hearing-impaired too', async ({ page, sandbox }) => {
  await enterHome(page);
  await page.goto('/chat-options');
  for (const [reason, room] of [
    ['Agendamento de consulta', 'C_DODIROV_APP_CONSULTAS'],
    ['Agendamento de dentista', 'C_DODIROV_APP_ODONTO'],
    ['Agendamento de exame', 'C_DODIROV_APP_EXAMES'],
    ['Negociação de débitos', 'CHAT_DODIROV_NEGOCIACAO'],
    ['2ª via de boleto', 'CHAT_DODIROV_SEGUNDA_VIA_BOLETO'],
    ['SAC saúde', 'C_DODIROV_APP_SAC'],
  ] as const) {
    const { address } = await outside(page, () => button(page, reason).click());
    expect(address).toContain(`sala=${room}&nome=MARINA`);
  }
  await button(page, 'TEA - 1ª consulta').click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await button(page, 'Voltar').click();

  await button(page, 'Tenho deficiência auditiva').click();
  await expect(page.getByRole('heading', { name: 'Tenho deficiência auditiva' })).toBeVisible();
  await sandbox.set({ answers: [{ path: '/v1/chat-flow/chat', status: 500, times: 1 }] });
  await button(page, 'SAC odonto').click();
  await expect(page.getByText('Houve um erro, tente acessar novamente.')).toBeVisible();
  const { address } = await outside(page, () => button(page, 'SAC odonto').click());
  expect(address).toContain('sala=C_DODIROV_APP_SAC_ODONTO');
  await button(page, 'Voltar').click();
  await expect(page.getByRole('heading', { name: 'Atendimento online' })).toBeVisible();
});

test('a written message stays until it has arrived', async ({ page, sandbox }) => {
  await enterHome(page);
  await page.goto('/contact-us');
  // The reason stands far above the message that was written last.
  await page.setViewportSize({ width: 320, height: 568 });
  const message = page.getByLabel('Digite sua mensagem');
  await message.fill('Muito curta.');
  await button(page, 'Enviar mensagem').click();
  await expect(page.getByText('Este campo é obrigatório.')).toBeInViewport();
  await expect(page.getByText('Escreva pelo menos 20 caracteres.')).toBeVisible();

  await button(page, /^Motivo da mensagem/).click();
  await button(page, 'Sugestões').click();
  await message.fill('Gostaria de marcar exames também aos domingos.');
  for (const answer of [unsaid.failure, unsaid.gateway]) {
    await sandbox.set({ answers: [{ path: '/v1/helpdesk/new-sac', ...answer, times: 1 }] });
    await button(page, 'Enviar mensagem').click();
    await button(page, 'Por favor, tente novamente').click();
    await expect(message).toHaveValue('Gostaria de marcar exames também aos domingos.');
  }

  await button(page, 'Enviar mensagem').click();
  await expect(page.getByText('Número do protocolo')).toBeVisible();
  const sent = (await sandbox.requests()).filter(({ path }) => path.endsWith('new-sac'));
  expect(sent.map(({ status }) => status)).toEqual([500, 502, 200]);
  expect(sent[2]?.body).toEqual({
    subject: '139',
    email: 'm1@example.com',
    phone: '(85) 98123-0037',
    message: 'Gostaria de marcar exames também aos domingos.',
  });
  await button(page, 'Voltar para a tela inicial').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});
