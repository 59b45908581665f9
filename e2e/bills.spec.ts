import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';

import { enterHome, expect, test } from './app';

test.use({ permissions: ['clipboard-read', 'clipboard-write'] });

test('an overdue bill is explained and copied, the next ones come by e-mail', async ({ page, sandbox }) => {
  await enterHome(page);
  const explained = page.getByRole('heading', { name: 'Pagamento em atraso' });
  await page
    .getByRole('button', { name: 'Saber mais' })
    .and(page.locator(':below(:text("Financeiro"))'))
    .first()
    .click();
  await expect(explained).toBeVisible();
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(explained).toBeHidden();

  await page.getByRole('button', { name: /^Notificações/ }).click();
  const offer = page.getByRole('button', { name: 'Ativar boleto digital' });
  await offer.click();
  await expect(page.getByRole('dialog')).toContainText('m1@example.com');
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByRole('dialog')).toContainText('Boleto digital ativado');
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(offer).toBeHidden();
  const sent = (await sandbox.requests()).filter(({ path }) => path.endsWith('/set-electronic-bill'));
  expect(sent).toHaveLength(1);

  await page.getByRole('button', { name: 'Voltar' }).click();
  // One message at a time: the home begins with its own.
  await expect(async () => {
    await page.getByRole('button', { name: 'Copiar' }).click();
    await expect(page.getByText('Código de pagamento copiado com sucesso')).toBeVisible({ timeout: 1000 });
  }).toPass();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^34191\.[\d. ]+$/);
});

test('bills that did not come are no sign of being up to date', async ({ page, sandbox }) => {
  const regional = '/v1/my-payments-flow/payments/tavernio';
  await sandbox.set({ answers: [{ path: regional, status: 500 }] });
  await enterHome(page, 't1');
  const failure = page.getByText('Não conseguimos carregar seus boletos.');
  await expect(failure).toBeAttached();
  await expect(page.getByText('Nenhum boleto em aberto')).toBeHidden();
  await sandbox.set({ answers: [{ path: regional, status: 200, body: { data: [] } }] });
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await page.getByRole('tab', { name: 'Início' }).click();
  await expect(page.getByText('Nenhum boleto em aberto')).toBeVisible();
});

test('a home that does not come says so once, however soon it fails', async ({ page, sandbox }) => {
  const home = '/v2/entry-flow/beneficiary/home';
  await sandbox.set({ answers: [{ path: home, status: 500 }] });
  await enterHome(page);
  const dialog = page.getByRole('dialog');
  const close = dialog.getByRole('button', { name: 'Tentar novamente' });
  await close.click();
  await sandbox.set({ answers: [{ path: home, status: 500, delay: 600 }] });
  await page.reload();
  await close.click();
  await expect(page.getByText('Não conseguimos carregar seus boletos.')).toBeAttached();
  await page.waitForLoadState('networkidle');
  await expect(dialog).toHaveCount(0);
});

test('the code of the bill that shows is copied, also where bills have no number', async ({ page }) => {
  await enterHome(page, 't1');
  await page.evaluate(() => globalThis.app.goTo('MyFinancialNavigator'));
  await page.getByRole('button', { name: 'Ver detalhes' }).nth(1).click();
  await page.getByRole('button', { name: /^Ver detalhes de/ }).click();
  await page.getByRole('button', { name: /^Copiar, 2 3 7 9 3, .*6 0 0 0 0, 0 0 0 2 7/ }).click();
  await page.getByRole('button', { name: /^Copiar código de/ }).click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('60000.00027');
});

test('the oldest bill comes first; a newer one is saved all the same, and paid ones stand under their year', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Ver boletos' }).click();
  await page.getByRole('button', { name: 'Copiar' }).last().click();
  await page.getByRole('button', { name: /^Copiar código de/ }).click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('10102.');

  await page.getByRole('button', { name: 'Ver detalhes' }).nth(1).click();
  await page.getByRole('button', { name: /^Ver boleto de/ }).click();
  await expect(page.getByText('Vencido', { exact: true }).filter({ visible: true })).toBeVisible();
  await page.getByRole('button', { name: 'Voltar' }).click();
  // What didn't come with the details is asked for at the press.
  await sandbox.set({ answers: [{ path: '/v1/my-payments-flow/payments/pdf', status: 500, times: 1 }] });
  await page.getByRole('button', { name: 'Ver detalhes' }).nth(1).click();
  await page.getByRole('button', { name: /^Ver detalhes de/ }).click();
  await page.getByRole('button', { name: 'Baixar PDF' }).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: /^Baixar boleto de/ }).click();
  expect(await readFile(await (await download).path(), 'latin1')).toContain('Boleto 7000010102');
  await page.getByRole('button', { name: 'Compartilhar' }).click();
  const shared = page.waitForEvent('download');
  await page.getByRole('button', { name: /^Compartilhar o de/ }).click();
  expect(await readFile(await (await shared).path(), 'latin1')).toContain('Boleto 7000010102');
  expect(page.url()).not.toContain('34191');

  await page.getByRole('button', { name: 'Voltar' }).click();
  await page.getByRole('button', { name: 'Ver boletos pagos' }).click();
  await page.getByRole('button', { name: 'Entendi' }).click();
  await page.getByRole('button', { name: /^Ano de/ }).click();
  const lastPaid = new Date(Date.now() - 42 * 24 * 60 * 60 * 1000).getFullYear();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: String(lastPaid) })
    .click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
  await expect(page.getByText('Pago em:').first()).toBeVisible();
});

