import type { Page } from '@playwright/test';

import { button, enter, enterHome, expect, test } from './app';

/** From the tab to the list of specialties, in a city picked by hand; the one picked last takes a single press. */
async function openSpecialties(page: Page, places = ['Ceará', 'Fortaleza']) {
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await expect(page.getByText('O que você quer agendar?')).toBeVisible();
  await page.getByRole('button', { name: 'Agendar consulta' }).last().click();
  await button(page, 'Confirmar e continuar').click();
  await page.getByText('Escolher local').click();
  for (const name of places) await page.getByText(name, { exact: true }).visible().first().click();
  await expect(page.getByRole('heading', { name: 'Selecionar especialidade' })).toBeVisible();
}
async function choose(page: Page, specialty: string) {
  await page.getByPlaceholder('Buscar').filter({ visible: true }).fill(specialty);
  await page.getByText(specialty).visible().first().click();
}
const headache = (page: Page) => choose(page, 'Dor de Cabeca Cefaleia');
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

test('the chat before a booking leads to a consultation, a teleconsultation or an appointment to replace', async ({
  page,
}) => {
  await enterHome(page);
  await openSpecialties(page);

  await headache(page);
  await expect(page.getByText('Olá, Marina.')).toBeVisible();
  await button(page, 'Primeira consulta').click();
  await button(page, 'Sim').click();
  await expect(heading(page, /bairro/i)).toBeVisible();
  // The way back leads to before the questions.
  await page.goBack();
  await expect(heading(page, 'Selecionar especialidade')).toBeVisible();

  await headache(page);
  await button(page, 'Retorno').click();
  await expect(heading(page, 'Selecionar horário')).toBeVisible();
  await button(page, 'Voltar').click();

  await headache(page);
  await button(page, 'Trato a tireoide').click();
  await expect(page.getByText('Já existe uma consulta agendada nesta especialidade.')).toBeVisible();
  await button(page, 'Substituir agendamento').click();
  await expect(heading(page, /bairro/i)).toBeVisible();
});

test('after a teleconsultation that the chat led to, another specialty is booked in the place of the member', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await openSpecialties(page, ['São Paulo', 'Campinas']);
  await headache(page);
  await button(page, 'Retorno').click();
  await button(page, /^\d\d:\d\d/).click();
  await button(page, /^Alterar.*Especialidade/).click();
  await button(page, 'Confirmar').click();
  await choose(page, 'Angiologia');
  await button(page, 'Avançar').click();
  await button(page, /^Agendar/).click();
  await button(page, /^\d\d:\d\d/).click();
  await button(page, 'Confirmar agendamento').click();
  await expect(page.getByRole('dialog').getByText('Protocolo de agendamento')).toBeVisible();
  const booked = (await sandbox.requests()).filter(
    ({ method, path }) => method === 'POST' && path.endsWith('/scheduled-appointments'),
  );
  // The one unit of Campinas.
  expect(booked.map(({ body }) => (body as { clinicCode: string }).clinicCode)).toEqual(['104']);
});

