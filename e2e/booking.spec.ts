// From the wish to book to the appointment in the member's list: made once, moved, and found when its answer got lost.
import type { Page } from '@playwright/test';

import { button, enterAs, enterHome, expect, goTo, holdAnswers, leaveFor, test, unsaid, type Sandbox } from './app';

interface Wish {
  kind: string;
  name: string;
  isRemote?: boolean;
}
const consultation: Wish = { kind: 'Agendar consulta', name: 'Clinico Geral' };

const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const hours = (page: Page) => page.getByRole('button', { name: /^\d\d:\d\d/ }).filter({ visible: true });

/** At the first unit, up to the review; gives the line that tells when it is. */
async function chooseHour(page: Page, at = 0): Promise<string> {
  await hours(page).nth(at).click();
  await expect(page.getByText('Revisar agendamento')).toBeVisible();
  return (
    (await page
      .getByText(/às \d\d:\d\d$/)
      .filter({ visible: true })
      .first()
      .textContent()) ?? ''
  );
}

async function chooseUnit(page: Page) {
  await button(page, 'Avançar').click();
  await button(page, /^Agendar/).click();
}

async function chooseCare(page: Page, { kind, name, isRemote }: Wish) {
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await page.getByRole('dialog').getByRole('button', { name: kind }).click();
  await button(page, 'Confirmar e continuar').click();
  if (!isRemote) {
    await button(page, 'Escolher local').click();
    await button(page, 'Ceará').click();
    await button(page, /^Fortaleza$/).click();
  }
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).first().click();
}

async function chooseExam(page: Page, wish: Wish) {
  await chooseCare(page, wish);
  await page.getByText('Li as orientações e quero agendar').click();
  await button(page, 'Continuar').click();
}

async function walkToReview(page: Page, wish: Wish): Promise<string> {
  const { kind, isRemote } = wish;
  await (kind === 'Agendar exame' ? chooseExam : chooseCare)(page, wish);
  if (!isRemote) await chooseUnit(page);
  return chooseHour(page);
}

async function readAppointments(page: Page) {
  await button(page, 'Ver meus agendamentos').click();
  await button(page, 'Entendi').click();
}

/** Somebody else has the hour by now. */
const taken = { status: 422, body: { notifications: [{ message: 'Horário indisponível. (002)' }] } };

/** The times that a booking or a move was sent. */
const sent = async (sandbox: Sandbox) =>
  (await sandbox.requests()).filter(
    ({ method, path }) => method !== 'GET' && /\/(book|reschedule|scheduled-appointments)$/.test(path),
  );

/** From the news that it is booked past the question how that went. */
async function closeDone(page: Page) {
  await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
  await expect(page.getByText('Como foi agendar')).toBeVisible();
  await button(page, 'Fechar').click();
  await expect(page.getByRole('heading', { name: 'Confirmação' })).toBeFocused();
}

for (const wish of [
  consultation,
  { kind: 'Agendar teleconsulta', name: 'Clinico Geral', isRemote: true },
  { kind: 'Agendar dentista', name: 'Odontologia Clinica' },
  { kind: 'Agendar exame', name: 'Hemograma Completo' },
]) {
  test(`${wish.kind}: once, however often it is confirmed, and there is no way back to that`, async ({
    page,
    sandbox,
  }) => {
    await enterHome(page);
    const when = await walkToReview(page, wish);
    await button(page, 'Confirmar agendamento').dblclick();
    const done = page.getByRole('dialog');
    await expect(done.getByText('Protocolo de agendamento')).toBeVisible();
    await closeDone(page);
    await expect(shown(page, when)).toBeVisible();

    await readAppointments(page);
    await expect(shown(page, when)).toBeVisible();
    // A browser remembers more than a phone: what it goes back to is another booking, from its start.
    await page.goBack();
    await expect(page.getByText(/Etapa 1 de|Consulta sem sair de casa|Selecionar especialidade/)).toBeVisible();
    expect(await sent(sandbox)).toHaveLength(1);
  });
}

