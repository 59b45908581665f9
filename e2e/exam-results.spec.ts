import { brazilianDay, inDays } from '../sandbox/frame/dates';
import { button, enterHome, expect, test, tracesOf } from './app';

const links = (requests: { path: string; query: Record<string, string> }[]) =>
  requests.filter(({ path }) => path.endsWith('/medical-report')).map(({ query }) => query);

test('the newest result is saved and shared, pictures open, and no trace of a link stays', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Resultados de exames').click();
  await expect(page.getByText('45 pedidos de exame')).toBeVisible();

  await button(page, 'Ver detalhes').click();
  await expect(page.getByText('Hemograma completo')).toBeVisible();
  const saved = page.waitForEvent('download');
  await button(page, 'Baixar laudo').click();
  expect((await saved).suggestedFilename()).toBe('Laudo-40302040.pdf');
  await expect(page.getByText('Laudo salvo com sucesso')).toBeVisible();
  const shared = page.waitForEvent('download');
  await button(page, 'Compartilhar laudo').click();
  await shared;
  const asked = links(await sandbox.requests());
  expect(asked).toHaveLength(2);
  expect(asked[0]).toMatchObject({ cdAtendimento: '4007001', cdOrdem: '1', flFormato: 'link' });
  await button(page, 'Fechar').click();

  await page.getByRole('button', { name: 'Ver detalhes' }).nth(1).click();
  const pictures = page.waitForEvent('popup');
  await button(page, 'Ver imagem').click();
  await expect((await pictures).getByRole('heading', { name: 'Imagens do exame' })).toBeVisible();
  expect(await tracesOf(page)).not.toContain('/sandbox/files/');
});

test('months, kinds and pages; a failure is no empty list', async ({ page, sandbox }) => {
  await enterHome(page);
  await sandbox.set({ answers: [{ path: '/v1/booked-flow/exams/requests', status: 422, times: 3 }] });
  await page.evaluate(() => globalThis.app.goTo('ExamResults'));
  await button(page, 'Carregar novamente').click();
  await expect(page.getByText('45 pedidos de exame')).toBeVisible();
  await sandbox.forgetRequests();

  const oldest = page.getByRole('button', { name: 'Ver detalhes' }).last();
  await expect(async () => {
    await oldest.scrollIntoViewIfNeeded();
    await page.mouse.wheel(0, 3000);
    const pages = (await sandbox.requests())
      .filter(({ path }) => path.endsWith('/requests'))
      .map(({ query }) => query.page);
    expect(pages).toEqual(['2', '3']);
  }).toPass();

  await button(page, 'Filtrar').click();
  await page.getByRole('radio', { name: 'Imagem', exact: true }).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByText('15 pedidos de exame')).toBeVisible();
  await button(page, 'Últimos 12 meses').click();
  // Four months ago, as Brazil counts.
  const [, month = 0, year = 0] = brazilianDay(inDays(0)).split('/').map(Number);
  const quiet = new Date(year, month - 5, 15);
  const dialog = page.getByRole('dialog');
  if (quiet.getFullYear() < year) {
    await dialog.getByRole('button', { expanded: false }).click();
    await dialog.getByRole('button', { name: String(quiet.getFullYear()), exact: true }).click();
    await dialog.getByRole('button', { expanded: true }).click();
  }
  const months = ['Jan', 'Fev', 'Mar', 'Abr', 'Mai', 'Jun', 'Jul', 'Ago', 'Set', 'Out', 'Nov', 'Dez'];
  await dialog.getByText(months[quiet.getMonth()] ?? '', { exact: true }).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByText('Nenhum resultado neste mês')).toBeVisible();
  await button(page, 'Limpar filtros').click();
  await expect(page.getByText('45 pedidos de exame')).toBeVisible();

  await page.getByRole('tab', { name: 'Aguardando liberação' }).click();
  await expect(page.getByText('3 pedidos de exame')).toBeVisible();
});

test('with the tabs switched off one list leads to details and viewer', async ({ page, sandbox }) => {
  await enterHome(page);
  await sandbox.set({ toggles: { ADD__APP_FEATURE_NEW_EXAMS_RESULTS: false } });
  await page.evaluate(() => globalThis.app.goTo('ExamResults'));
  await expect(page.getByText('48 pedidos de exame')).toBeVisible();
  await page.getByRole('button', { name: 'Ver detalhes' }).nth(3).click();
  await button(page, 'Resultado: Hemograma Completo').click();
  await expect(page.frameLocator('iframe').getByRole('img', { name: /HEMOGRAMA COMPLETO/ })).toBeVisible();
  const saved = page.waitForEvent('download');
  await button(page, 'Baixar').click();
  expect((await saved).suggestedFilename()).toBe('Laudo-40304361.pdf');
  await button(page, 'Voltar').click();

  await sandbox.set({ answers: [{ path: '/v1/booked-flow/exams/medical-report', status: 404 }] });
  await button(page, 'Resultado: Rx De Torax').click();
  await expect(page.getByText('Laudo em preparação')).toBeVisible();
  await button(page, 'Entendi').click();
  await button(page, 'Voltar').click();
  await expect(page.getByText('48 pedidos de exame')).toBeVisible();
});