/** Saves the paper on show and gives its text. */
async function save(page: Page) {
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Baixar PDF' }).click();
  return readFile(await (await download).path(), 'latin1');
}

async function openService(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await page.getByRole('button', { name, exact: true }).click();
}

async function chooseMonth(page: Page, month: string, year: string) {
  await page.getByRole('button', { name: /^\d\d\/\d{4}$/ }).click();
  const dialog = page.getByRole('dialog');
  const years = dialog.locator('[aria-expanded]');
  if ((await years.getAttribute('aria-expanded')) === 'false') await years.click();
  await dialog.getByRole('button', { name: year, exact: true }).click();
  await years.click();
  await dialog.getByRole('button', { name: month, exact: true }).click();
  await dialog.getByRole('button', { name: 'Aplicar' }).click();
}

test('each month and year has its own paper; what is no paper is not saved', async ({ page, sandbox }) => {
  await enterHome(page);
  await openService(page, 'Extrato de coparticipação');
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(page.getByText('Hemograma completo')).toBeVisible();
  const year = new Date().getFullYear();
  expect(await save(page)).toContain(`/${year}) Tj`);
  // Such a month may come without a body.
  await sandbox.set({
    answers: [{ path: '/v2/co-participation-flow/co-participation', status: 200, body: '', times: 1 }],
  });
  await chooseMonth(page, 'Nov', '2024');
  await expect(page.getByText('Baixe o PDF para ver o extrato')).toBeVisible();
  await expect(page.getByText('Hemograma completo')).toBeHidden();
  expect(await save(page)).toContain('Extrato 11/2024');
  // Of two quick choices the second counts, also when the first is answered last.
  await sandbox.set({ answers: [{ path: '/v2/co-participation-flow/co-participation', delay: 2000, times: 1 }] });
  await chooseMonth(page, 'Jan', String(year));
  await chooseMonth(page, 'Dez', '2024');
  await expect(page.getByText('Nenhum resultado encontrado')).toBeVisible();
  await page.waitForTimeout(2000);
  await expect(page.getByText('Nenhum resultado encontrado')).toBeVisible();
  await page.getByRole('button', { name: 'Voltar' }).click();

  await openService(page, 'Demonstrativo de IR');
  await expect(page.getByText(`Ano base ${year - 1}`)).toBeVisible();
  const path = '/v1/my-payments-flow/income/pdf';
  for (const answer of [{ status: 200, body: '<html>Sessão encerrada</html>' }, { status: 404 }, { status: 204 }]) {
    await sandbox.set({ answers: [{ path, ...answer, times: 1 }] });
    await page.getByRole('button', { name: 'Baixar PDF' }).click();
    await expect(page.getByText('Não foi possível salvar o documento')).toBeVisible();
    await expect(page.getByText('Não foi possível salvar o documento')).toBeHidden();
  }
  await sandbox.set({ expire: ['access'] });
  expect(await save(page)).toContain(`Demonstrativo de IR ${year - 1}`);
  await page.getByRole('button', { name: /^Ano de/ }).click();
  await page.getByRole('button', { name: String(year - 2), exact: true }).click();
  await page.getByRole('button', { name: 'Aplicar' }).click();
  await expect(page.getByText('Baixe o PDF para ver os valores')).toBeVisible();
  expect(await save(page)).toContain(`Demonstrativo de IR ${year - 2}`);
});

test("until March 2026 the regional operator's members read its own extract", async ({ page, sandbox }) => {
  await enterHome(page, 't1');
  await openService(page, 'Extrato de coparticipação');
  await page.getByRole('button', { name: 'Entendi' }).click();
  await chooseMonth(page, 'Mar', '2026');
  await expect(page.getByText('R$ 180,75')).toBeVisible();
  await page.getByRole('button', { name: 'Tereza Amorim Caldas' }).click();
  await expect(page.getByText('Pronto Socorro')).toBeVisible();
  expect(await save(page)).toContain('Extrato regional');
  await expect(page.getByText('O arquivo corresponde aos últimos 180 dias.')).toBeVisible();
  await chooseMonth(page, 'Abr', '2026');
  await expect(page.getByText('Nenhum resultado encontrado')).toBeVisible();
  const asked = (await sandbox.requests()).filter(({ path }) => path.includes('co-participation'));
  expect(asked.at(-1)?.path).toBe('/v2/co-participation-flow/co-participation');
});