test('whoever leaves while another person is being chosen books for themselves', async ({ page, sandbox }) => {
  await enterAs(page, 'm2', /Renata/);
  await goTo(page, 'AccountOptions');
  await button(page, 'Alterar beneficiário').click();
  const choice = '**/v1/entry-flow/beneficiary';
  const answerNow = await holdAnswers(page, choice, { method: 'POST' });
  const asked = page.waitForRequest(choice);
  await button(page, /^Carla/).click();
  const late = (await asked).response();
  await page.goBack();
  await button(page, 'Voltar').click();
  answerNow();
  await late;
  await walkToReview(page, consultation);
  await button(page, 'Confirmar agendamento').click();
  await closeDone(page);
  expect((await sent(sandbox)).map(({ body }) => body)).toEqual([expect.objectContaining({ email: 'm2@example.com' })]);
});

test('an appointment that is moved is still one, at its new hour', async ({ page, sandbox }) => {
  await sandbox.set({
    appointments: { 'm1@example.com': [{ kind: 'saude', code: '25', minutes: 60 * 24 * 9 }] },
  });
  await enterHome(page);
  await page.evaluate(() => app.goTo('My_Schedules_Navigator'));
  await button(page, 'Ver detalhes').click();
  await button(page, 'Remarcar').click();
  await chooseUnit(page);
  // Where it can be was asked before the booking opened.
  const paths = (await sandbox.requests()).map(({ path }) => path);
  expect(paths.filter((path) => path.endsWith('/districts'))).toHaveLength(1);
  // Given up half-way, nothing has changed.
  await button(page, 'Fechar').click();
  await button(page, 'Confirmar').click();
  await button(page, 'Remarcar').click();
  await chooseUnit(page);
  const when = await chooseHour(page, 1);
  // Refused once, it is still a move.
  const path = '/v2/booking-flow/health/scheduled-appointments';
  await sandbox.set({ answers: [{ path, method: 'PUT', status: 422, times: 1 }] });
  await button(page, 'Confirmar agendamento').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await button(page, 'Confirmar agendamento').click();
  await closeDone(page);
  await button(page, 'Ver meus agendamentos').click();
  await expect(shown(page, when)).toBeVisible();
  await expect(page.getByText('1 agendamento', { exact: true })).toBeVisible();
  expect((await sent(sandbox)).map(({ method }) => method)).toEqual(['PUT', 'PUT']);
});

test("a dentist's appointment that is moved is confirmed with the neighbourhood of its new unit", async ({
  page,
  sandbox,
}) => {
  await sandbox.set({
    appointments: { 'm1@example.com': [{ kind: 'odonto', code: '522', minutes: 60 * 24 * 9 }] },
  });
  await enterHome(page);
  await goTo(page, 'My_Schedules_Navigator');
  await button(page, 'Ver detalhes').click();
  await expect(shown(page, 'Meireles, Fortaleza')).toBeVisible();
  await button(page, 'Remarcar').click();
  await button(page, 'Avançar').click();
  await button(page, 'Agendar, Clínica São Lucas').click();
  await chooseHour(page);
  await button(page, 'Confirmar agendamento').click();
  await closeDone(page);
  await expect(page.getByText('Aldeota', { exact: true }).filter({ visible: true })).toBeVisible();
});

