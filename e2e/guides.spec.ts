import type { Page } from '@playwright/test';

import { button, enterHome, expect, test, type SentRequest } from './app';

const position = { latitude: -3.7319, longitude: -38.5267 };
test.use({ permissions: ['geolocation'], geolocation: position });

const medical = '/v1/guide-flow/medical-guide';
const dental = '/v1/guide-flow/dental-guide';

async function openService(page: Page, name: string) {
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await page.getByRole('button', { name, exact: true }).click();
}

const search = (page: Page, text: string) => page.getByRole('searchbox').filter({ visible: true }).fill(text);
const choose = (page: Page, name: string) => button(page, new RegExp(`^${name}(,|$)`)).click();

async function chooseCity(page: Page, state: string, city: string) {
  await search(page, state.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase());
  await choose(page, state);
  await search(page, city.toUpperCase());
  await choose(page, city.trim());
}

/** The names that head the cards, in their order. */
const units = (page: Page) =>
  page.getByRole('button', { name: 'Ver detalhes' }).filter({ visible: true }).locator('xpath=../..');
const last = (requests: SentRequest[], path: string) => requests.filter((one) => one.path === path).at(-1);

test('a cardiologist near by, called; then the same at a place chosen by hand, one neighbourhood of it', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await openService(page, 'Rede de atendimento');
  await page.getByRole('button', { name: 'Próximo a mim' }).click();
  await page.getByRole('radio', { name: 'Consultórios e Clínicas' }).click();
  await page.getByRole('button', { name: /^Especialidade/ }).click();
  await search(page, 'cárdio');
  await choose(page, 'Cardiologia');
  await choose(page, 'Buscar');

  await expect(units(page).first()).toContainText('Clinica Mar do Meireles');
  expect(last(await sandbox.requests(), `${medical}/get-providers`)?.query).toMatchObject({
    dsEspecialidade: 'CARDIOLOGIA',
    coordenadas: `${position.latitude},${position.longitude}`,
    distancia: '25',
  });
  await search(page, 'avila');
  await expect(units(page)).toHaveCount(1);
  await button(page, 'Ligar').click();
  await expect(page.getByText('(85) 3224-0303')).toBeVisible();
  await page.getByRole('button', { name: 'Fechar' }).last().click();

  // A new place that is given up half-way changes nothing.
  await page.getByRole('link', { name: 'Alterar' }).filter({ visible: true }).click();
  await chooseCity(page, 'São Paulo', 'Campinas');
  await expect(page.getByRole('checkbox', { name: 'Todos' })).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Voltar').click();
  await expect(page.getByText('Fortaleza/CE')).toBeVisible();
  await expect(units(page)).toHaveCount(1);

  await page.getByRole('link', { name: 'Alterar' }).filter({ visible: true }).click();
  await chooseCity(page, 'Ceará', 'Fortaleza');
  await page.getByRole('checkbox', { name: 'Todos' }).click();
  await page.getByRole('checkbox', { name: 'Vila Velha, Etapa 1' }).click();
  await choose(page, 'Avançar');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);
  await page.getByRole('radio', { name: 'Consultórios e Clínicas' }).click();
  await choose(page, 'Buscar');
  await expect(units(page)).toHaveCount(1);
  await expect(units(page)).toContainText('Vila Velha, Etapa 1');
});

