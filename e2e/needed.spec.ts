// Each road names the requests that it can't do without. All others fail at once, and it still reaches its end.
import type { Locator, Page } from '@playwright/test';

import { makePdf } from '../sandbox/data/pdf';
import { beginAuthorization, button, enterHome, expect, openSpecialties, test } from './app';

interface Road {
  name: string;
  /** Whoever adds a request to a road reads here that it may not stop the others. */
  needed: string[];
  /** Returns what shows once the end is reached. */
  take: (page: Page) => Promise<Locator>;
}

const toggles = '/v2/feature-flag/togglz';
const consultation = [
  'health/specialties-localities',
  'health/dates',
  'health/providers',
  'health/scheduled-appointments',
]
  .map((path) => `/v2/booking-flow/${path}`)
  .concat('/v1/booking-flow/health/speciality/authorization', '/v1/booking-flow/health/open-scheduling');

async function choose(page: Page, name: string) {
  await page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
}

/** From the free hours to the protocol of the booking. */
async function book(page: Page) {
  await button(page, /^\d\d:\d\d/).click();
  await button(page, 'Confirmar agendamento').click();
  return page.getByRole('dialog').getByText('Protocolo de agendamento');
}

async function bookAtUnit(page: Page) {
  await button(page, 'Avançar').click();
  await button(page, /^Agendar, /).click();
  return book(page);
}

const roads: Road[] = [
  {
    name: 'a consultation',
    needed: [
      ...consultation,
      '/v2/booking-flow/health/states',
      '/v2/booking-flow/health/localities',
      '/v1/booking-flow/health/districts',
      '/v2/booking-flow/health/provider-location',
    ],
    take: async (page) => {
      await openSpecialties(page);
      await choose(page, 'Clinico Geral');
      return bookAtUnit(page);
    },
  },
  {
    name: 'a teleconsultation',
    needed: consultation,
    take: async (page) => {
      await page.getByRole('tab', { name: 'Agendar' }).click();
      await page.getByRole('dialog').getByRole('button', { name: 'Agendar teleconsulta' }).click();
      await button(page, 'Confirmar e continuar').click();
      await choose(page, 'Clinico Geral');
      return book(page);
    },
  },
  {
    name: 'a dentist',
    needed: ['/v1/guide-flow/dental-guide/*', '/v1/booking-flow/odonto/*'],
    take: async (page) => {
      await openSpecialties(page, 'Agendar dentista');
      await choose(page, 'Odontologia Clinica');
      return bookAtUnit(page);
    },
  },
  {
    name: 'an exam',
    needed: ['/v1/booking-flow/exams/*', '/v1/geolocation/available-neighborhood-exam'],
    take: async (page) => {
      await openSpecialties(page, 'Agendar exame');
      await choose(page, 'Glicemia de Jejum');
      await expect(page.getByText(/Leia-as na revisão/)).toBeVisible();
      await page.getByText('Li as orientações e quero agendar').click();
      await button(page, 'Continuar').click();
      return bookAtUnit(page);
    },
  },
  {
    name: 'an authorization',
    needed: ['/v1/authorization-flow/*'],
    take: async (page) => {
      await beginAuthorization(page);
      await page.getByRole('radio', { name: 'Não' }).click();
      await button(page, 'Continuar').click();
      await button(page, /^Adicionar anexo/).click();
      await page.getByRole('dialog').getByRole('button', { name: 'Entendi' }).click();
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Documentos').click();
      const buffer = Buffer.from(makePdf('Pedido', ['Marina']));
      await (await chooser).setFiles({ name: 'pedido.pdf', mimeType: 'application/pdf', buffer });
      await page.getByText('pedido.pdf').waitFor();
      await page.getByLabel('Observações obrigatórias').fill('Ressonância do joelho direito');
      await button(page, 'Enviar solicitação').click();
      return page.getByText('Conclusão');
    },
  },
  {
    name: 'urgent care',
    needed: ['/v1/telehealth/urgency'],
    take: async (page) => {
      await page.getByRole('tab', { name: 'Serviços' }).click();
      await button(page, 'Pronto atendimento digital').click();
      return page.frameLocator('iframe').getByRole('heading').first();
    },
  },
];

test.use({ permissions: ['camera'] });

for (const { name, needed, take } of roads) {
  test(`${name} needs no other answers`, async ({ page, sandbox }) => {
    await enterHome(page);
    await sandbox.set({
      answers: [...[toggles, ...needed].map((path) => ({ path })), { path: '/v*', status: 500 }],
    });
    await expect(await take(page)).toBeVisible();
  });
}