test('an exam is moved too, and a dialog tells while it is looked for', async ({ page, sandbox }) => {
  await sandbox.set({
    appointments: { 'm1@example.com': [{ kind: 'exame', code: '14', minutes: 60 * 24 * 9 }] },
  });
  await enterHome(page);
  await page.evaluate(() => app.goTo('My_Schedules_Navigator'));
  await button(page, 'Ver detalhes').click();
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  await page.route('**/exams/exam-type-location?*', async (route) => {
    await held;
    await route.continue();
  });
  await button(page, 'Remarcar').click();
  await expect(page.getByText('Buscando o exame para remarcar...')).toBeVisible();
  answer();
  await expect(page.getByText('Buscando o exame para remarcar...')).toBeHidden();
  await chooseUnit(page);
  const when = await chooseHour(page, 1);
  await button(page, 'Confirmar agendamento').click();
  await closeDone(page);
  await button(page, 'Ver meus agendamentos').click();
  await expect(shown(page, when)).toBeVisible();
  await expect(page.getByText('1 agendamento', { exact: true })).toBeVisible();
});

test("an exam's password is told when it is wrong; once it is right, a move goes on as one", async ({
  page,
  sandbox,
}) => {
  await sandbox.set({
    appointments: { 'm1@example.com': [{ kind: 'exame', code: '15', minutes: 60 * 24 * 9, number: 77 }] },
  });
  await enterHome(page);
  const exam = { cdTipoExame: 15, dsTipoExame: 'RESSONANCIA MAGNETICA DE JOELHO' };
  const district = { cdUf: 'CE', nmCidade: 'FORTALEZA', byManual: true };
  const opening = { step: 'examPassword', scheduleData: { codeSchedule: '77', exam, district } };
  await goTo(page, 'ScheduleExamNavigator', undefined, { schedulingType: 'EXAM' }, opening);
  const password = page.getByLabel('Senha ou pré-senha');
  await password.fill('111111');
  await button(page, 'Validar senha').click();
  const told = page.getByRole('dialog', { name: 'Senha inválida' });
  await told.getByRole('button', { name: 'Fechar' }).last().click();
  await password.fill('7654321');
  await button(page, 'Validar senha').click();
  await button(page, /^Agendar/).click();
  await chooseHour(page);
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect((await sent(sandbox)).map(({ path }) => path)).toEqual(['/v1/booked-flow/exams/reschedule']);
});

test('an appointment of the same specialty can be looked at, and is then replaced', async ({ page, sandbox }) => {
  await enterHome(page);
  await chooseCare(page, { ...consultation, name: 'Endocrinologia' });
  await button(page, 'Ver detalhes').click();
  await expect(page.getByText('Detalhes do agendamento')).toBeVisible();
  await expect(shown(page, 'Endocrinologia')).toBeVisible();
  // Nobody can tell whether it is still there.
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home', status: 500 }] });
  await button(page, 'Voltar').click();
  await button(page, 'Substituir consulta').click();
  await chooseUnit(page);
  await chooseHour(page, 1);
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect((await sent(sandbox)).map(({ method }) => method)).toEqual(['PUT']);
});

test('an appointment that is cancelled from within the booking gives way to a new one', async ({ page, sandbox }) => {
  await enterHome(page);
  await chooseCare(page, { ...consultation, name: 'Endocrinologia' });
  await button(page, 'Ver detalhes').click();
  await button(page, 'Cancelar').click();
  await button(page, 'Confirmar cancelamento').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();
  await button(page, 'Endocrinologia').click();
  await chooseUnit(page);
  const when = await chooseHour(page, 1);
  await button(page, 'Confirmar agendamento').click();
  await closeDone(page);
  await button(page, 'Ver meus agendamentos').click();
  await expect(shown(page, when)).toBeVisible();
  expect((await sent(sandbox)).map(({ method }) => method)).toEqual(['DELETE', 'POST']);
});

const freeHours = '/v2/booking-flow/health/providers';
const freeDays = (page: Page) =>
  page.getByRole('heading', { name: /^(Segunda|Terça|Quarta|Quinta|Sexta|Sábado|Domingo)/ });

