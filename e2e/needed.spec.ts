// Each road names the requests that it can't do without. All others fail at once, and it still reaches its end.
import type { Locator, Page } from '@playwright/test';

import { makePdf } from '../sandbox/data/pdf';
import { beginAuthorization, beginRefund, button, enterHome, expect, goTo, openSpecialties, test } from './app';
import { attach, beginEstimate, choosePatient, fillRest, typeDoctor } from './receipts';

interface Road {
  name: string;
  /** Whoever adds a request to a road reads here that it may not stop the others. A method may stand before the path. */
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
    name: 'another phone',
    needed: ['/v1/beneficiary-flow/celular'],
    take: async (page) => {
      await goTo(page, 'MyProfileV2Navigator');
      await button(page, /^Celular/).click();
      await page.getByRole('textbox', { name: 'Celular' }).fill('85987654321');
      await button(page, 'Salvar').click();
      await page.getByLabel('Código de segurança').fill('1234567');
      return page.getByText('Celular alterado com sucesso.');
    },
  },
  {
    name: 'another bank account',
    // There is one on file, and nobody can tell.
    needed: ['/v1/refund-flow/banks', 'POST /v1/refund-flow/beneficiary-bank', 'PUT /v1/refund-flow/beneficiary-bank'],
    take: async (page) => {
      await goTo(page, 'MyProfileV2Navigator');
      await button(page, /^Dados bancários/).click();
      await button(page, /^Banco/).click();
      await button(page, /Banco do Litoral/).click();
      await page.getByLabel('Agência', { exact: true }).fill('1042');
      await page.getByLabel('Conta', { exact: true }).fill('998877');
      await button(page, 'Salvar').click();
      await button(page, 'Confirmar').click();
      return page.getByText('Dados bancários salvos com sucesso.');
    },
  },
  {
    name: 'a refund',
    // The last one finishes it: its path begins with the protocol's code.
    needed: [
      'beneficiary-bank',
      'modalities',
      'professionals-councils',
      'states',
      'beneficiaries',
      'specialties',
      'protocol',
      'attachment',
      '8*',
    ].map((path) => `/v1/refund-flow/${path}`),
    take: async (page) => {
      await beginRefund(page, 'Consulta');
      await typeDoctor(page, '529.982.247-25', 'Ivo Reis');
      await fillRest(page, '11', '100,00');
      await button(page, 'Continuar para anexos').click();
      await attach(page, 'recibo.pdf');
      await button(page, 'Continuar para revisão').click();
      await button(page, 'Enviar solicitação').click();
      return page.getByText('Solicitação enviada');
    },
  },
  {
    name: 'an estimate',
    needed: ['/v1/refund-flow/beneficiaries', '/v1/refund-flow/request-preview*'],
    take: async (page) => {
      await beginEstimate(page);
      await button(page, 'Internação').click();
      await choosePatient(page, 'Marina Alencar Duarte');
      await page.getByLabel('Descreva o atendimento previsto').fill('Cirurgia de joelho em outubro');
      await button(page, 'Continuar para anexos').click();
      await attach(page, 'orcamento.pdf');
      await button(page, 'Continuar para revisão').click();
      await button(page, 'Enviar solicitação').click();
      return page.getByText('Solicitação enviada');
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
    const good = [toggles, ...needed].map((request) => {
      const [path = '', method] = request.split(' ').reverse();
      return { path, method };
    });
    await sandbox.set({ answers: [...good, { path: '/v*', status: 500 }] });
    await expect(await take(page)).toBeVisible();
  });
}