test('a laboratory for a named procedure around a favourite place; then one near by, to book', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await openService(page, 'Rede de atendimento');
  await page.getByRole('button', { name: 'Locais favoritos' }).click();
  await page.getByRole('button', { name: /^Trabalho/ }).click();
  const lookForHemogram = async () => {
    await page.getByRole('radio', { name: 'Exames, procedimentos e terapias' }).click();
    await page.getByRole('button', { name: /^Procedimento/ }).click();
    await search(page, 'hemo');
    await choose(page, 'HEMOGRAMA COMPLETO');
    await choose(page, 'Buscar');
  };

  // Nobody is told that there is nothing when the search failed.
  await sandbox.set({ answers: [{ path: `${medical}/get-providers`, status: 500, times: 1 }] });
  await lookForHemogram();
  await expect(page.getByText('Ocorreu um erro na sua pesquisa')).toBeVisible();
  await choose(page, 'Nova pesquisa');
  await lookForHemogram();
  await expect(units(page)).toHaveCount(1);
  await expect(units(page)).toContainText('Centro Diagnose');
  expect(last(await sandbox.requests(), `${medical}/get-providers`)?.query).toMatchObject({
    cd_procedimento: '40304361',
    nmCidade: 'FORTALEZA',
  });

  await page.getByRole('link', { name: 'Alterar' }).filter({ visible: true }).click();
  await page.getByRole('button', { name: 'Próximo a mim' }).click();
  // What they look for stays.
  await expect(page.getByRole('radio', { checked: true })).toHaveAccessibleName('Exames, procedimentos e terapias');
  await page.getByRole('radio', { name: 'Consultórios e Clínicas' }).click();
  await choose(page, 'Buscar');
  await choose(page, 'Agendar');
  await expect(page.getByText('Confirme seus dados')).toBeVisible();
});

test('where no unit lies in the neighbourhood, the list says so; who misses one is helped', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await openService(page, 'Rede de atendimento');
  await page.getByRole('button', { name: 'Locais favoritos' }).click();
  await page.getByRole('button', { name: /^Casa da mãe/ }).click();
  await page.getByRole('radio', { name: 'Exames, procedimentos e terapias' }).click();
  await choose(page, 'Buscar');
  await expect(page.getByText('Nenhum resultado encontrado')).toBeVisible();

  await page.getByRole('link', { name: 'Alterar' }).filter({ visible: true }).click();
  await choose(page, 'Escolher local');
  await chooseCity(page, 'Ceará', ' Fortaleza');
  await search(page, 'zzz');
  await expect(page.getByText('Nenhum bairro encontrado')).toBeVisible();
  await choose(page, 'Não encontrei o bairro');
  const help = page.getByRole('dialog').filter({ hasText: 'Não encontrou o bairro?' });
  await sandbox.set({ answers: [{ path: '/v1/chat-flow/chat', status: 500, times: 1 }] });
  await help.getByRole('button', { name: 'Falar com atendimento online' }).click();
  await expect(page.getByText('Houve um erro, tente acessar novamente.')).toBeVisible();
  const chat = page.waitForEvent('popup');
  await help.getByRole('button', { name: 'Falar com atendimento online' }).click();
  await chat;
  await expect(help).toHaveCount(0);

  // What is known of the city is enough to go on.
  await button(page, 'Voltar').click();
  await sandbox.set({ answers: [{ path: `${medical}/get-districts`, status: 500 }] });
  const failure = page.waitForResponse(/get-districts/);
  await chooseCity(page, 'Ceará', 'Fortaleza');
  await failure;
  await choose(page, 'Avançar');
  await expect(page.getByRole('radio', { name: 'Consultórios e Clínicas' })).toBeVisible();
});