test('free hours: a failure is told, and a professional shows every day', async ({ page, sandbox }) => {
  const path = freeHours;
  const days = freeDays(page);
  await enterHome(page);
  await sandbox.set({ answers: [{ path, status: 500 }] });
  await chooseCare(page, consultation);
  await chooseUnit(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByText('Não foi possível carregar os horários')).toBeVisible();
  // Where one day fails, the others would pass for the nearest.
  await sandbox.set({ answers: [{ path, status: 500, times: 1 }, { path }] });
  await button(page, 'Tentar novamente').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Tentar novamente').click();
  await expect(days).toHaveCount(3);

  await page.getByPlaceholder('Buscar profissional').click();
  await button(page, 'Dr. Paulo Afonso Linhares').click();
  await expect(days).toHaveCount(5);

  // They may have no morning before the fourth day.
  await sandbox.set({ answers: [{ path, status: 204, times: 3 }, { path }] });
  await button(page, 'Filtrar').click();
  await page.getByRole('radio', { name: 'Manhã' }).click();
  await button(page, 'Aplicar').click();
  await expect(days).toHaveCount(2);
});

test('an hour that was refused is offered no more', async ({ page, sandbox }) => {
  await enterHome(page);
  await walkToReview(page, consultation);
  const providers = [{ code: '11', name: 'PAULO LINHARES', availableTimes: ['2027-01-05T09:15:00-03:00'] }];
  await sandbox.set({
    answers: [
      { path: '/v2/booking-flow/health/scheduled-appointments', method: 'POST', ...taken },
      { path: freeHours, body: { content: { providers: [] } }, times: 1 },
      { path: freeHours, body: { content: { providers } } },
    ],
  });
  await button(page, 'Confirmar agendamento').click();
  await button(page, 'Escolher outro horário').click();
  await expect(hours(page)).toHaveText(['09:15', '09:15']);
  // The day that is full by now is there, too.
  await expect(freeDays(page)).toHaveCount(3);
});

test('how to prepare for an exam stands in the review, also where the list of exams leaves it out', async ({
  page,
}) => {
  await page.route('**/exams/exam-type-location?*', async (route) => {
    const { tiposExames } = await (await route.fetch()).json();
    await route.fulfill({ json: { tiposExames: tiposExames.map((exam: object) => ({ ...exam, flPreparo: null })) } });
  });
  await enterHome(page);
  await walkToReview(page, { kind: 'Agendar exame', name: 'Glicemia de Jejum' });
  await button(page, 'Ler orientações').click();
  await expect(page.getByRole('dialog').getByText(/jejum de/i)).toBeVisible();
});

test('where the nearest days are full, the calendar leads to the others', async ({ page, sandbox }) => {
  const days = Array.from({ length: 60 }, (_, day) => new Date(Date.now() + (day + 1) * 86_400_000));
  const path = '/v1/booking-flow/exams/available-times';
  const dates = { path: '/v1/booking-flow/exams/dates', body: days.map((day) => day.toLocaleDateString('pt-BR')) };
  await sandbox.set({ answers: [dates, { path, status: 204 }] });
  await enterHome(page);
  await chooseExam(page, { kind: 'Agendar exame', name: 'Hemograma Completo' });
  await chooseUnit(page);
  await expect(page.getByText('Nenhum resultado encontrado para os filtros aplicados')).toBeVisible();
  expect((await sandbox.requests()).filter((request) => request.path === path)).toHaveLength(3);
  await button(page, 'Datas mais próximas').click();
  const horariosDisponiveis = [
    { cdPrestadorFisico: 8001, nmPrestadorFisico: 'EQUIPE', horariosDisponiveis: ['19:00'] },
  ];
  await sandbox.set({ answers: [dates, { path, body: { horariosDisponiveis } }] });
  await page
    .getByRole('button', { name: /^\S+, \d\d\/\d\d\/\d{4}$/, disabled: false })
    .last()
    .click();
  await button(page, 'Aplicar').click();
  await expect(hours(page)).toHaveText(['19:00']);
});