test('a turn that fails can be tried again; whoever leaves is not pulled along', async ({ page, sandbox }) => {
  await enterHome(page);
  await openSpecialties(page);
  await headache(page);
  const chat = '/v1/booking/smartschedule/scheduler-script/chat';
  await button(page, 'Outro motivo').click();
  await expect(page.getByText('O que traz você até aqui?')).toHaveCount(2);
  await sandbox.set({ answers: [{ path: chat, status: 500, times: 1 }] });
  await button(page, 'Primeira consulta').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Sim').click();
  await expect(page.getByText('Vamos escolher o local e o horário.')).toBeVisible();
  await page.goBack();
  await expect(heading(page, 'Selecionar especialidade')).toBeVisible();
  await page.waitForTimeout(2500);
  await expect(heading(page, 'Selecionar especialidade')).toBeVisible();
  const said = (await sandbox.requests()).filter(({ path }) => path === chat).map(({ body }) => body);
  expect(said.map((body) => (body as { message: string }).message)).toEqual([
    'Quais são as opções?',
    'Outro motivo',
    'Primeira consulta',
    'Primeira consulta',
    'Sim',
  ]);

  // The way back is no answer.
  await headache(page);
  await button(page, 'Outro motivo').click();
  await page.getByRole('log').getByRole('button', { name: 'Voltar' }).click();
  await expect(heading(page, 'Selecionar especialidade')).toBeVisible();

  await headache(page);
  await button(page, 'Primeira consulta').click();
  await sandbox.set({ answers: [{ path: '/v1/chat-flow/chat', status: 500, times: 1 }] });
  await button(page, 'Falar com atendimento online').click();
  const support = page.waitForEvent('popup');
  await button(page, 'Tentar novamente').click();
  await support;
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('a tree of questions has the same ends, and can be left by an answer', async ({ page, sandbox }) => {
  const toggles = { ADD__APP_FEATURE_SCHEDULE_SCRIPT_UF_SP: true, ADD__APP_FEATURE_SCHEDULE_SCRIPT_V2: false };
  await sandbox.set({ toggles });
  await enter(page, 'm2');
  await button(page, /Renata/).click();
  await button(page, 'Confirmar').click();
  await openSpecialties(page, ['São Paulo', 'Campinas']);

  // The third try still gets an answer.
  await sandbox.set({ answers: [{ path: '/v1/booking-flow/health/speciality-question', status: 500, times: 2 }] });
  await choose(page, 'Ortopedia e Traumatologia');
  await expect(page.getByText('queda ou fratura')).toBeVisible();
  await button(page, 'Prefiro sair').click();
  await expect(heading(page, 'Selecionar especialidade')).toBeVisible();

  await choose(page, 'Ortopedia e Traumatologia');
  await button(page, 'Depois de um esforço').click();
  await button(page, 'Em consultório').click();
  await expect(page.getByText('Vamos agendar sua consulta de Ortopedia')).toBeVisible();
  await expect(heading(page, /bairro/i)).toBeVisible();
});

test('who finds no appointment asks to be called, once', async ({ page, sandbox }) => {
  await enterHome(page);
  await openSpecialties(page);
  await choose(page, 'Otorrinolaringologia');
  await button(page, 'Solicitar agendamento').click();
  const queue = '/v1/booking-flow/health/entry-queue';
  await sandbox.set({ answers: [{ path: queue, status: 500, times: 1 }] });
  await button(page, 'Confirmar solicitação').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Confirmar solicitação').click();
  await expect(page.getByText('Solicitação enviada')).toBeVisible();
  await button(page, 'Ver protocolos').click();
  await button(page, 'Entendi').click();
  await expect(page.getByText('6 resultados encontrados')).toBeVisible();

  await button(page, 'Voltar').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
  await openSpecialties(page, ['Fortaleza']);
  await choose(page, 'Otorrinolaringologia');
  await button(page, 'Solicitar agendamento').click();
  await expect(page.getByText('Já existe uma solicitação')).toBeVisible();
});

test('nobody asks to be called without a number, as long as their contacts do not come', async ({ page, sandbox }) => {
  const contacts = '/v2/beneficiary/contacts';
  const queue = '/v1/booking-flow/health/entry-queue';
  const filed = async () => (await sandbox.requests()).filter(({ path }) => path === queue).map(({ body }) => body);
  await sandbox.set({ answers: [{ path: contacts, status: 500 }] });
  await enterHome(page);
  await openSpecialties(page);
  await choose(page, 'Otorrinolaringologia');
  await button(page, 'Solicitar agendamento').click();
  await expect(page.getByText('Erro ao carregar').first()).toBeVisible();
  await sandbox.set({ answers: [{ path: contacts }] });
  await button(page, 'Confirmar solicitação').click();
  await button(page, 'Tentar novamente').click();
  await expect(page.getByText('(85) 98123-0037').filter({ visible: true })).toBeVisible();
  expect(await filed()).toEqual([]);
  await button(page, 'Confirmar solicitação').click();
  await expect(page.getByText('Solicitação enviada')).toBeVisible();
  expect(await filed()).toMatchObject([{ mobile: '85981230037', email: 'm1@example.com' }]);
});
