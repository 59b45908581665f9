import type { Page } from '@playwright/test';

import { makePdf } from '../sandbox/data/pdf';
import {
  beginAuthorization,
  button,
  enterAs,
  enterHome,
  expect,
  holdAnswers,
  test,
  tracesOf,
  unsaid,
  type Sandbox,
} from './app';

const flow = '/v1/authorization-flow';

const photo = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAoAAAAKCAIAAAACUFjqAAAAEklEQVR4nGP4z8CABzGMSjNgCRYAt8pjnQuW9k8AAAAASUVORK5CYII=',
  'base64',
);

/** What the back end was told to change, without the common path. */
async function changes(sandbox: Sandbox) {
  const all = await sandbox.requests();
  return all
    .filter(({ method, path }) => method !== 'GET' && path.startsWith(flow) && !path.endsWith('recover-file'))
    .map(({ method, path, body }) => ({ change: `${method} ${path.slice(flow.length)}`, body }));
}

const openList = (page: Page) => page.evaluate(() => globalThis.app.goTo('SolicitationAuthorizationNavigator'));

/** Confirms the drawer and, where no place is known yet, chooses Fortaleza. */
async function confirm(page: Page, { choosesPlace = true } = {}) {
  await button(page, 'Confirmar e continuar').click();
  if (!choosesPlace) return;
  await button(page, 'Escolher local').click();
  await button(page, /^Ceará/).click();
  await button(page, /^Fortaleza/).click();
}

async function attach(page: Page, source: string, file: { name: string; mimeType: string; buffer: Buffer }) {
  await button(page, /^Adicionar anexo/).click();
  const introduction = page.getByRole('dialog').getByRole('button', { name: 'Entendi' });
  await expect(introduction.or(button(page, source))).toBeVisible();
  if (await introduction.isVisible()) await introduction.click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, source).click();
  await (await chooser).setFiles(file);
}

test('a request goes out with place, providers and files, stands first in the list, and its files open', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  expect((await sandbox.requests()).filter(({ path }) => path.startsWith(flow))).toEqual([]);
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Autorizações saúde').click();
  await button(page, 'Nova solicitação').click();
  await expect(page.getByText('(85) 98123-0037')).toBeVisible();
  await confirm(page);
  await button(page, 'Entendi').click();

  await page.getByRole('radio', { name: 'Sim' }).click();
  await button(page, 'Adicionar').click();
  for (const place of [0, 1, 2]) await page.getByRole('checkbox').nth(place).click();
  // A search that fails leaves the list as it was.
  await sandbox.set({ answers: [{ path: `${flow}/providers`, status: 500, times: 1 }] });
  await page.getByPlaceholder('Buscar por nome ou endereço').fill('clinica');
  await button(page, 'Tentar novamente').click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(3);
  await button(page, 'Confirmar').click();
  await expect(page.getByText('Prestadores adicionados: 3 de 3')).toBeVisible();
  await button(page, 'Continuar').click();

  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Adicione ao menos um arquivo')).toBeVisible();
  const order = Buffer.from(makePdf('Pedido novo', ['Marina']));
  await attach(page, 'Documentos', { name: 'Pedido Médico.PDF', mimeType: 'application/pdf', buffer: order });
  await expect(page.getByText('Pedido_Medico.pdf')).toBeVisible();
  await attach(page, 'Enviar foto', { name: 'foto.png', mimeType: 'image/png', buffer: photo });
  await expect(page.getByText('foto.png')).toBeVisible();
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Conclusão')).toBeVisible();

  const sent = await changes(sandbox);
  const number = /request\/(\d+)\/register/.exec(sent.at(-1)?.change ?? '')?.[1];
  expect(sent.map(({ change }) => change.replace(number ?? '', 'N'))).toEqual([
    'POST /request',
    'POST /providers',
    'POST /request/N/file',
    'POST /request/N/file',
    'PATCH /request/N/register',
  ]);
  expect(sent[0]?.body).toEqual({
    nuFone: '85981230037',
    dsEmail: 'm1@example.com',
    cdUf: 'CE',
    nmCidade: 'Fortaleza',
  });
  expect(sent[1]?.body).toMatchObject({ nuControle: Number(number), prestadores: [{ cdPrestador: 501 }, {}, {}] });
  expect(sent[2]?.body).toMatchObject({ arquivo: { name: 'Pedido_Medico.pdf', size: order.length } });

  await button(page, 'Acompanhar solicitação').click();
  await expect(page.getByText('13 resultados encontrados')).toBeVisible();
  await expect(page.getByRole('heading', { name: /^Solicitação/ }).first()).toContainText(number ?? 'none');
  await button(page, 'Ver detalhes').click();
  await button(page, 'Ver foto.png').click();
  await expect(page.getByRole('img', { name: 'foto.png' }).first()).toBeVisible();
  expect(await tracesOf(page)).not.toContain(photo.toString('base64').slice(0, 40));
  await page.goBack();
  await button(page, 'Ver Pedido_Medico.pdf').click();
  await expect(page.frameLocator('iframe[title="Pedido_Medico.pdf"]').locator('canvas').first()).toBeVisible();

  // No way back leads into the request that was sent.
  for (let step = 0; step < 4 && !(await page.getByRole('tab', { name: 'Início' }).isVisible()); step += 1) {
    await page.goBack();
    await expect(page.getByText('Etapa 2 de 2')).toHaveCount(0);
    await expect(page.getByText('Etapa 1 de 2')).toHaveCount(0);
  }
});