test('the hours that were free yesterday are not offered today', async ({ page, sandbox }) => {
  await enterHome(page);
  await chooseCare(page, consultation);
  await chooseUnit(page);
  await expect(hours(page).first()).toBeVisible();
  const providers = [{ code: '11', name: 'PAULO LINHARES', availableTimes: ['2027-01-05T09:15:00-03:00'] }];
  await sandbox.set({
    answers: [{ path: '/v2/booking-flow/health/providers', status: 200, body: { content: { providers } } }],
  });
  await leaveFor(page, 24);
  await expect(hours(page)).toHaveText(['09:15', '09:15', '09:15']);
});

test('what was not booked is never told as booked', async ({ page, sandbox }) => {
  const path = '/v2/booking-flow/health/scheduled-appointments';
  await enterHome(page);
  await walkToReview(page, consultation);
  for (const [answer, told] of [
    [unsaid.failure, 'Não foi possível concluir o agendamento'],
    [unsaid.empty, 'Não recebemos a confirmação'],
    [unsaid.page, 'Não recebemos a confirmação'],
    [unsaid.gateway, 'Não recebemos a confirmação'],
    // Somebody else has taken the hour: what got no answer isn't among the member's appointments.
    [taken, 'Este horário não está mais disponível'],
  ] as const) {
    await sandbox.set({ answers: [{ path, method: 'POST', ...answer, times: 1 }] });
    await button(page, 'Confirmar agendamento').click();
    await expect(page.getByText(told)).toBeVisible();
    await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();
    await expect(page.getByText(told)).toBeHidden();
  }
  // The hour is still chosen: another try needs nothing more.
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(6);
});

test('a booking that went through is told, although the back end says that it failed', async ({ page, sandbox }) => {
  await enterHome(page);
  await walkToReview(page, consultation);
  await page.route('**/v2/booking-flow/health/scheduled-appointments', async (route) => {
    await route.fetch();
    await route.fulfill({ status: 500 });
  });
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Sua consulta foi agendada')).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(1);
});

test('what is still being checked can be left, and is not sent then', async ({ page, sandbox }) => {
  const path = '/v1/booking-flow/health/open-scheduling';
  await enterHome(page);
  await walkToReview(page, consultation);
  for (const leave of [
    () => page.goBack(),
    // A question above the review is a second thought, too.
    () => button(page, 'Fechar').click(),
  ]) {
    await sandbox.set({ answers: [{ path, delay: 1500, times: 1 }] });
    const answered = page.waitForResponse(`**${path}*`);
    await button(page, 'Confirmar agendamento').click();
    await leave();
    await answered;
    await page.waitForTimeout(500);
    expect(await sent(sandbox)).toEqual([]);
    if (await hours(page).first().isVisible()) await chooseHour(page);
  }
  await page.getByRole('dialog').getByRole('button', { name: 'Voltar' }).click();
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(1);
});

test('a booking that is left while it is being sent shows where the member is by then', async ({ page, sandbox }) => {
  await enterHome(page);
  const when = await walkToReview(page, consultation);
  await sandbox.set({
    answers: [{ path: '/v2/booking-flow/health/scheduled-appointments', method: 'POST', delay: 4000 }],
  });
  await button(page, 'Confirmar agendamento').click();
  await expect(shown(page, 'Carregando...')).toBeVisible();
  await page.evaluate(() => app.goTo('StartNavigator'));
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
  await expect.poll(async () => (await sent(sandbox)).length).toBe(1);
  await page.evaluate(() => app.goTo('My_Schedules_Navigator'));
  await expect(shown(page, when)).toBeVisible();
  await expect(page.getByText('Sua consulta foi agendada')).toHaveCount(0);
});

test('who goes back while a booking is being sent reads that it is made, and makes no second one', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  const when = await walkToReview(page, consultation);
  const path = '/v2/booking-flow/health/scheduled-appointments';
  const answerNow = await holdAnswers(page, `**${path}`);
  await button(page, 'Confirmar agendamento').click();
  await expect(shown(page, 'Carregando...')).toBeVisible();
  await expect(button(page, 'Fechar')).toHaveCount(0);
  await button(page, 'Voltar').click();
  await hours(page).nth(2).click();
  await expect(shown(page, 'Carregando...')).toBeVisible();
  answerNow();
  await closeDone(page);
  await expect(shown(page, when)).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(1);
});

