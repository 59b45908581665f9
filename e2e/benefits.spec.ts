import type { Page } from '@playwright/test';

import { button, enterHome, expect, test } from './app';

async function openBenefits(page: Page, member: string) {
  await enterHome(page, member);
  await page.getByRole('tab', { name: 'Benefícios' }).click();
  await expect(button(page, /Clube de vantagens/)).toBeVisible();
}

test('every benefit opens its page; a failure is told and the press can be repeated', async ({ page, sandbox }) => {
  await openBenefits(page, 'm1');
  for (const [name, path] of [
    [/Clube de vantagens/, '/v1/corvane-club/url'],
    ['Acessar loja', '/v1/ecommerce/kelvaro/link'],
  ] as const) {
    await sandbox.set({ answers: [{ path, status: 422, times: 1 }] });
    await button(page, name).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
  }

  for (const [name, address] of [
    [/Clube de vantagens/, /clube-de-vantagens/],
    [/Trevanse/, /indique-e-ganhe/],
    [/Simular plano/, /planos/],
    ['Acessar loja', /loja/],
    [/Ver oferta: Monitor de pressão/, /loja/],
  ] as const) {
    const popup = page.waitForEvent('popup');
    await button(page, name).click();
    await expect(await popup).toHaveURL(address);
    await (await popup).close();
  }

  const next = button(page, 'Próximo');
  for (const offer of ['Vitamina C', 'Kit de escovas', 'Kit de primeiros socorros']) {
    await next.click();
    await expect(page.getByText(offer).first()).toBeInViewport({ ratio: 1 });
  }
  await expect(next).toBeDisabled();

  await button(page, /Coberturas adicionais/).click();
  await expect(page.frameLocator('iframe').getByRole('heading').first()).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, /Coberturas adicionais/)).toBeVisible();
});

test('the concierge is the first benefit of plans that have one; a link opens the benefits too', async ({ page }) => {
  await openBenefits(page, 'a1');
  const benefits = page.getByRole('button', { name: /^(Acessar|Saber mais|Ver mais):/ });
  await expect(benefits.first()).toHaveAccessibleName('Ver mais: Concierge');
  await benefits.first().click();
  await expect(page.getByText('Segunda a sexta-feira (exceto feriados), das 8h às 18h')).toBeVisible();

  await page.goto('/perks-club');
  await expect(button(page, /Clube de vantagens/)).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('protocols are found by period and filter, and tell what has happened', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: '/v1/protocols-flow/consult-protocols', status: 500, times: 1 }] });
  await enterHome(page);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Consulta de protocolos').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Entendi').click();
  await expect(page.getByText('5 resultados encontrados')).toBeVisible();

  await button(page, /900101/).click();
  await expect(page.getByText('Em análise pela equipe')).toBeVisible();
  await button(page, 'Fechar').click();

  await button(page, 'Filtrar').click();
  await page.getByRole('radio', { name: 'Rede' }).click();
  await page.getByRole('radio', { name: 'Mais antigas' }).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByText('2 resultados encontrados')).toBeVisible();
  await button(page, /900105/).click();
  await expect(page.getByText('Sugestão de um pediatra no bairro Benfica.')).toBeVisible();
  await button(page, 'Fechar').click();

  // a single day, today, has none
  const period = button(page, / a \d\d/);
  const today = new RegExp((await period.innerText()).slice(-10));
  await period.click();
  await button(page, today).click();
  await button(page, today).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByText('Não há protocolos neste período. Escolha outras datas.')).toBeVisible();
  await button(page, 'Alterar data').click();
  await button(page, 'Limpar').click();
  await expect(page.getByText('2 resultados encontrados')).toBeVisible();

  await button(page, 'Voltar').click();
  await button(page, 'Consulta de protocolos').click();
  await expect(page.getByText('5 resultados encontrados')).toBeVisible();
  await expect(button(page, 'Entendi')).toBeHidden();
});

test('the permanence letter can be read, saved and shared', async ({ page }) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Carta de permanência').click();
  await expect(page.frameLocator('iframe').getByRole('img', { name: /MARINA ALENCAR DUARTE/ })).toBeVisible();
  const saved = page.waitForEvent('download');
  await button(page, 'Baixar').click();
  expect((await saved).suggestedFilename()).toMatch(/^carta_permanencia_\d+\.pdf$/);
  const shared = page.waitForEvent('download');
  await button(page, 'Compartilhar').click();
  expect((await shared).suggestedFilename()).toBe('carta_permanencia.pdf');
});