test('a further page of providers that fails is asked for again at the next end of the list, and not before', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Sim' }).click();
  await button(page, 'Adicionar').click();
  await page.getByRole('checkbox').first().waitFor();
  const path = `${flow}/providers`;
  await sandbox.set({ answers: [{ path, status: 500, times: 1 }] });
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 5000);
  await page.getByRole('dialog').getByRole('button', { name: 'Tentar novamente' }).click();
  const asked = (await sandbox.requests()).filter((one) => one.path === path);
  expect(asked.map(({ query }) => query?.page)).toEqual(['1', '2']);
  await expect(async () => {
    await page.mouse.wheel(0, -2000);
    await page.mouse.wheel(0, 5000);
    await expect(page.getByText(/ 13$/)).toBeAttached({ timeout: 500 });
  }).toPass();
});

test('whoever is chosen half-way finds nothing of the former person, and asks with their own contacts', async ({
  page,
  sandbox,
}) => {
  await enterAs(page, 'm2', /Renata/);
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Sim' }).click();
  await button(page, 'Adicionar').click();
  await page.getByRole('checkbox').first().click();
  await button(page, 'Confirmar').click();
  await page.getByPlaceholder(/^Digite o prestador/).fill('Perto de onde Renata se trata');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Etapa 2 de 2')).toBeVisible();
  await attach(page, 'Enviar foto', { name: 'renata.png', mimeType: 'image/png', buffer: photo });
  await expect(page.getByText('renata.png')).toBeVisible();

  // She leaves it as it is, and another beneficiary is chosen.
  await page.evaluate(() => globalThis.app.goTo('PlanBeneficiary'));
  await button(page, /^Carla/).click();
  await button(page, 'Confirmar').click();
  await page.getByRole('tab', { name: 'Início' }).waitFor();
  await sandbox.forgetRequests();
  await openList(page);
  await button(page, 'Nova solicitação').click();
  await expect(page.getByText('carla@example.com')).toBeVisible();
  await confirm(page, { choosesPlace: false });
  await expect(page.getByText('Fortaleza/CE')).toBeVisible();
  await button(page, 'Entendi').click();
  await page.getByRole('radio', { name: 'Sim' }).click();
  await expect(page.getByText('Prestadores adicionados: 0 de 3')).toBeVisible();
  await expect(page.getByPlaceholder(/^Digite o prestador/)).toHaveValue('');
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('Etapa 2 de 2')).toBeVisible();
  await expect(page.getByText('renata.png')).toHaveCount(0);
  expect(await changes(sandbox)).toEqual([
    {
      change: 'POST /request',
      body: { nuFone: '85981770246', dsEmail: 'carla@example.com', cdUf: 'CE', nmCidade: 'Fortaleza' },
    },
  ]);
});

/** From the question whom the member prefers back to it, as the back end has refused their request. */
async function beginAnew(page: Page, sandbox: Sandbox) {
  await page.getByRole('radio', { name: 'Não' }).click();
  await sandbox.set({ answers: [{ method: 'POST', path: `${flow}/request`, status: 422, times: 1 }] });
  await button(page, 'Continuar').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Nova solicitação').click();
  await button(page, 'Confirmar e continuar').click();
}

test('in another place the member is asked anew whom they prefer, and any answer counts', async ({ page, sandbox }) => {
  await enterHome(page);
  await beginAuthorization(page);
  await beginAnew(page, sandbox);
  await page.getByRole('link', { name: 'Alterar' }).click();
  await button(page, 'Escolher local').click();
  await button(page, /^Ceará/).click();
  await button(page, /^Sobral/).click();
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('Etapa 2 de 2')).toBeVisible();
  expect((await changes(sandbox)).at(-1)).toMatchObject({ change: 'POST /request', body: { nmCidade: 'Sobral' } });
});

