// From a specialty to the unit where the member will be seen.
import type { Page } from '@playwright/test';

import { button, enterHome, expect, openSpecialties, test, type Sandbox } from './app';

/** By the buttons of the units. */
const toBook = (page: Page) => page.getByRole('button', { name: /^Agendar, / }).filter({ visible: true });
const exact = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).filter({ visible: true });

async function chooseSpecialty(page: Page, name: string) {
  await enterHome(page);
  await openSpecialties(page);
  await page.getByPlaceholder('Buscar especialidade').fill(name);
  await exact(page, name).last().click();
}

/** For which unit the free days were asked for last. */
const askedUnit = async (sandbox: Sandbox) =>
  (await sandbox.requests()).findLast(({ path }) => path === '/v2/booking-flow/health/dates')?.query?.clinic_code;

test('the unit taken last is booked, near, farther away or by video', async ({ page, sandbox }) => {
  await chooseSpecialty(page, 'Clinico Geral');
  await button(page, 'Avançar').click();
  await button(page, 'Filtrar').click();
  await page.getByText('25km', { exact: true }).click();
  await button(page, 'Aplicar').click();
  await expect(page.getByText('02 unidades em até 25km da área selecionada')).toBeVisible();
  await toBook(page).last().click();
  await expect(page.getByText('Selecionar horário')).toBeVisible();
  await expect.poll(() => askedUnit(sandbox)).toBe('102');

  await button(page, 'Voltar').click();
  await button(page, 'Atendimento por vídeo').click();
  await expect(page.getByText('Etapa 3 de 4')).toBeVisible();
  await expect.poll(() => askedUnit(sandbox)).toBe('127304670');

  // Another specialty is that of a visit again.
  await button(page, 'Resumo do agendamento').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Alterar' }).click();
  await expect(page.getByText('Deseja continuar?')).toBeVisible();
  await button(page, 'Confirmar').click();
  await page.getByPlaceholder('Buscar especialidade').fill('Cardiologia');
  await expect(exact(page, 'Cardiologia')).toBeVisible();
  await page.getByPlaceholder('Buscar especialidade').fill('Clinico Geral');
  await exact(page, 'Clinico Geral').last().click();
  await button(page, 'Avançar').click();
  await button(page, 'Atendimento por vídeo').click();

  // Back at the visits nothing is left of the video.
  await button(page, 'Voltar').click();
  await toBook(page).first().click();
  await expect(page.getByText('Etapa 5 de 6')).toBeVisible();
  await expect.poll(() => askedUnit(sandbox)).toBe('101');
});

test('the list of specialties stands where it was left, and a card chooses beside its description', async ({
  page,
}) => {
  await enterHome(page);
  await openSpecialties(page);
  const described = button(page, /Saber mais/);
  const { x, y, width, height } = (await described.boundingBox())!;
  await described.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.mouse.click(x + width + 30, y + height / 2);
  const neighbourhoods = page.getByText('Selecionar bairro');
  await expect(neighbourhoods).toBeVisible();
  await button(page, 'Voltar').click();

  // The rows are drawn as the list is scrolled.
  const far = button(page, 'Neurologia');
  await expect(async () => {
    await page.getByText('Gastroenterologia').last().scrollIntoViewIfNeeded();
    await expect(far).toBeVisible({ timeout: 500 });
  }).toPass();
  await far.click();
  await expect(neighbourhoods).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(far).toBeInViewport();
});

test('who comes too soon for another session reads it', async ({ page }) => {
  await chooseSpecialty(page, 'Psicoterapia Infantil');
  const notice = page.getByRole('dialog').filter({ hasText: 'intervalo de pelo menos 7 dias' });
  await notice.getByRole('button', { name: 'Entendi' }).click();
  await expect(notice).toHaveCount(0);
});