test('with a suspended plan no card offers a booking; nobody is told to make an appointment where none is made', async ({
  page,
}) => {
  await enterHome(page, 'm5');
  await openService(page, 'Rede de atendimento');
  await button(page, 'Próximo a mim').click();
  await page.getByRole('radio', { name: 'Consultórios e Clínicas' }).click();
  await choose(page, 'Buscar');
  await expect(page.getByText('Clínica Selvan Aldeota').filter({ visible: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Agendar' }).filter({ visible: true })).toHaveCount(0);

  const notices = page.getByText(/^Rede (própria|credenciada): /);
  await expect(notices).toHaveCount(2);
  for (const [service, found] of [
    ['Pronto Socorro Urgência e Emergência', 2],
    ['Internação Eletiva', 1],
  ] as const) {
    await button(page, 'Voltar').click();
    await page.getByRole('radio', { name: service }).click();
    await choose(page, 'Buscar');
    await expect(units(page)).toHaveCount(found);
    await expect(notices).toHaveCount(0);
  }
});

test('what cannot be booked as an exam leads to who does it', async ({ page, sandbox }) => {
  await sandbox.set({ toggles: { ADD__APP_EXAMS_SPECIALTY_PROCEDURE: true } });
  await enterHome(page);
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Agendar exame' }).click();
  await choose(page, 'Confirmar e continuar');
  await choose(page, 'Escolher local');
  await choose(page, 'Ceará');
  await choose(page, 'Fortaleza');
  await search(page, 'coluna');
  await choose(page, 'Buscar no guia médico');
  await choose(page, 'RAIO X DE COLUNA, 1 INCIDÊNCIA');
  await expect(page.getByText('Estas unidades realizam o procedimento RAIO X DE COLUNA, 1 INCIDÊNCIA.')).toBeVisible();
  await expect(units(page)).toContainText('Centro Diagnose');
});

test('dentists of the member: their details, as far as they are to be had, and what a procedure costs', async ({
  page,
  sandbox,
}) => {
  await enterHome(page, 'm6');
  await openService(page, 'Rede de atendimento odonto');
  await page.getByRole('button', { name: 'Escolher local' }).click();
  await chooseCity(page, 'Ceará', 'Fortaleza');
  await choose(page, 'Avançar');
  await page.getByRole('radio', { name: 'Consultórios e Clínicas' }).click();
  await expect(button(page, 'Buscar')).toBeDisabled();
  await page.getByRole('button', { name: /^Especialidade/ }).click();
  await search(page, 'clínica');
  await choose(page, 'Odontologia Clinica');

  await sandbox.set({ answers: [{ path: `${dental}/providers`, status: 500, times: 1 }] });
  await choose(page, 'Buscar');
  await choose(page, 'Tentar novamente');
  await choose(page, 'Buscar');
  await expect(page.getByText('Consultórios e Clínicas de Odontologia Clinica')).toBeVisible();
  await expect(units(page)).toHaveCount(5);
  await expect(units(page).first()).toContainText('Ávila Odonto');

  await search(page, 'beta');
  await choose(page, 'Ver detalhes');
  await expect(page.getByText('Beta Servicos Odontologicos').first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Tentar novamente' })).toBeVisible();
  await page.getByRole('button', { name: 'Fechar' }).last().click();
  await expect(units(page)).toHaveCount(1);
});

test('what a dental procedure costs the member: by its name, by its group', async ({ page, sandbox }) => {
  await enterHome(page, 'm6');
  const path = '/v1/booking-flow/odonto/procedure';
  await sandbox.set({
    answers: [
      { path, times: 1 },
      { path, status: 500 },
    ],
  });
  await openService(page, 'Tabela de franquias');
  const prices = page.getByText(/^R\$/);
  await expect(prices).toHaveCount(10);
  // The second page fails: that stands where it is missing.
  await prices.last().scrollIntoViewIfNeeded();
  await expect(button(page, 'Tentar novamente')).toBeVisible();
  await sandbox.set({ answers: [{ path }] });
  await choose(page, 'Tentar novamente');
  await expect.poll(() => prices.count()).toBeGreaterThan(10);
  await search(page, 'zzz');
  await expect(page.getByText('Nenhum procedimento encontrado')).toBeVisible();
  await choose(page, 'Limpar busca');
  await expect(prices.first()).toBeVisible();
  const all = await prices.count();
  await choose(page, 'Filtros');
  await page.getByRole('radio').last().click();
  await choose(page, 'Aplicar');
  await expect.poll(() => prices.count()).toBeLessThan(all);

  // A group without code and name keeps its prices.
  const procedimentos = [{ cdProcedimento: 81000001, nmProcedimento: 'LIMPEZA', valorProcedimento: 12.5 }];
  const body = { grupoProcedimento: [{ procedimentos }], totalItems: 1 };
  await sandbox.set({ answers: [{ path, status: 200, body }] });
  await search(page, 'limpeza');
  await expect(page.getByText('R$ 12,50')).toBeVisible();
});