test('what is being sent for one person ends with the choice of the next; a request needs no phone', async ({
  page,
  sandbox,
}) => {
  await enterAs(page, 'm2', /Renata/);
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  await attach(page, 'Enviar foto', { name: 'renata.png', mimeType: 'image/png', buffer: photo });
  await expect(page.getByText('renata.png')).toBeVisible();
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText(/Entre 10 e \d+ caracteres/)).toBeInViewport();
  await page.getByPlaceholder('Digite os detalhes da solicitação').fill('Ressonância do joelho');
  // The answer to the notes, which go first, comes once the next person is there.
  const answer = await holdAnswers(page, /authorization-flow\/request\/\d+$/);
  await button(page, 'Enviar solicitação').click();
  await page.evaluate(() => globalThis.app.goTo('PlanBeneficiary'));
  await button(page, /^Tomás/).click();
  await button(page, 'Confirmar').click();
  await expect(page.getByRole('button', { name: /^Meu perfil, Tomás/ })).toBeVisible();
  answer();

  await openList(page);
  await button(page, 'Nova solicitação').click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, 'Entendi').click();
  await beginAnew(page, sandbox);
  await button(page, 'Continuar').click();
  await expect(page.getByText('Anexe o pedido médico')).toBeVisible();
  const sent = await changes(sandbox);
  expect(sent.at(-1)).toMatchObject({ change: 'POST /request', body: { nuFone: '' } });
  expect(sent.filter(({ change }) => change.endsWith('/register'))).toEqual([]);
});

test('what was not answered is not lost, and nothing is sent twice', async ({ page, sandbox }) => {
  await enterHome(page);
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Sim' }).click();
  await page.getByPlaceholder(/^Digite o prestador/).fill('De preferência na Aldeota');
  await sandbox.set({ answers: [{ method: 'PATCH', path: `${flow}/request/*`, status: 500, times: 1 }] });
  await button(page, 'Continuar').click();
  await button(page, 'Tentar novamente').click();
  await expect(page.getByText('Etapa 2 de 2')).toBeVisible();
  await sandbox.set({ answers: [{ method: 'POST', path: `${flow}/request/*`, lost: true, times: 1 }] });
  await attach(page, 'Enviar foto', { name: 'pedido.png', mimeType: 'image/png', buffer: photo });
  await expect(page.getByText('pedido.png')).toBeVisible();

  // A refusal deletes no file.
  await sandbox.set({ answers: [{ method: 'DELETE', path: `${flow}/request/*`, status: 422, times: 1 }] });
  await button(page, 'Excluir pedido.png').click();
  await button(page, 'Excluir').click();
  await expect(page.getByText('Não foi possível prosseguir com a solicitação')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(button(page, 'Excluir pedido.png')).toBeVisible();
  for (const answer of [unsaid.empty, unsaid.failure, { status: 422 }]) {
    await sandbox.set({ answers: [{ method: 'PATCH', path: `${flow}/request/*`, ...answer, times: 1 }] });
    await button(page, 'Enviar solicitação').click();
    await button(page, 'Tentar novamente').click();
    await expect(button(page, 'Tentar novamente')).toBeHidden();
  }
  // Registered, and nobody hears of it: the next try is refused, and finds it.
  await sandbox.set({
    answers: [
      { method: 'PATCH', path: `${flow}/request/*`, lost: true, times: 1 },
      { method: 'GET', path: `${flow}/request/*`, status: 500, times: 1 },
    ],
  });
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Não conseguimos confirmar o envio')).toBeVisible();
  await button(page, 'Voltar e tentar novamente').click();
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Conclusão')).toBeVisible();
  const sent = (await changes(sandbox)).map(({ change }) => change.replace(/\d+/, 'N'));
  expect(sent).toEqual([
    'POST /request',
    'PATCH /request/N',
    'PATCH /request/N',
    'POST /request/N/file',
    'DELETE /request/N/file/1',
    ...Array(5).fill('PATCH /request/N/register'),
  ]);
});

test('of two files of one name the right one goes, also when nobody answers its deletion', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await beginAuthorization(page);
  await page.getByRole('radio', { name: 'Não' }).click();
  await button(page, 'Continuar').click();
  const picture = { name: 'pedido.png', mimeType: 'image/png', buffer: photo };
  await attach(page, 'Enviar foto', picture);
  const rows = page.getByRole('button', { name: 'Excluir pedido.png' });
  await expect(rows).toHaveCount(1);
  await sandbox.set({ answers: [{ method: 'POST', path: `${flow}/request/*`, lost: true, times: 1 }] });
  await attach(page, 'Enviar foto', picture);
  await expect(rows).toHaveCount(2);

  await sandbox.set({ answers: [{ method: 'DELETE', path: `${flow}/request/*`, lost: true, times: 1 }] });
  await rows.last().click();
  await button(page, 'Excluir').click();
  await expect(page.getByText('Não foi possível prosseguir com a solicitação')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(rows).toHaveCount(2);
  await rows.last().click();
  await button(page, 'Excluir').click();
  await expect(rows).toHaveCount(1);
  const sent = (await changes(sandbox)).map(({ change }) => change.replace(/\d+/, 'N'));
  expect(sent.filter((change) => change.startsWith('DELETE'))).toEqual(Array(2).fill('DELETE /request/N/file/2'));
  expect(sent.at(-1)).toContain('DELETE');
  await page.getByPlaceholder('Digite os detalhes da solicitação').fill('Ressonância do joelho');
  await sandbox.set({ answers: [{ method: 'GET', path: `${flow}/request/*`, status: 500, times: 1 }] });
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('Solicitação enviada com sucesso')).toBeVisible();
  await expect(page.getByText('Não conseguimos carregar os detalhes agora')).toBeVisible();
  await button(page, 'Tentar novamente').click();
  await expect(page.getByText('Conclusão')).toBeVisible();
});