test('who goes back while a specialty is checked stays there', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: '/v1/booking-flow/health/speciality/authorization', delay: 1500 }] });
  await chooseSpecialty(page, 'Dermatologia');
  await button(page, 'Voltar').click();
  await expect(button(page, 'Escolher local')).toBeVisible();
  await page.waitForTimeout(2000);
  await expect(button(page, 'Escolher local')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test("whoever wants to join their city's programme reads that it failed", async ({ page, sandbox }) => {
  await chooseSpecialty(page, 'Ginecologia e Obstetrícia');
  await button(page, 'Sim, estou grávida').click();
  const join = button(page, 'Quero me inscrever');
  await sandbox.set({ answers: [{ path: '/v1/albenira/accept-program', status: 500, times: 1 }] });
  await join.click();
  await expect(page.getByText('Não foi possível concluir a inscrição')).toBeVisible();
  await button(page, 'Tentar novamente').click();
  await join.click();
  await expect(page.getByText('Sua inscrição foi enviada')).toBeVisible();
});

test('units that could not be looked for are no reason to wait in the queue', async ({ page, sandbox }) => {
  await chooseSpecialty(page, 'Oftalmologia');
  const path = '/v2/booking-flow/health/provider-location';
  await sandbox.set({ answers: [{ path, status: 503, times: 1 }] });
  await button(page, 'Avançar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
  await expect(page.getByText('Não foi possível carregar as unidades')).toBeVisible();
  await expect(button(page, 'Solicitar agendamento')).toHaveCount(0);
  await button(page, 'Tentar novamente').click();
  await expect(button(page, 'Solicitar agendamento')).toBeVisible();
});

test('a mistyped name is no reason to wait in the queue, as long as there are units', async ({ page, sandbox }) => {
  const body = { permiteRegistro: true, jaExisteSolicitacao: false };
  await sandbox.set({ answers: [{ path: '/v1/booking-flow/health/queue-permission', status: 200, body }] });
  await chooseSpecialty(page, 'Cardiologia');
  await button(page, 'Avançar').click();
  await button(page, 'Filtrar').click();
  await page.getByText('50km', { exact: true }).click();
  await button(page, 'Aplicar').click();
  const search = page.getByPlaceholder('Buscar unidade');
  const queue = button(page, 'Solicitar agendamento');
  await search.fill('Caucaiaa');
  await expect(page.getByText('para a sua busca')).toBeVisible();
  await expect(queue).toHaveCount(0);

  await button(page, 'Voltar').click();
  await button(page, 'Voltar').click();
  await page.getByPlaceholder('Buscar especialidade').fill('Oftalmologia');
  await exact(page, 'Oftalmologia').last().click();
  await button(page, 'Avançar').click();
  await search.fill('Caucaiaa');
  await expect(queue).toBeVisible();
});

test('whoever types another name over the chosen one never books the first one under it', async ({ page }) => {
  await chooseSpecialty(page, 'Cardiologia');
  await button(page, 'Avançar').click();
  await toBook(page).first().click();

  const search = page.getByPlaceholder('Buscar profissional');
  await search.fill('helena');
  await button(page, /Helena/).click();
  await expect(button(page, '08:00')).toBeVisible();
  await search.fill('tiago');
  await button(page, /Tiago/).click();
  await button(page, '09:20').click();
  await expect(page.getByText('Revisar agendamento')).toBeVisible();
  await expect(page.getByText('Dr. Tiago Monteiro Albano').filter({ visible: true }).first()).toBeVisible();
});

test('an exam that the city does not list is looked for in another one', async ({ page }) => {
  await enterHome(page);
  await openSpecialties(page, 'Agendar exame');
  await page.getByPlaceholder('Buscar exame').fill('Polissonografia');
  await button(page, 'Alterar local').click();
  await button(page, /^Ceará$/).click();
  await expect(button(page, /^Fortaleza$/)).toBeVisible();
});

test('whoever wants another place in the review begins again at the options where they chose it', async ({ page }) => {
  const options = page.getByText('Revise os dados antes de prosseguir').filter({ visible: true });
  const goOn = async () => {
    await button(page, 'Confirmar seleção').click();
    await button(page, 'Confirmar e continuar').click();
    await exact(page, 'Odontologia Clinica').first().click();
  };
  await enterHome(page, 'm6');
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await button(page, /Selecionar local/i).click();
  await button(page, /^Ceará$/).click();
  await button(page, /^Fortaleza$/).click();
  await goOn();
  await button(page, 'Avançar').click();
  await toBook(page).first().click();
  await button(page, /^\d\d:\d\d/).click();
  await button(page, /^Alterar.*Local/).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar' }).click();
  await button(page, /^Fortaleza/).click();
  await expect(options).toBeVisible();
  await goOn();
  await expect(page.getByText('Selecionar bairro').filter({ visible: true })).toBeVisible();
});

test('the place of an appointment is that of its unit, not where the search began', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -3.7319, longitude: -38.5267 });
  await enterHome(page);
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Agendar consulta' }).click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, 'Próximo a mim').click();
  await exact(page, 'Cardiologia').click();
  await button(page, 'Agendar, Centro do Coração Caucaia').click();
  await button(page, /^09:20/).click();
  const isIn = (city: string) => page.getByText(city, { exact: true }).filter({ visible: true });
  await expect(isIn('Caucaia')).toBeVisible();
  await button(page, 'Confirmar agendamento').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
  await button(page, 'Fechar').click();
  await expect(isIn('Caucaia')).toBeVisible();
  await expect(isIn('Fortaleza')).toHaveCount(0);
  // There it is also moved.
  await button(page, 'Ver meus agendamentos').click();
  await button(page, 'Entendi').click();
  await button(page, /^Ver detalhes, Cardiologia/).click();
  await button(page, 'Remarcar').click();
  await button(page, 'Avançar').click();
  await expect(button(page, 'Agendar, Centro do Coração Caucaia')).toBeVisible();
});
