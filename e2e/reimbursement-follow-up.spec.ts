import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { button, enter, enterAs, enterHome, expect, test, type SentRequest } from './app';

async function open(page: Page, entry: string) {
  await page.evaluate(() => globalThis.app.goTo('ReimbursementNavigator', 'ServicesSelection'));
  await button(page, entry).click();
}

/** From the first day of the month eight months ago until today. */
async function choosePeriod(page: Page) {
  await button(page, 'Período da solicitação').click();
  const dialog = page.getByRole('dialog');
  for (let month = 0; month < 8; month += 1) await dialog.getByRole('button', { name: 'Mês anterior' }).click();
  await dialog.getByRole('button', { name: /, 01\// }).click();
  for (let month = 0; month < 8; month += 1) await dialog.getByRole('button', { name: 'Próximo mês' }).click();
  await dialog
    .getByRole('button', { name: /, \d\d\// })
    .and(page.locator(':not([aria-disabled=true]):not([disabled])'))
    .last()
    .click();
  await button(page, 'Confirmar').click();
}

const to = (requests: SentRequest[], method: string, end: string) =>
  requests.filter((one) => one.method === method && one.path.endsWith(end));

test('requests come page by page, each page once, with their history and their papers', async ({ page, sandbox }) => {
  await enterHome(page);
  await open(page, 'Consultar reembolso');
  await choosePeriod(page);
  await button(page, 'Buscar').click();
  await expect(page.getByText('45 no total')).toBeVisible();
  const last = page.getByText('Protocolo 260000000045');
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 2500);
    await expect(last).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [100] });
  expect(to(await sandbox.requests(), 'GET', '/consult-refunds').map(({ query }) => query?.page)).toEqual([
    '1',
    '2',
    '3',
  ]);

  // A new search begins with nothing, and shows nothing of the former one.
  await button(page, 'Voltar').click();
  await page.getByLabel('Digite o número').fill('260000000004');
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/consult-refunds', delay: 800 }] });
  await button(page, 'Buscar').click();
  await expect(page.getByText('Carregando...').filter({ visible: true }).first()).toBeVisible();
  await expect(page.getByText(/^Protocolo 26/).filter({ visible: true })).toHaveCount(0);
  await expect(page.getByText('Protocolo 260000000004')).toBeVisible();
  await button(page, 'Ver mais').click();
  await expect(page.getByRole('dialog').getByText('Aprovado para pagamento')).toBeVisible();
  await button(page, 'Fechar').click();

  // The first paper cannot be had: the member is told, and no page opens.
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/check-request', status: 422, times: 1 }] });
  await button(page, 'Demonstrativo de reembolso').click();
  await expect(page.getByText('Não conseguimos continuar')).toBeVisible();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Demonstrativo de reembolso').click();
  const saved = page.waitForEvent('download');
  await button(page, 'Baixar').click();
  expect((await saved).suggestedFilename()).toBe('Demonstrativo de reembolso-260000000004.pdf');
  expect(await readFile(await (await saved).path(), 'latin1')).toContain('260000000004');
});

test('requests and estimates show before they have a number', async ({ page, sandbox }) => {
  const answer = (name: string, item: object) => ({
    path: `/v1/refund-flow/consult-${name}`,
    body: { content: { [name === 'refunds' ? 'consults' : 'consultRefunds']: [item, { protocol: '77' }], total: 2 } },
  });
  await sandbox.set({
    answers: [
      answer('refunds', { protocol: null, startDate: '2026-03-05', situationCode: 7 }),
      answer('preview-refunds', { emissionDate: '2026-03-06', protocolSituationCode: 7 }),
    ],
  });
  await enterHome(page);
  for (const [entry, day] of [
    ['Consultar reembolso', '05/03/2026'],
    ['Consultar prévia de reembolso', '06/03/2026'],
  ] as const) {
    await open(page, entry);
    await choosePeriod(page);
    await button(page, 'Buscar').click();
    await expect(page.getByText(day)).toBeVisible();
    // It has no paper that could be asked for.
    await expect(button(page, /^Demonstrativo/)).toHaveCount(0);
  }
});

test('a dependant follows what is their own, up to its paper', async ({ page, sandbox }) => {
  await enterAs(page, 'm2', /Carla Félix Barroso/);
  await open(page, 'Consultar reembolso');
  await page.getByLabel('Digite o número').fill('260000000001');
  await button(page, 'Buscar').click();
  await button(page, 'Ver solicitação').click();
  await expect(button(page, 'Baixar')).toBeVisible();
  const requests = await sandbox.requests();
  const [renata, carla] = ['11420632248001', '11420632248002'];
  expect(to(requests, 'GET', '/consult-refunds')).toMatchObject([{ query: { userCode: renata, patientCode: carla } }]);
  expect(to(requests, 'GET', '/request-protocol-pdf')).toMatchObject([{ query: { 'patient-code': carla } }]);
});

/** From the menu to the search, whose field it gives. */
async function beginDocuments(page: Page, label: string) {
  await open(page, 'Envio de documentos complementares de reembolso');
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('@example.com').filter({ visible: true })).toBeVisible();
  await button(page, 'Continuar').click();
  const number = page.getByLabel(label);
  await number.click();
  await button(page, 'Entendi').click();
  return number;
}

