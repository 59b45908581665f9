// From the wish to book to the list of what can be booked.
import type { Page } from '@playwright/test';

import { button, enter, enterAs, enterHome, expect, goTo, test } from './app';

const startBooking = async (page: Page, kind: string) => {
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await page.getByRole('dialog').getByRole('button', { name: kind }).click();
};
const confirm = (page: Page) => button(page, 'Confirmar e continuar').click();
const banner = 'Consulta sem sair de casa';
/** By an address from outside. */
const follow = (page: Page, kind: string) =>
  page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, `/schedule/${kind}`);
/** The home beneath the banner has buttons of the same names. */
const chooseOnBanner = async (page: Page, name: string) => {
  await expect(page.getByText(banner)).toBeVisible();
  await page.getByRole('button', { name }).last().click();
};
const chooseFortaleza = async (page: Page) => {
  await button(page, 'Escolher local').click();
  await button(page, 'Ceará').click();
  await button(page, /^Fortaleza$/).click();
};

for (const [kind, listed, asked] of [
  ['Agendar consulta', 'Clinico Geral', '/v2/booking-flow/health/specialties-localities'],
  ['Agendar dentista', 'Odontologia Clinica', '/v1/booking-flow/odonto/specialties'],
  ['Agendar exame', 'Hemograma Completo', '/v1/booking-flow/exams'],
] as const) {
  test(`${kind}: from the tab to the list`, async ({ page, sandbox }) => {
    await enterHome(page);
    await startBooking(page, kind);
    await confirm(page);
    await chooseFortaleza(page);
    await expect(button(page, listed)).toBeVisible();
    const requests = await sandbox.requests();
    expect(requests.some(({ path }) => path.startsWith(asked))).toBe(true);
  });
}

const closed = 'Agendamento indisponível';
const options = 'Revise os dados antes de prosseguir';

for (const [situation, member, kind, stands] of [
  ['a dental plan', 'm6', undefined, options],
  ['a dental plan in default', 'm18', undefined, closed],
  ['a company in default', 'm13', 'Agendar exame', closed],
  ['an administrator in default', 'm14', 'Agendar consulta', 'Procure a administradora do seu plano'],
  ['a company that closed booking', 'm16', 'Agendar teleconsulta', 'Autorização necessária'],
] as const) {
  test(`from the tab, with ${situation}`, async ({ page }) => {
    await enterHome(page, member);
    if (kind) {
      await startBooking(page, kind);
      await confirm(page);
    } else await page.getByRole('tab', { name: 'Agendar' }).click();
    await expect(page.getByText(stands)).toBeVisible();
  });
}

test('each way in leads to the flow of its kind, the older one too', async ({ page, sandbox }) => {
  await enterHome(page);
  const open = (route: string, screen?: string) =>
    page.evaluate((to) => globalThis.app.goTo(...to), [route, screen] as const);
  const drawer = 'Confirme seus dados';
  const press = (name: string | RegExp) => () => button(page, name).click();
  const inOlderFlow = (way: () => Promise<void>) => async () => {
    await sandbox.set({ toggles: { ADD__APP_FEATURE_MA_14: false } });
    await way();
  };

  for (const [way, take, stands, next] of [
    ['service', press('Agendar teleconsulta'), drawer, 'Etapa 2 de 4'],
    ['service', press('Agendar exame'), drawer, 'Etapa 1 de 6'],
    ['service', press('Agendar dentista'), drawer, 'Etapa 1 de 6'],
    ['banner', press('Agendar consulta'), banner],
    ['link', () => follow(page, 'HEALTH'), banner],
    ['link', () => follow(page, 'EXAM'), options],
    ['service while the newer flow is off', inOlderFlow(press('Agendar teleconsulta')), options],
  ] as const) {
    await test.step(`${way}: ${stands}`, async () => {
      await open('StartNavigator', 'Start');
      await take();
      await expect(page.getByText(stands)).toBeVisible();
      if (!next) return;
      await confirm(page);
      await expect(page.getByText(next)).toBeVisible();
    });
  }
});

test('the banner leads into a booking as often as the member likes', async ({ page }) => {
  await enterHome(page);
  const drawer = page.getByRole('dialog').filter({ hasText: 'Confirme seus dados' });
  for (const [tab, choice] of [
    ['Início', 'Agendar consulta presencial'],
    ['Início', 'Agendar teleconsulta'],
    ['Serviços', 'Pular'],
  ] as const) {
    await page.getByRole('tab', { name: tab }).click();
    // A shortcut takes one press in half a second.
    await page.waitForTimeout(500);
    await button(page, 'Agendar consulta').click();
    await chooseOnBanner(page, choice);
    await drawer.getByRole('button', { name: 'Fechar' }).click();
    await expect(drawer).toHaveCount(0);
  }
});

test('the banner of the older flow leads to the teleconsultations', async ({ page }) => {
  await enterHome(page);
  await follow(page, 'HEALTH');
  await chooseOnBanner(page, 'Agendar teleconsulta');
  await button(page, 'Confirmar seleção').click();
  await confirm(page);
  await expect(page.getByText('Etapa 2 de 4')).toBeVisible();
  await expect(button(page, 'Clinico Geral')).toBeVisible();
});

