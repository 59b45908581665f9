import { enter, expect, test } from './app';

test('notices come before everything else, once', async ({ page, sandbox }) => {
  await enter(page, 'm19');
  const confirm = page.getByRole('button', { name: 'Confirmar', exact: true });
  for (const title of ['Comunicado 1 de 3', 'Comunicado 2 de 3', 'Comunicado 3 de 3']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await page.getByRole('checkbox', { name: 'Li este comunicado' }).click();
    await confirm.click();
  }
  // Then comes what the member may rate.
  const skip = page.getByRole('button', { name: 'Não quero avaliar' });
  await skip.click();
  await skip.last().click();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
  await expect(confirm).toBeHidden();
  const confirmed = (await sandbox.requests()).filter(
    ({ method, path }) => method === 'PATCH' && path.endsWith('/confirm'),
  );
  expect(confirmed.map(({ body }) => body)).toEqual(
    [5101, 5102, 5103].map((communitation) => ({ communitation, entryPointCode: 3001 })),
  );
});

test('who cannot confirm a notice gets to the home, and is asked again at the next start', async ({
  page,
  sandbox,
}) => {
  await sandbox.set({
    answers: [
      { path: '/v1/communication-flow/confirm', status: 500 },
      { path: '/v1/five-stars-flow/five-stars', status: 204 },
    ],
  });
  await enter(page, 'm19');
  const title = page.getByRole('heading', { name: 'Comunicado 1 de 3' });
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'Confirmar', exact: true }).click();
  await page.getByRole('button', { name: 'Voltar para a tela inicial' }).click();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await page.getByRole('tab', { name: 'Início' }).click();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
  await expect(title).toBeHidden();

  await page.goto('/');
  await expect(title).toBeVisible();
});

test('notices wait neither for the services to rate nor for a side bar that fails', async ({ page, sandbox }) => {
  await sandbox.set({
    answers: [
      { path: '/v1/entry-flow/beneficiary/sidebar', status: 500 },
      { path: '/v1/five-stars-flow/five-stars', delay: 20_000 },
    ],
  });
  await enter(page, 'm19');
  await expect(page.getByRole('heading', { name: 'Comunicado 1 de 3' })).toBeVisible();
});

test('the bell counts what waits for the member', async ({ page }) => {
  await enter(page, 'm5');
  await page.getByRole('button', { name: /^Notificações, \d sem ler$/ }).click();
  await expect(page.getByRole('heading', { name: 'Seu plano está suspenso' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Você tem um boleto vencido' })).toBeVisible();
  await page.getByRole('button', { name: 'Voltar' }).click();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
});

test('a reminder leads to the specialties for which the member still waits', async ({ page }) => {
  await enter(page);
  await page.getByRole('button', { name: 'Saber mais' }).first().click();
  await expect(page.getByText(/^\d+ dias$/)).toHaveCount(2);
  await page.getByRole('button', { name: 'Ver detalhes' }).last().click();
  await expect(page.getByText('Endodontia')).toBeVisible();
  await page.getByRole('button', { name: 'Fechar' }).last().click();
  await page.getByRole('button', { name: 'Voltar' }).click();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
});