test('of several requests under a number the chosen one gets the documents; each step is seen on a small phone', async ({
  page,
  sandbox,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await sandbox.set({ toggles: { ADD__APP_FEATURE_REFUND_VIEW_SUPPLEMENTARY_DOCUMENTS: true } });
  await enter(page, 'r1');
  await button(page, /Silvana Peixoto Abreu/).click();
  await button(page, 'Confirmar').click();
  await page.getByRole('tab', { name: 'Início' }).waitFor();
  const number = await beginDocuments(page, 'Digite um dos dois números');
  await number.fill('260000000200');
  await button(page, 'Buscar').click();
  await expect(page.getByRole('radio').first()).toBeInViewport();
  await page.getByLabel('Conte o que você vai enviar').fill('Segue a nota fiscal do exame.');
  await button(page, 'Continuar para anexos').click();
  await expect(page.getByText('Selecione uma solicitação.')).toBeInViewport();

  const path = '/v1/refund-flow/additional-documents/requests';
  const more = page.getByRole('button', { name: 'Ver mais' }).last();
  // Whoever searches while more is on its way gets what they have searched for.
  await sandbox.set({ answers: [{ path, delay: 1500, times: 1 }] });
  const asked = page.waitForRequest(`**${path}*`);
  await more.click();
  await asked;
  await number.fill('999999999999');
  await button(page, 'Buscar').click();
  await button(page, 'Corrigir número').click();
  await number.fill('260000000200');
  await button(page, 'Buscar').click();
  await expect(page.getByRole('radio')).toHaveCount(3);

  await sandbox.set({ answers: [{ path, status: 500, times: 1 }] });
  await more.click();
  await button(page, 'Buscar de novo').click();
  await more.click();
  await page.getByRole('radio', { name: '260000000205' }).click();
  await button(page, 'Continuar para anexos').click();
  await expect(button(page, /Adicionar arquivo/)).toBeVisible();
  expect(to(await sandbox.requests(), 'POST', '/additional-documents')).toMatchObject([
    { status: 201, body: { request: '260000000205', requestCode: 205 } },
  ]);
});

test('documents reach the refund that was searched for, whatever was searched and refused before', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  const number = await beginDocuments(page, 'Digite o número do reembolso');
  await page.getByLabel('Conte o que você vai enviar').fill('Segue a nota fiscal do exame.');
  const search = async (typed: string) => {
    await number.fill(typed);
    await button(page, 'Buscar').click();
  };

  // Who looks the number up comes back to what was written.
  await search('999999999999');
  await button(page, 'Consultar reembolso').click();
  await expect(page.getByLabel('Digite o número').filter({ visible: true })).toHaveValue('');
  await button(page, 'Voltar').click();
  await expect(page.getByText('Segue a nota fiscal do exame.').filter({ visible: true })).toBeVisible();

  await search('260000000102');
  await button(page, 'Buscar de novo').click();
  await search('260000000101');
  await expect(page.getByText('Reembolso encontrado')).toBeVisible();
  // What was found does not count for another number.
  await number.fill('260000000107');
  await button(page, 'Continuar para anexos').click();
  await expect(page.getByText('Busque o reembolso antes de continuar.')).toBeVisible();
  await button(page, 'Buscar').click();
  await expect(page.getByText('Reembolso encontrado')).toBeVisible();
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/additional-documents', status: 500, times: 1 }] });
  await button(page, 'Continuar para anexos').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Continuar para anexos').click();

  await button(page, /Adicionar arquivo/).click();
  await page.getByRole('checkbox', { name: 'Li e concordo', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Continuar' }).click();
  const choose = async (name: string) => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Documentos').click();
    await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
    await expect(page.getByText(name)).toBeVisible();
  };
  const name = 'Relatório médico (1).pdf';
  await choose(name);
  await expect(page.getByRole('button', { name: `Excluir ${name}` })).toBeVisible();
  const closeFailure = async () => {
    await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
    await expect(page.getByText('Não conseguimos enviar o arquivo')).toBeVisible();
  };
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/attachment', status: 500, times: 1 }] });
  await button(page, /Adicionar arquivo/).click();
  await choose('recibo.pdf');
  await closeFailure();
  // One that may have arrived is looked for before it is sent once more.
  const path = '/v1/refund-flow/attachment';
  await sandbox.set({
    answers: [
      { path, method: 'POST', lost: true, times: 1 },
      { path, method: 'GET', status: 503, times: 1 },
    ],
  });
  await button(page, /Adicionar arquivo/).click();
  await choose('nota.pdf');
  await closeFailure();
  await button(page, /Adicionar arquivo/).click();
  await choose('nota.pdf');
  await expect(page.getByRole('button', { name: 'Excluir nota.pdf' })).toBeVisible();
  // Whoever goes on has it looked for too, and listed once, however often they press.
  await sandbox.set({
    answers: [
      { path, method: 'POST', lost: true, times: 1 },
      { path, method: 'GET', status: 503, times: 1 },
    ],
  });
  await button(page, /Adicionar arquivo/).click();
  await choose('guia.pdf');
  await closeFailure();
  await sandbox.set({ answers: [{ path, method: 'GET', delay: 500 }] });
  await button(page, 'Continuar para revisão').dblclick();
  await expect(button(page, 'Concluir envio')).toBeVisible();
  await expect(page.getByText('guia.pdf').filter({ visible: true })).toHaveCount(1);
  await button(page, 'Voltar').click();
  // Whoever looks back finds what was sent, as it was sent, and the file is still there.
  await button(page, 'Voltar').click();
  await expect(page.getByText('Segue a nota fiscal do exame.').filter({ visible: true })).toBeVisible();
  await expect(number).toHaveCount(0);
  await button(page, 'Continuar para anexos').click();
  await expect(page.getByRole('button', { name: /^Excluir / })).toHaveCount(3);
  await button(page, 'Continuar para revisão').click();
  await button(page, 'Concluir envio').click();
  await expect(page.getByText('Documentos enviados')).toBeVisible();
  await expect(page.getByText('260000000007')).toBeVisible();

  const requests = await sandbox.requests();
  expect(to(requests, 'POST', '/additional-documents').map(({ status }) => status)).toEqual([500, 201]);
  expect(to(requests, 'POST', '/additional-documents')[1]?.body).toEqual({
    request: '260000000107',
    requestCode: 107,
    observations: 'Segue a nota fiscal do exame.',
  });
  expect(to(requests, 'POST', '/attachment').map(({ status }) => status)).toEqual([200, 500, 200, 200]);
  const [file] = to(requests, 'POST', '/attachment');
  expect(file).toMatchObject({ status: 200, body: { file: { name: 'Relatorio_medico_1.pdf' } } });
  const { 'protocol-code': protocolCode } = (file as SentRequest).body as Record<string, unknown>;
  expect(to(requests, 'PATCH', '/finish')).toMatchObject([
    { status: 200, path: `/v1/refund-flow/${String(protocolCode)}/finish` },
  ]);
  await button(page, 'Voltar ao menu de reembolso').click();
  await expect(button(page, 'Solicitar reembolso')).toBeVisible();
});