test('what is closed behind the banner leads home', async ({ page }) => {
  await enterHome(page, 'm16');
  await button(page, 'Agendar consulta').click();
  await button(page, 'Agendar consulta presencial').click();
  await button(page, 'Voltar para tela inicial').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('whoever misses their city is helped, also when the chat does not open at first', async ({ page, sandbox }) => {
  await enterHome(page);
  await startBooking(page, 'Agendar consulta');
  await confirm(page);
  await button(page, 'Escolher local').click();
  await button(page, 'Ceará').click();
  await button(page, 'Não encontrei a cidade').click();
  const help = page.getByRole('dialog').filter({ hasText: 'Não encontrou a cidade?' });
  await sandbox.set({ answers: [{ path: '/v1/chat-flow/chat', status: 500 }] });
  await help.getByRole('button', { name: 'Falar com atendimento online' }).click();
  await expect(page.getByText('Houve um erro, tente acessar novamente.')).toBeVisible();
  await help.getByRole('button', { name: 'Consultar guia médico' }).click();
  await expect(page.getByText('Etapa 1 de 3')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, 'Não encontrei a cidade')).toBeVisible();
  await expect(help).toHaveCount(0);
});

test('two presses begin one booking, and a drawer that was closed meanwhile none', async ({ page, sandbox }) => {
  await enterHome(page);
  const home = page.getByRole('tab', { name: 'Início' });
  await startBooking(page, 'Agendar consulta');
  await button(page, 'Confirmar e continuar').dblclick();
  await expect(page.getByText('Etapa 1 de 6')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(home).toBeVisible();

  await sandbox.set({ answers: [{ path: '/v2/feature-flag/togglz', delay: 1500 }] });
  await startBooking(page, 'Agendar exame');
  const toggle = page.waitForResponse(/togglz.*REFACTOR_BOOKING_EXAMS/);
  await confirm(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await toggle;
  await expect(page.getByText('Etapa 1 de 6')).toHaveCount(0);
  await expect(home).toBeVisible();
});

test('a booking that was left is forgotten by the next one', async ({ page }) => {
  await enterHome(page);
  await startBooking(page, 'Agendar consulta');
  await confirm(page);
  await chooseFortaleza(page);
  await expect(button(page, 'Clinico Geral')).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();

  await startBooking(page, 'Agendar teleconsulta');
  await confirm(page);
  await expect(page.getByText('Etapa 2 de 4')).toBeVisible();
  await expect(button(page, 'Clinico Geral')).toBeVisible();
});

test("a company's password is asked for at each booking", async ({ page }) => {
  await enterHome(page, 'm15');
  await startBooking(page, 'Agendar consulta');
  await confirm(page);
  const field = page.getByLabel('Digite a senha');
  await field.fill('1234');
  await expect(button(page, 'Validar senha')).toBeDisabled();
  await field.fill('12345');
  await button(page, 'Validar senha').click();
  await expect(page.getByRole('alert').filter({ hasText: 'Senha incorreta' })).toBeVisible();
  await field.fill('55010');
  await button(page, 'Validar senha').click();
  await confirm(page);
  await chooseFortaleza(page);
  await button(page, 'Fechar').click();
  await button(page, 'Confirmar').click();

  await startBooking(page, 'Agendar exame');
  await confirm(page);
  await expect(field).toBeVisible();
});

test('whoever is chosen in the drawer is booked for, with their own contacts', async ({ page }) => {
  await enterAs(page, 'm2', /Renata/);
  await startBooking(page, 'Agendar consulta');
  const drawer = page.getByRole('dialog');
  await expect(drawer.getByText('m2@example.com')).toBeVisible();
  await drawer.getByRole('button', { name: 'Trocar plano e beneficiário' }).click();
  await button(page, /Carla/).click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();

  await startBooking(page, 'Agendar consulta');
  await expect(drawer.getByText('Carla Félix Barroso')).toBeVisible();
  await expect(drawer.getByText('carla@example.com')).toBeVisible();
  await confirm(page);
  await expect(page.getByText('Selecionar localização')).toBeVisible();
});

test('who chooses another person within a booking goes on there, also over the card', async ({ page }) => {
  await enterAs(page, 'm2', /Renata/);
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await goTo(page, 'ScheduleNavigator', undefined, { schedulingType: 'ODONTO' });
  const step = page.getByText('Etapa 1 de 5').filter({ visible: true });
  await expect(step).toBeVisible();
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Carla/).click();
  await expect(page.getByText('Carla Félix Barroso').filter({ visible: true })).toBeVisible();
  await expect(step).toBeVisible();
});

test('another plan leads home from the way into a booking, also one that has ended', async ({ page }) => {
  await enter(page, 'm3');
  await button(page, /Plano Bronze/).click();
  await button(page, /Otávio/).click();
  await button(page, 'Confirmar').click();
  await startBooking(page, 'Agendar exame');
  await button(page, 'Trocar plano e beneficiário').click();
  await page.getByText('Trocar plano', { exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Trocar plano' }).click();
  await button(page, /Plano Anis/).click();
  await button(page, /Otávio/).click();
  await expect(page.getByText('seu contrato foi cancelado em')).toBeVisible();
  await expect(page.getByText(closed)).toHaveCount(0);
});
