import { readFile } from 'node:fs/promises';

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
  await page.getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByText('Nenhum boleto em aberto')).toBeVisible();
});

test('the oldest bill comes first; a newer one is saved all the same, and paid ones stand under their year', async ({
  page,
}) => {
  await enterHome(page);
  await page.getByRole('button', { name: 'Ver boletos' }).click();
  await page.getByRole('button', { name: 'Copiar' }).last().click();
  await page.getByRole('button', { name: /^Copiar código de/ }).click();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toContain('10102.');

  await page.getByRole('button', { name: 'Ver detalhes' }).nth(1).click();
  await page.getByRole('button', { name: /^Ver detalhes de/ }).click();
  await page.getByRole('button', { name: 'Baixar PDF' }).click();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: /^Baixar boleto de/ }).click();
  expect(await readFile(await (await download).path(), 'latin1')).toContain('Boleto 7000010102');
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
