import { enter, enterHome, expect, test } from './app';

const home = '/v2/entry-flow/beneficiary/home';

test('the next appointments show, and a confirmed presence stays confirmed', async ({ page, sandbox }) => {
  await enter(page);
  const exam = page.getByText('Glicemia e Colesterol');
  await expect(exam).toBeAttached();
  expect((await sandbox.requests()).filter(({ path }) => path === home)).toHaveLength(1);

  const button = page.getByRole('button', { name: 'Confirmar presença' });
  const onCard = page.locator('div').filter({ has: exam }).filter({ has: button }).last().getByRole('button');
  const open = () => onCard.filter({ hasText: 'Confirmar presença' }).click();
  const question = page.getByText('Deseja confirmar sua presença no exame abaixo?');
  await open();
  await expect(question).toBeVisible();
  await sandbox.set({ answers: [{ path: '/v1/booked-flow/exams/confirm', status: 500, times: 1 }] });
  await button.last().click();
  await expect(question).toBeHidden();
  await page.getByRole('button', { name: 'Entendi' }).click();
  await expect(page.getByText('Presença confirmada')).toHaveCount(0);

  await open();
  await expect(question).toBeVisible();
  await button.last().click();
  await expect(page.getByText('Presença confirmada')).toBeAttached();
  await page.reload();
  await expect(page.getByText('Presença confirmada')).toBeAttached();
});

test('a presence confirmed late shows wherever the member has gone meanwhile', async ({ page, sandbox }) => {
  await sandbox.set({ appointments: { 'm1@example.com': [{ kind: 'saude', code: '25', minutes: 24 * 60 }] } });
  await enterHome(page);
  const path = '/v2/booking-flow/health/scheduled-appointments';
  await sandbox.set({ answers: [{ path, method: 'PATCH', delay: 2000 }] });
  await page.getByRole('button', { name: 'Confirmar presença' }).first().click();
  await page.getByText('Deseja confirmar sua presença na consulta abaixo?').waitFor();
  const sent = page.waitForRequest((request) => request.method() === 'PATCH');
  await page.getByRole('button', { name: 'Confirmar presença' }).last().click();
  await sent;
  await page.evaluate(() => globalThis.app.goTo('My_Schedules_Navigator'));
  await expect(page.getByText('Presença confirmada').filter({ visible: true })).toBeVisible();
});

test('what the phone kept shows before the back end answers, and a failed load says so', async ({ page, sandbox }) => {
  await enter(page);
  const first = page.getByText('Dermatologia');
  await expect(first).toBeVisible();
  // The cache is written to the device at most once a second.
  await expect.poll(() => page.evaluate(() => /dermatologia/i.test(JSON.stringify({ ...localStorage })))).toBe(true);
  await sandbox.set({ answers: [{ path: home, status: 500, delay: 8000 }] });
  await page.reload();
  await expect(first).toBeVisible({ timeout: 8000 });
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByText('Não foi possível prosseguir com a solicitação')).toBeVisible();
  await dialog.getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(dialog).toHaveCount(0);
  await expect(first).toBeVisible();
});
