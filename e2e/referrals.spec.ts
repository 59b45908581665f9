import { button, enterAs, enterHome, expect, test } from './app';

const open = () => globalThis.app.goTo('MyReferralsNavigator');

test('a released referral leads to a booking, a surgery to its phones; the rest is searched and narrowed', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Meus encaminhamentos').click();
  await button(page, 'Ver detalhes').click();
  await expect(page.getByText('40901106 - Ecocardiograma')).toBeVisible();
  await expect(page.getByText('3233-4455')).toBeVisible();
  await page.keyboard.press('Escape');

  await button(page, 'Ligar').click();
  await expect(page.getByText('Escolha um telefone')).toBeVisible();
  await page.keyboard.press('Escape');

  const search = page.getByPlaceholder('Buscar por procedimento').filter({ visible: true });
  await search.fill('ressonancia');
  await expect(page.getByRole('heading', { name: 'Ressonância do joelho' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ecocardiograma' })).toHaveCount(0);
  await search.fill('');
  await button(page, 'Filtrar').click();
  await page.getByRole('radio', { name: 'Consulta' }).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByRole('heading', { name: 'Consulta com fisioterapeuta' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Ecocardiograma' })).toHaveCount(0);

  await page.getByRole('tab', { name: 'Histórico' }).click();
  await expect(page.getByRole('heading', { name: 'Mapa de pressão' })).toBeVisible();
  const asked = (await sandbox.requests()).filter(({ path }) => path.endsWith('/procedures'));
  expect(asked.at(-1)?.query.status).toBe('CONCLUIDO,INDEFERIDO');

  await page.getByRole('tab', { name: 'Em andamento' }).click();
  await button(page, 'Agendar').click();
  await expect(page.getByText('Confirme seus dados')).toBeVisible();
});

test('whoever was referred to nothing can ask for an authorization, and comes back to the list', async ({ page }) => {
  await enterAs(page, 'm2', /Renata/);
  await page.evaluate(open);
  await button(page, 'Solicitar autorização').click();
  await expect(page.getByText('m2@example.com')).toBeVisible();
  await button(page, 'Confirmar e continuar').click();
  await expect(button(page, 'Escolher local')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Nenhum encaminhamento encontrado')).toBeVisible();
});