test('a company stands before a new request, not before what there is', async ({ page }) => {
  await enterHome(page, 'm15');
  await openList(page);
  await expect(button(page, 'Imprimir guia')).toBeVisible();
  await button(page, 'Nova solicitação').click();
  const password = page.getByLabel('Digite a senha');
  await password.fill('12345');
  await button(page, 'Validar senha').click();
  await expect(page.getByText(/^Senha incorreta/)).toBeVisible();
  await password.fill('55010');
  await button(page, 'Validar senha').click();
  await button(page, 'Confirmar e continuar').click();
  await expect(button(page, 'Escolher local')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Imprimir guia')).toBeVisible();
});

test('a closed company is named as the reason; passwords stay in reach', async ({ page }) => {
  await enterHome(page, 'm16');
  await openList(page);
  await button(page, 'Nova solicitação').click();
  await expect(page.getByText('Este serviço precisa da autorização da sua empresa')).toBeVisible();
  await button(page, 'Fechar').click();
  await expect(button(page, 'Imprimir guia')).toBeVisible();
});

test('lists go on page by page; a failure is no empty list; guide and letter open or say that they do not', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await sandbox.set({ answers: [{ path: `${flow}/authorizations`, status: 500, times: 1 }] });
  await openList(page);
  await button(page, 'Tentar novamente').click();
  await expect(page.getByText('23 resultados encontrados')).toBeVisible();

  const guide = page.waitForEvent('popup');
  await button(page, 'Imprimir guia').click();
  await (await guide).close();
  const letter = page.waitForEvent('download');
  await button(page, 'Baixar carta de indeferimento').click();
  expect((await letter).suggestedFilename()).toBe('termo-de-indeferimento-7001.pdf');
  await sandbox.set({ answers: [{ path: `${flow}/request/guide/print`, body: { mensagem: 'Guia indisponível' } }] });
  await button(page, 'Imprimir guia').click();
  await expect(page.getByText('Não foi possível prosseguir com a solicitação')).toBeVisible();
  await page.keyboard.press('Escape');

  const goToEnd = async () => {
    await page
      .getByRole('heading', { name: /^\d+ - / })
      .last()
      .scrollIntoViewIfNeeded();
    await page.mouse.wheel(0, 3000);
  };
  // A page that fails takes none of the others away.
  await sandbox.set({ answers: [{ path: `${flow}/authorizations`, status: 500, times: 1 }] });
  await expect(async () => {
    await goToEnd();
    await expect(button(page, 'Tentar novamente')).toBeVisible({ timeout: 500 });
  }).toPass();
  await button(page, 'Tentar novamente').click();
  await expect(async () => {
    await goToEnd();
    const asked = (await sandbox.requests()).filter(({ path }) => path === `${flow}/authorizations`);
    expect(asked.at(-1)?.query.page).toBe('3');
  }).toPass();
});

test('a list that could not be renewed keeps its cards, and another try renews it', async ({ page, sandbox }) => {
  await enterHome(page);
  await openList(page);
  await page.getByRole('tab', { name: 'Em andamento' }).click();
  await sandbox.set({ answers: [{ path: `${flow}/requests`, status: 500 }] });
  await button(page, 'Ver detalhes').click();
  await expect(page.getByRole('heading', { name: 'Mensagens' })).toBeVisible();
  await button(page, 'Voltar').click();
  const again = button(page, 'Tentar novamente');
  await again.scrollIntoViewIfNeeded();
  await expect(button(page, 'Ver detalhes')).toBeAttached();

  const items = [{ nuControle: 77, nuProtocolo: '310077', dsSituacao: 'EM ANALISE' }];
  await sandbox.set({ answers: [{ path: `${flow}/requests`, status: 200, body: { items, total: 1, pages: 1 } }] });
  await again.click();
  await expect(page.getByText('310077')).toBeVisible();
  await expect(again).toBeHidden();
});
