import type { Page } from '@playwright/test';

import type { PlannedAppointment } from '../sandbox/members/book';
import { button, enterHome, expect, holdAnswers, leaveFor, test, tracesOf, type Sandbox } from './app';

/** The appointments to come, these in place of the member's own. */
async function openList(page: Page, sandbox: Sandbox, planned: PlannedAppointment[]) {
  await sandbox.set({ appointments: { 'm1@example.com': planned } });
  await enterHome(page);
  await page.evaluate(() => globalThis.app.goTo('My_Schedules_Navigator'));
}

test('cancelling reaches the back end of each kind; lists and home agree afterwards; a refusal changes nothing', async ({
  page,
  sandbox,
}) => {
  await openList(page, sandbox, [
    { kind: 'saude', minutes: 3000, code: '12' },
    { kind: 'exame', minutes: 4000, code: '14' },
  ]);
  await expect(page.getByText('2 agendamentos')).toBeVisible();

  await button(page, 'Ver detalhes').click();
  await sandbox.set({ answers: [{ path: '/v2/booking-flow/health/scheduled-appointments', status: 500, times: 1 }] });
  await button(page, 'Cancelar').click();
  await button(page, 'Confirmar cancelamento').click();
  await expect(page.getByText('Não foi possível cancelar a consulta')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();

  await sandbox.forgetRequests();
  await button(page, 'Cancelar').click();
  await button(page, 'Confirmar cancelamento').click();
  await expect(page.getByText('Protocolo de cancelamento')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();
  await expect(page.getByText('1 agendamento', { exact: true })).toBeVisible();

  await button(page, 'Ver detalhes').click();
  await button(page, 'Cancelar').click();
  await button(page, 'Confirmar cancelamento').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();
  await expect(page.getByText('Não há agendamentos')).toBeVisible();
  const sent = (await sandbox.requests()).filter(({ method }) => method !== 'GET').map(({ path }) => path);
  expect(sent).toEqual(
    expect.arrayContaining(['/v2/booking-flow/health/scheduled-appointments', '/v1/booked-flow/exams/cancel']),
  );
  await button(page, 'Voltar').click();
  await expect(page.getByText('Nenhum agendamento marcado')).toBeVisible();
});

test('each exam leads to its own preparation', async ({ page, sandbox }) => {
  await openList(page, sandbox, [
    { kind: 'exame', minutes: 3000, code: '10' },
    { kind: 'exame', minutes: 4000, code: '11' },
  ]);
  await button(page, /^Ver detalhes, Hemograma/).click();
  await button(page, 'Ler orientações').click();
  await expect(page.getByRole('dialog')).toContainText('Não há preparo para o exame escolhido.');
  await button(page, 'Entendi').click();
  await button(page, 'Voltar').click();
  await button(page, /^Ver detalhes, Glicemia/).click();
  await button(page, 'Ler orientações').click();
  await expect(page.getByRole('dialog')).toContainText('jejum de 8 horas');
});

test('one list that fails leaves the other; documents open and are saved without a trace', async ({
  page,
  sandbox,
}) => {
  await sandbox.set({
    answers: [{ path: '/v2/booked-flow/health/scheduled-appointments/history', status: 500, times: 5 }],
  });
  await enterHome(page);
  await page.evaluate(() => globalThis.app.goTo('My_Schedules_Navigator'));
  await expect(page.getByText('6 agendamentos')).toBeVisible();
  await page.getByRole('tab', { name: 'Histórico' }).click();
  await expect(page.getByText('Não foi possível carregar seu histórico')).toBeVisible();
  const again = button(page, 'Carregar novamente');
  await expect(async () => {
    if (await again.isVisible()) await again.click({ timeout: 1000 });
    await expect(page.getByText('4 agendamentos')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, 'Entendi').click();
  await page.getByText('Teleconsulta - Digital').filter({ visible: true }).first().click();
  await button(page, 'Voltar').click();
  await button(page, 'Ver detalhes').click();

  const saved = page.waitForEvent('download');
  await button(page, 'Baixar: Prescrição médica 1').click();
  expect((await saved).suggestedFilename()).toMatch(/^medicamentos-\d{13}\.pdf$/);
  await button(page, 'Abrir: Atestado médico 1').click();
  await expect(page.getByRole('heading', { name: 'Atestado médico' })).toBeVisible();
  await expect(button(page, 'Compartilhar')).toBeVisible();
  expect(await tracesOf(page)).not.toContain('/sandbox/files/');
});

test('what can be done about a teleconsultation follows the clock', async ({ page, sandbox }) => {
  await openList(page, sandbox, [{ kind: 'teleconsulta', minutes: 10, code: '1' }]);
  await expect(button(page, 'Acessar teleconsulta')).toBeVisible();
  await button(page, 'Ver detalhes').click();
  await expect(button(page, 'Entrar no portal de teleconsulta')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Confirmar presença' }).filter({ visible: true })).toHaveCount(0);
});

test('a presence confirmed in the details stands in lists and home; that of a surgery leads back to the list', async ({
  page,
  sandbox,
}) => {
  await openList(page, sandbox, [
    { kind: 'odonto', minutes: 1500, code: '526/2' },
    { kind: 'cirurgia', minutes: 5000, code: 'CIRURGIA DE CATARATA' },
  ]);
  const confirmed = page.getByText('Presença confirmada').filter({ visible: true });
  const confirm = async () => {
    await button(page, 'Confirmar presença').click();
    await expect(page.getByText('Deseja confirmar sua presença')).toBeVisible();
    // A hurried finger presses twice.
    await page.getByRole('button', { name: 'Confirmar presença' }).filter({ visible: true }).last().dblclick();
  };
  await button(page, 'Ver detalhes').click();
  await confirm();
  await expect(confirmed).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(confirmed).toHaveCount(1);

  await page.getByRole('button', { name: 'Ver detalhes' }).filter({ visible: true }).last().click();
  await confirm();
  await expect(page.getByText('2 agendamentos')).toBeVisible();
  await expect(confirmed).toHaveCount(2);
  await button(page, 'Voltar').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
  await expect(page.getByText('Presença confirmada')).toHaveCount(2);
  const sent = (await sandbox.requests()).filter(({ path }) => path.endsWith('/confirm')).map(({ path }) => path);
  expect(sent).toEqual(['/v1/booked-flow/odonto/confirm', '/v2/booking-flow/surgery/confirm']);
});

test('whoever goes on from a presence that is still being confirmed is asked about the next one', async ({
  page,
  sandbox,
}) => {
  const answer = await holdAnswers(page, '**/v1/booked-flow/health/confirm');
  await openList(page, sandbox, [
    { kind: 'saude', minutes: 1500, code: '12' },
    { kind: 'exame', minutes: 1600, code: '14' },
  ]);
  const drawer = page.getByRole('dialog');
  const confirmed = page.getByText('Presença confirmada').filter({ visible: true });
  await button(page, 'Confirmar presença').click();
  await drawer.getByRole('button', { name: 'Confirmar presença' }).click();
  await expect(drawer.getByText('Confirmando sua presença')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(drawer).toHaveCount(0);
  await page.getByRole('button', { name: 'Confirmar presença' }).last().click();
  await expect(drawer.getByText('Confirmando sua presença')).toBeVisible();
  const question = drawer.getByText('Deseja confirmar sua presença no exame abaixo?');
  answer();
  await expect(confirmed).toHaveCount(1);
  await expect(question).toBeVisible();
  await drawer.getByRole('button', { name: 'Confirmar presença' }).click();
  await expect(confirmed).toHaveCount(2);
});

test('what the clinic cancels leaves its details, and what is known stays when a reload fails', async ({
  page,
  sandbox,
}) => {
  await page.clock.install();
  const exam: PlannedAppointment = { kind: 'exame', minutes: 4000, code: '14', number: 902 };
  await openList(page, sandbox, [{ kind: 'saude', minutes: 3000, code: '12', number: 901 }, exam]);
  await button(page, 'Ver detalhes').click();
  await expect(button(page, 'Remarcar')).toBeVisible();
  await sandbox.set({ appointments: { 'm1@example.com': [exam] } });
  await leaveFor(page, 10);
  await expect(page.getByText('Este agendamento não está mais marcado')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Remarcar' }).filter({ visible: true })).toHaveCount(0);
  await button(page, 'Fechar').click();
  await expect(page.getByText('1 agendamento', { exact: true })).toBeVisible();

  await button(page, 'Voltar').click();
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home', status: 500 }] });
  await page.evaluate(() => globalThis.app.goTo('My_Schedules_Navigator'));
  const failed = page.getByText('Não foi possível carregar as informações').filter({ visible: true });
  await expect(failed).toBeVisible();
  await expect(button(page, 'Ver detalhes')).toBeVisible();
});

test('a cancellation that nobody can confirm is not told as refused, and shows once the list is there again', async ({
  page,
  sandbox,
}) => {
  await openList(page, sandbox, [{ kind: 'saude', minutes: 3000, code: '25' }]);
  await button(page, 'Ver detalhes').click();
  await button(page, 'Cancelar').click();
  const path = '/v2/booking-flow/health/scheduled-appointments';
  await sandbox.set({
    answers: [
      { path, method: 'DELETE', lost: true },
      { path: '/v2/entry-flow/beneficiary/home', status: 500 },
    ],
  });
  await button(page, 'Confirmar cancelamento').click();
  await expect(page.getByText('Não recebemos a confirmação')).toBeVisible();
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home' }] });
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();
  await expect(page.getByText('Este agendamento não está mais marcado')).toBeVisible();
  await button(page, 'Fechar').click();
  await expect(page.getByText('Não há agendamentos')).toBeVisible();
  expect((await sandbox.requests()).filter((one) => one.method === 'DELETE')).toHaveLength(1);
});

test('what a switch hides, or what has begun, keeps its details', async ({ page, sandbox }) => {
  await page.clock.install();
  const surgery: PlannedAppointment = { kind: 'cirurgia', minutes: 8000, code: 'CIRURGIA DE CATARATA', number: 903 };
  await openList(page, sandbox, [{ kind: 'saude', minutes: -5, code: '25' }, surgery]);
  const renewed = async (wishes: Parameters<Sandbox['set']>[0]) => {
    await sandbox.set(wishes);
    const answer = page.waitForResponse((response) => response.url().includes('/v2/entry-flow/beneficiary/home'));
    await leaveFor(page, 1);
    await (await answer).finished();
  };
  await button(page, 'Ver detalhes').click();
  await renewed({ appointments: { 'm1@example.com': [surgery] } });
  await expect(button(page, 'Ver como chegar')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(page.getByText('1 agendamento', { exact: true })).toBeVisible();

  await button(page, 'Ver detalhes').click();
  await renewed({ toggles: { ADD__APP_FEATURE_BOOKING_SURGERY: false } });
  await expect(button(page, 'Cancelar cirurgia')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(page.getByText('Não há agendamentos')).toBeVisible();
});

test('a presence can be confirmed on a phone whose clock is ahead', async ({ page, sandbox }) => {
  await page.clock.install({ time: Date.now() + 26 * 3_600_000 });
  await openList(page, sandbox, [{ kind: 'saude', minutes: 24 * 60, code: '25' }]);
  await expect(button(page, 'Confirmar presença')).toBeVisible();
});

test('what the clinic changes while the member decides is told', async ({ page, sandbox }) => {
  await page.clock.install();
  const visit: PlannedAppointment = { kind: 'saude', minutes: 20 * 60, code: '12', number: 905 };
  await openList(page, sandbox, [visit]);
  const drawer = page.getByRole('dialog');
  const when = page.getByText(/ às \d\d:\d\d$/);
  await button(page, 'Confirmar presença').click();
  const before = await drawer.locator(when).innerText();
  await sandbox.set({ appointments: { 'm1@example.com': [{ ...visit, minutes: 25 * 60 }] } });
  await leaveFor(page, 1);
  await expect(drawer.locator(when)).not.toHaveText(before);
  await drawer.getByRole('button', { name: 'Fechar' }).click();
});

test('what the member has changed shows also when the list does not load again', async ({ page, sandbox }) => {
  await openList(page, sandbox, [
    { kind: 'saude', minutes: 1500, code: '12' },
    { kind: 'exame', minutes: 1600, code: '14' },
  ]);
  await button(page, 'Ver detalhes').click();
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home', status: 500 }] });
  await button(page, 'Confirmar presença').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar presença' }).click();
  await expect(page.getByText('Presença confirmada').filter({ visible: true })).toBeVisible();
  await button(page, 'Cancelar').click();
  await button(page, 'Confirmar cancelamento').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();
  await expect(page.getByText('1 agendamento', { exact: true })).toBeVisible();
  await expect(page.getByText('Não foi possível carregar as informações').filter({ visible: true })).toBeVisible();
});