test('a phone whose clock is ahead books all the same', async ({ page, sandbox }) => {
  await page.clock.install({ time: Date.now() + 30 * 24 * 3_600_000 });
  await enterHome(page);
  await walkToReview(page, consultation);
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(1);
});

test('an appointment that was made without an answer is found before it is sent once more', async ({
  page,
  sandbox,
}) => {
  const list = '/v2/entry-flow/beneficiary/home';
  await enterHome(page);
  const when = await walkToReview(page, consultation);
  await sandbox.set({
    answers: [
      { path: '/v2/booking-flow/health/scheduled-appointments', method: 'POST', lost: true, times: 1 },
      { path: list, status: 500 },
    ],
  });
  await button(page, 'Confirmar agendamento').click();
  const told = page.getByRole('dialog').filter({ hasText: 'Não recebemos a confirmação' });
  await told.getByRole('button', { name: 'Fechar' }).last().click();
  await expect(told).toBeHidden();
  // Sent again, it is refused: the hour is taken, by themselves.
  await button(page, 'Confirmar agendamento').click();
  await expect(told).toBeVisible();
  await sandbox.set({ answers: [{ path: list }] });
  await readAppointments(page);
  await expect(shown(page, when)).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Sua consulta foi agendada')).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(2);
});

test('while nobody can tell what became of a booking, it can be sent again', async ({ page, sandbox }) => {
  const path = '/v2/booking-flow/health/scheduled-appointments';
  await enterHome(page);
  await walkToReview(page, consultation);
  await sandbox.set({
    answers: [
      { path, method: 'POST', ...unsaid.gateway, times: 1 },
      { path: '/v2/entry-flow/beneficiary/home', status: 500 },
    ],
  });
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByText('Não recebemos a confirmação')).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect(await sent(sandbox)).toHaveLength(2);
});

test('contacts that did not come at first still go along with the booking', async ({ page, sandbox }) => {
  const contacts = '/v2/beneficiary/contacts';
  await sandbox.set({ answers: [{ path: contacts, status: 500 }] });
  await enterHome(page);
  await chooseCare(page, { kind: 'Agendar teleconsulta', name: 'Clinico Geral', isRemote: true });
  await expect(hours(page).first()).toBeVisible();
  await sandbox.set({ answers: [{ path: contacts }] });
  await chooseHour(page);
  await expect(shown(page, '(85) 98123-0037')).toBeVisible();
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  expect((await sent(sandbox)).map(({ body }) => body)).toMatchObject([{ cellPhoneNumber: '85981230037' }]);
});

test('a half-done booking begins anew for the beneficiary who is chosen above it', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -3.7319, longitude: -38.5267 });
  await enterAs(page, 'm2', /Renata/);
  await walkToReview(page, { ...consultation, name: 'Angiologia' });
  await page.evaluate(() => app.goTo('MedicalGuideNavigator'));
  await button(page, 'Próximo a mim').click();
  await page.getByRole('radio', { name: 'Exames, procedimentos e terapias' }).click();
  await button(page, /^Buscar$/).click();
  await button(page, 'Agendar').click();
  await button(page, 'Trocar plano e beneficiário').click();
  await button(page, /^Tomás/).click();
  for (const before of ['Resultados da busca', 'Tipo de serviço', 'Locais favoritos']) {
    await expect(shown(page, before)).toBeVisible();
    await button(page, 'Voltar').click();
  }
  await button(page, 'Angiologia').click();
  await chooseUnit(page);
  await chooseHour(page);
  await expect(shown(page, 'Tomás Félix Barroso')).toBeVisible();
});
