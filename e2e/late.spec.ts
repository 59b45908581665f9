// Whoever has gone on is left alone by what comes late: no page and no dialog opens over where they are by then.
import type { Locator, Page } from '@playwright/test';

import { button, enterHome, expect, goTo, holdAnswers, openSpecialties, test } from './app';

interface Late {
  name: string;
  /** Goes up to the press that asks, and gives its button. */
  reach: (page: Page) => Promise<Locator>;
  /** What comes late. */
  answer: { path: string; status?: number; times?: number };
  leave: (page: Page) => Promise<unknown>;
  stays: string;
}

const goBack = (page: Page) => page.goBack();
const closeDrawer = (page: Page) =>
  page
    .getByRole('dialog')
    .getByRole('button', { name: /^(Fechar|Voltar)$/ })
    .last()
    .click();

const lateOnes: Late[] = [
  {
    name: 'a request for an authorization that cannot begin',
    reach: async (page) => {
      await goTo(page, 'SolicitationAuthorizationNavigator');
      await button(page, 'Nova solicitação').click();
      await expect(page.getByText('(85) 98123-0037')).toBeVisible();
      return button(page, 'Confirmar e continuar');
    },
    answer: { path: '/v1/authorization-flow/messageholidayEnabledOrDisabled', status: 500 },
    leave: (page) => button(page, 'Fechar').click(),
    stays: 'Nova solicitação',
  },
  {
    name: 'hours that cannot be loaded, day by day',
    reach: async (page) => {
      await openSpecialties(page, 'Agendar dentista');
      await button(page, 'Odontologia Clinica').click();
      await button(page, 'Avançar').click();
      return button(page, /^Agendar/);
    },
    answer: { path: '/v1/booking-flow/odonto/available-times', status: 500 },
    leave: goBack,
    stays: 'Selecionar unidade',
  },
  {
    name: 'urgent care',
    reach: async (page) => {
      await button(page, 'Pronto atendimento digital').click();
      return page.getByRole('dialog').getByRole('button', { name: 'Ir ao pronto atendimento' });
    },
    answer: { path: '/v1/telehealth/urgency' },
    leave: (page) => page.getByRole('tab', { name: 'Carteirinha' }).click(),
    stays: 'Carteirinha',
  },
  {
    name: "the authorizations, once an exam's drawer is closed",
    reach: async (page) => {
      await openSpecialties(page, 'Agendar exame');
      await button(page, /^Ressonancia/).click();
      return button(page, 'Solicitar autorização');
    },
    answer: { path: '/v2/feature-flag/togglz' },
    leave: closeDrawer,
    stays: 'Selecionar exame',
  },
  {
    name: 'the form for a first consultation',
    reach: async (page) => {
      await goTo(page, 'HelpNavigator');
      await goTo(page, 'ChatOptions');
      return button(page, 'TEA - 1ª consulta');
    },
    answer: { path: '/v1/links-flow/tea-form' },
    leave: goBack,
    stays: 'Call Center',
  },
  {
    name: "the women's channel",
    reach: async (page) => {
      await goTo(page, 'HelpNavigator');
      return button(page, /^Um canal para você/);
    },
    answer: { path: '/v1/links-flow/women-channel' },
    leave: goBack,
    stays: 'Próximos agendamentos',
  },
  {
    name: 'a file, once another one is read',
    reach: async (page) => {
      await goTo(page, 'SolicitationAuthorizationNavigator');
      await page.getByRole('tab', { name: 'Em andamento' }).click();
      await button(page, 'Ver detalhes').click();
      return button(page, 'Ver pedido-medico.pdf');
    },
    answer: { path: '/v1/authorization-flow/recover-file', times: 1 },
    leave: async (page) => {
      await button(page, 'Ver foto.png').click();
      await page.getByText('Visualizar anexo').waitFor();
      await page.goBack();
    },
    stays: 'Detalhes da solicitação',
  },
];

for (const { name, reach, answer, leave, stays } of lateOnes) {
  test(`whoever has gone on hears nothing of ${name}`, async ({ page, sandbox }) => {
    await enterHome(page);
    const last = await reach(page);
    await expect(last).toBeEnabled();
    const { path, status, times } = answer;
    if (status) await sandbox.set({ answers: [{ path, status }] });
    const answerNow = await holdAnswers(page, `**${path}*`, { times });
    const asked = page.waitForRequest(`**${path}*`);
    await last.click();
    await asked;
    await leave(page);
    answerNow();
    // Also of what would only be asked for after the first answer.
    await page.waitForTimeout(2500);
    await expect(page.getByText(stays).filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(page.context().pages()).toHaveLength(1);
  });
}
