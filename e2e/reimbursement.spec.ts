import type { Page } from '@playwright/test';

import {
  beginRefund,
  button,
  chooseDay,
  dayAgo,
  enter,
  enterAs,
  enterHome,
  expect,
  holdAnswers,
  test,
  tracesOf,
  unsaid,
  type Sandbox,
  type SentRequest,
} from './app';
import { attach, fillRest, findDoctor } from './receipts';

const money = (amount: string) => `R$\u00a0${amount}`;

/** What the back end holds of the newest protocol, receipt by receipt. */
async function heldBy(page: Page, requests: SentRequest[]) {
  const asking = page.waitForRequest(/refund-flow/);
  await page.getByRole('link', { name: 'Abrir o guia' }).click();
  const { authorization = '', 'ocp-apim-subscription-key': key = '' } = (await asking).headers();
  const [protocol] = requests
    .filter(({ path }) => path.endsWith('/finish'))
    .map(({ body }) => (body as { protocol: string }).protocol);
  const answer = await page.request.get(`/v1/refund-flow/protocol?protocol=${protocol}`, {
    headers: { authorization, 'ocp-apim-subscription-key': key },
  });
  const { requests: receipts } = (await answer.json()).content as {
    requests: Record<'provider' | 'invoiceAmount' | 'account' | 'attachments' | 'procedures', unknown>[];
  };
  return receipts.map(({ provider, invoiceAmount, account, attachments, procedures }) =>
    [provider, invoiceAmount, account, attachments, procedures].flat().join(' '),
  );
}

/** In the profile, which a link has opened above what the member is at. */
async function changeAccount(page: Page, account: string, digit: string) {
  await page.evaluate(() => globalThis.app.goTo('MyProfileV2Navigator'));
  await button(page, /^Dados bancários/).click();
  await page.getByLabel('Agência', { exact: true }).fill('2233-1');
  await page.getByLabel('Conta', { exact: true }).fill(`${account}-${digit}`);
  await button(page, 'Salvar').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText('Dados bancários salvos com sucesso.')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(page.getByText(account).filter({ visible: true })).toBeVisible();
}

const unsent = 'Não conseguimos confirmar o envio';

const addAnother = async (page: Page) => {
  await button(page, 'Adicionar outra solicitação').click();
  await button(page, 'Adicionar solicitação').click();
};

test('what the review shows is what is sent, whatever was changed, given up or lost on the way', async ({
  page,
  sandbox,
}) => {
  test.slow(); // three receipts
  await enterHome(page);
  await beginRefund(page, 'Consulta');
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '11', '1.000,01');
  const go = button(page, 'Continuar para anexos');
  await go.dblclick();
  await attach(page, 'a.pdf');
  await attach(page, 'b.pdf');
  await button(page, 'Continuar para revisão').click();

  // Nobody knows this one, and the answers to its receipt and its file are lost.
  await addAnother(page);
  await page.getByLabel('CPF do profissional').fill('529.982.247-25');
  const search = { path: '/v1/refund-flow/providers', status: 500, times: 1 };
  const councils = { ...search, path: '/v1/refund-flow/professionals-councils' };
  await sandbox.set({ answers: [search, councils] });
  await button(page, 'Buscar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).click();
  await button(page, 'Conselho profissional').click();
  // Behind the dialog the list offers the same.
  await page.getByRole('button', { name: 'Tentar novamente' }).last().click();
  await button(page, /^CRM/).click();
  await button(page, 'Estado do conselho').click();
  await button(page, 'Ceará').click();
  await page.getByLabel('Número do conselho').last().fill('777');
  await page.getByLabel('Nome do profissional').fill('Ivo Reis');
  await fillRest(page, '22', '200,02');
  await sandbox.set({
    answers: [
      { path: '/v1/refund-flow/protocol/*', method: 'PATCH', lost: true, times: 1 },
      { path: '/v1/refund-flow/attachment', method: 'POST', lost: true, times: 1 },
    ],
  });
  await go.click();
  await attach(page, 'c.pdf');
  await button(page, 'Continuar para revisão').click();

  await addAnother(page);
  await page.getByRole('radio', { name: 'Pessoa jurídica' }).click();
  await page.getByLabel('CNPJ do prestador').fill('11.222.333/0001-81');
  await button(page, 'Buscar').click();
  await page.getByRole('radio', { name: /Clinica Aurora/ }).click();
  // The council's register knows her with the clinic's name.
  await page.getByRole('radio', { name: 'Número do conselho' }).last().click();
  await button(page, 'Conselho profissional').click();
  await button(page, /^CRM/).click();
  await button(page, 'Estado do conselho').click();
  await button(page, 'Ceará').click();
  await page.getByLabel('Número do conselho').last().fill('1000');
  await page.getByRole('button', { name: 'Buscar' }).filter({ visible: true }).last().click();
  await button(page, 'Ver mais').click();
  await page
    .getByRole('radio', { name: /Estela Farias/ })
    .first()
    .click();
  await fillRest(page, '33', '300,03');
  await go.click();
  await attach(page, 'd.pdf');
  await button(page, 'Continuar para revisão').click();
  await expect(page.getByText(money('1.500,06'))).toBeVisible();

  await button(page, /^1ª/).click();
  await page.getByRole('link', { name: 'Alterar Documento fiscal' }).click();
  await page.getByLabel('Valor total').fill('2.000,01');
  await button(page, 'Voltar à revisão').click();
  await button(page, /^2ª/).click();
  await page.getByRole('link', { name: 'Alterar Anexos' }).click();
  await attach(page, 'e.pdf');
  await button(page, 'Continuar para revisão').click();
  await addAnother(page);
  await page.getByLabel('CPF do profissional').fill('401.501.601-78');
  await button(page, 'Cancelar e voltar à revisão').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText(money('2.500,06'))).toBeVisible();

  for (const answer of [unsaid.failure, unsaid.page]) {
    await sandbox.set({ answers: [{ path: '/v1/refund-flow/*', method: 'PATCH', ...answer, times: 1 }] });
    await button(page, 'Enviar solicitação').click();
    await expect(page.getByText(unsent)).toBeVisible();
    await button(page, 'Fechar').click();
    await expect(page.getByText(unsent)).toBeHidden();
  }
  await button(page, 'Enviar solicitação').dblclick();
  await expect(page.getByText('Solicitação enviada')).toBeVisible();
  const traces = await tracesOf(page);
  for (const secret of ['40150160178', '401.501.601-78', '98123-0037', 'm1@example.com']) {
    expect(traces).not.toContain(secret);
  }
  // The account. Rows are numbered by their time, which may have the same digits in it.
  expect(traces).not.toMatch(/\b20451\b/);
  await button(page, 'Voltar ao menu de reembolso').click();
  expect(await heldBy(page, await sandbox.requests())).toEqual([
    'HELENA PRADO 2000,01 001 1042 20451 7 a.pdf b.pdf',
    'Ivo Reis 200,02 001 1042 20451 7 c.pdf e.pdf',
    'CLINICA AURORA ESTELA FARIAS 300,03 001 1042 20451 7 d.pdf',
  ]);
});

test('a protocol takes further receipts, whoever its first one is for by now and whatever nobody can tell', async ({
  page,
  sandbox,
}) => {
  test.slow(); // three receipts
  await enterAs(page, 'm7', /Heitor/);
  await beginRefund(page, 'Consulta');
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '11', '100,00', 'Heitor');
  const go = button(page, 'Continuar para anexos');
  await go.click();
  await attach(page, 'a.pdf');
  await button(page, 'Continuar para revisão').click();
  await button(page, /^Solicitação/).click();
  // A section that was left half-changed is no part of what is saved unseen.
  await page.getByRole('link', { name: 'Alterar Documento fiscal' }).click();
  await page.getByLabel('Valor total').fill('0,00');
  await button(page, /Dados do paciente/).click();
  await button(page, 'Paciente').click();
  await button(page, /Alice/).click();
  await button(page, 'Voltar à revisão').click();
  await expect(page.getByText('Digite um valor maior que R$ 0,02.')).toBeVisible();
  await page.getByLabel('Valor total').fill('100,00');
  const isAware = page.getByRole('checkbox', { name: /Estou ciente/ });
  await isAware.click();
  await button(page, /Dados do paciente/).click();
  await button(page, 'Voltar à revisão').click();
  await expect(page.getByText('Este campo é obrigatório.')).toBeInViewport();
  await isAware.click();
  await button(page, 'Voltar à revisão').click();

  await addAnother(page);
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '22', '20,00', 'Alice');
  const path = '/v1/refund-flow/protocol';
  await sandbox.set({
    answers: [
      { path, method: 'GET', status: 422, times: 3 },
      { path: `${path}/*`, method: 'PATCH', lost: true, times: 1 },
    ],
  });
  const failed = page.getByText('Não conseguimos continuar');
  await go.click();
  await expect(failed).toBeVisible();
  await sandbox.set({ answers: [{ path: `${path}/*`, method: 'PATCH', status: 500, times: 1 }] });
  await button(page, 'Tentar novamente').click();
  await expect(failed).toBeHidden();
  await go.click();
  await expect(failed).toBeVisible();
  await closeFailure(page);
  // It has arrived, as turns out once the protocol is to be sent.
  await button(page, 'Cancelar e voltar à revisão').click();
  await button(page, 'Confirmar').click();
  await expect(button(page, 'Enviar solicitação')).toBeVisible();
  await changeAccount(page, '998877', '6');
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText('O recibo já estava salvo e continua na solicitação.')).toBeVisible();
  await attach(page, 'c.pdf');
  await button(page, 'Continuar para revisão').click();

  await addAnother(page);
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '33', '30,00', 'Heitor');
  await go.click();
  await attach(page, 'b.pdf');
  await button(page, 'Continuar para revisão').click();
  await button(page, 'Enviar solicitação').click();
  await button(page, 'Voltar ao menu de reembolso').click();
  expect(await heldBy(page, await sandbox.requests())).toEqual([
    'HELENA PRADO 100,00 001 2233 1 998877 6 a.pdf',
    'HELENA PRADO 20,00 001 2233 1 998877 6 c.pdf',
    'HELENA PRADO 30,00 001 2233 1 998877 6 b.pdf',
  ]);
});

test('what the back end never takes holds up nothing else, and after a failed sending all can be corrected', async ({
  page,
  sandbox,
}) => {
  test.slow(); // two receipts
  await enterHome(page);
  await beginRefund(page, 'Consulta');
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '11', '100,00');
  const go = button(page, 'Continuar para anexos');
  await go.click();
  const files = '/v1/refund-flow/attachment';
  await sandbox.set({
    answers: [
      { path: files, method: 'POST', status: 500, times: 1 },
      { path: `${files}/*`, method: 'DELETE', status: 504 },
    ],
  });
  await attach(page, 'x.pdf');
  await expect(page.getByText('Não conseguimos enviar o arquivo')).toBeVisible();
  await button(page, 'Voltar').click();
  await go.click();
  await attach(page, 'a.pdf');
  await button(page, 'Excluir a.pdf').click();
  await button(page, 'Excluir').click();
  await expect(page.getByText('Não foi possível prosseguir com a solicitação')).toBeVisible();
  await page.keyboard.press('Escape');
  await button(page, 'Continuar para revisão').click();

  // Not even whether it is there is answered.
  const path = '/v1/refund-flow/protocol';
  await sandbox.set({ answers: [path, `${path}/*`].map((one) => ({ path: one, status: 500 })) });
  const giveUp = async () => {
    await closeFailure(page);
    await button(page, 'Cancelar e voltar à revisão').click();
    await button(page, 'Confirmar').click();
    await expect(button(page, 'Enviar solicitação')).toBeEnabled();
  };
  await addAnother(page);
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '22', '20,00');
  await go.click();
  await giveUp();
  const retype = async (amount: string) => {
    await button(page, /^Solicitação/).click();
    await page.getByRole('link', { name: 'Alterar Documento fiscal' }).click();
    await page.getByLabel('Valor total').fill(amount);
    await button(page, 'Voltar à revisão').click();
  };
  await retype('900,00');
  await giveUp();

  await sandbox.set({ answers: [{ path, method: 'PUT' }] });
  const fail = async (isSent: boolean) => {
    const answer = { path: '/v1/refund-flow/*', method: 'PATCH', status: 500, times: 1, done: isSent };
    await sandbox.set({ answers: [answer] });
    await button(page, 'Enviar solicitação').click();
    await expect(page.getByText(unsent)).toBeVisible();
    await button(page, 'Fechar').click();
  };
  await fail(false);
  await retype('150,00');
  // It has gone out all the same, and takes no change any more.
  await fail(true);
  await retype('170,00');
  await giveUp();
  await button(page, 'Enviar solicitação').click();
  await button(page, 'Voltar ao menu de reembolso').click();
  await sandbox.set({ answers: [{ path }] });
  expect(await heldBy(page, await sandbox.requests())).toEqual(['HELENA PRADO 150,00 001 1042 20451 7 a.pdf']);
});

test('whoever has sent a receipt leaves only after its answer, which would replace what they correct meanwhile', async ({
  page,
  sandbox,
}) => {
  await enterHome(page);
  await beginRefund(page, 'Consulta');
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '11', '100,00');
  const path = '/v1/refund-flow/protocol';
  await sandbox.set({ answers: [{ path, status: 500 }] });
  const fail = await holdAnswers(page, `**${path}`);
  await button(page, 'Continuar para anexos').click();
  for (const way of ['Voltar', 'Fechar']) await button(page, way).click();
  await page.goBack();
  fail();
  await closeFailure(page);
  await button(page, 'Voltar').click();
  await expect(button(page, 'Consulta')).toBeVisible();
});

const closeFailure = (page: Page) =>
  page
    .getByRole('dialog')
    .filter({ hasText: 'Não conseguimos continuar' })
    .getByRole('button', { name: 'Fechar' })
    .click();

const lose = (sandbox: Sandbox, path: string, method: string) =>
  sandbox.set({ answers: [{ path: `/v1/refund-flow/${path}`, method, lost: true, times: 1 }] });

/** From the start to the therapies of a receipt of 300,00. */
async function beginTherapies(page: Page, number: string) {
  await enterHome(page);
  await beginRefund(page, 'Terapias');
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, number, '300,00');
  await button(page, 'Continuar').click();
}

async function enterTherapy(page: Page, amount: string, type = 'Fonoaudiologia') {
  await button(page, 'Especialidade').click();
  await button(page, 'Cardiologia').click();
  await button(page, 'Tipo de terapia').click();
  await button(page, type).click();
  await chooseDay(page, 'Escolha a data');
  await page.getByLabel('Valor da sessão').fill(amount);
}

/** Adds a therapy, and goes back to type another amount into the receipt. Gives what warns of that. */
async function retypeAmount(page: Page, amount: string) {
  await enterTherapy(page, '300,00');
  await button(page, 'Salvar terapia').click();
  await button(page, 'Voltar').click();
  const warning = page.getByRole('dialog').filter({ hasText: 'Você pode perder as terapias' });
  await warning.getByRole('button', { name: 'Continuar' }).click();
  await button(page, /^Documento fiscal/).click();
  await page.getByLabel('Valor total').fill(amount);
  return warning;
}

test('whoever gives up another amount has receipt and therapies as they were, though it had arrived', async ({
  page,
  sandbox,
}) => {
  test.slow(); // a whole request
  await beginTherapies(page, '77');
  const warning = await retypeAmount(page, '400,00');
  await lose(sandbox, 'protocol', 'PUT');
  await button(page, 'Continuar').click();
  await closeFailure(page);
  // Something above it, a message that is opened for example, brings the warning again.
  await page.evaluate(() => globalThis.app.goTo('MyProfileV2Navigator'));
  await expect(button(page, /^Dados bancários/)).toBeVisible();
  await page.goBack();
  await warning.getByRole('button', { name: 'Cancelar' }).click();
  await expect(page.getByText('Informe as terapias realizadas')).toBeVisible();
  await button(page, 'Continuar').click();
  await attach(page, 't.pdf');
  await button(page, 'Continuar para revisão').click();
  await expect(page.getByText('Total solicitado')).toBeVisible();
  await expect(page.getByText(money('400,00')).filter({ visible: true })).toHaveCount(0);
  await button(page, 'Enviar solicitação').click();
  await button(page, 'Voltar ao menu de reembolso').click();
  expect(await heldBy(page, await sandbox.requests())).toEqual([
    `HELENA PRADO 300,00 001 1042 20451 7 t.pdf ${dayAgo(0)} 30000`,
  ]);
});

test('a receipt that is saved once more loses its therapies at the back end: they are asked for anew', async ({
  page,
  sandbox,
}) => {
  test.slow(); // a whole request
  await beginTherapies(page, '78');
  await retypeAmount(page, '250,00');
  await button(page, 'Continuar').click();
  await enterTherapy(page, '250,00');
  await button(page, 'Salvar terapia').click();
  await button(page, 'Continuar').click();
  await attach(page, 't.pdf');
  await button(page, 'Continuar para revisão').click();
  await button(page, 'Enviar solicitação').click();
  await button(page, 'Voltar ao menu de reembolso').click();
  expect(await heldBy(page, await sandbox.requests())).toEqual([
    `HELENA PRADO 250,00 001 1042 20451 7 t.pdf ${dayAgo(0)} 25000`,
  ]);
});

test('the back end is sent off with the sessions that the page shows, whichever answers were lost on the way', async ({
  page,
  sandbox,
}) => {
  test.slow(); // two therapies
  await beginTherapies(page, '77');
  await enterTherapy(page, '250,00');
  await lose(sandbox, 'procedure', 'POST');
  await button(page, 'Adicionar sessão').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Salvar terapia').dblclick();
  await expect(page.getByText(money('250,00'))).toBeVisible();
  await button(page, 'Continuar').click();
  await expect(page.getByText('Os valores não são iguais')).toBeVisible();
  await button(page, 'Revisar valores').click();

  await button(page, 'Detalhes').click();
  await button(page, 'Editar terapia').click();
  await button(page, 'Editar').click();
  await page.getByLabel('Valor da sessão').first().fill('300,00');
  await lose(sandbox, 'procedure', 'PUT');
  await button(page, 'Salvar alterações').click();
  await button(page, 'Tentar novamente').click();
  await button(page, 'Salvar alterações').click();
  await chooseDay(page, 'Escolha a data', 1);
  await page.getByLabel('Valor da sessão').last().fill('20,00');
  await button(page, 'Adicionar sessão').click();
  await lose(sandbox, 'protocols/*', 'DELETE');
  for (const isLost of [true, false]) {
    await button(page, 'Excluir Sessão 2').click();
    await button(page, 'Excluir sessão').click();
    if (isLost) await button(page, 'Tentar novamente').click();
  }
  await expect(button(page, 'Excluir Sessão 2')).toBeHidden();
  await button(page, 'Salvar terapia').click();
  await expect(page.getByText(money('300,00'))).toBeVisible();

  // It is gone there and stays here: so it goes out.
  await button(page, 'Detalhes').click();
  await button(page, 'Excluir').click();
  await lose(sandbox, 'protocols/*', 'DELETE');
  await button(page, 'Excluir terapia').click();
  await button(page, 'Tentar novamente').click();
  await page.getByRole('button', { name: 'Fechar' }).filter({ visible: true }).last().click();
  await button(page, 'Continuar').click();
  await attach(page, 't.pdf');
  await button(page, 'Continuar para revisão').click();
  await changeAccount(page, '998877', '6');
  await lose(sandbox, 'procedure', 'POST');
  await button(page, 'Enviar solicitação').click();
  await button(page, 'Tentar novamente').click();
  await sandbox.set({ answers: [{ path: '/v1/refund-flow/*', method: 'PATCH', status: 500, done: true, times: 1 }] });
  await button(page, 'Enviar solicitação').click();
  await expect(page.getByText(unsent)).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Voltar').click();
  await button(page, 'Continuar para revisão').click();

  // It had arrived: the account that was changed since comes too late, and the member reads which one counts.
  await changeAccount(page, '112233', '4');
  await button(page, 'Enviar solicitação').click();
  const ending = page.getByRole('dialog', { name: 'Conclusão' });
  await expect(ending.getByText('vale com os dados anteriores')).toBeVisible();
  await button(page, 'Voltar ao menu de reembolso').click();
  expect(await heldBy(page, await sandbox.requests())).toEqual([
    `HELENA PRADO 300,00 001 2233 1 998877 6 t.pdf ${dayAgo(0)} 30000`,
  ]);
});

interface Filed {
  specialty: { code: string };
}

test('sessions that the back end refuses to change stay as they were, and hold nobody', async ({ page, sandbox }) => {
  test.slow(); // a whole request
  await beginTherapies(page, '79');
  await enterTherapy(page, '300,00');
  await button(page, 'Adicionar sessão').click();
  const edit = async (answers: { status: number; times?: number }[]) => {
    await button(page, 'Editar').click();
    await page.getByLabel('Valor da sessão').first().fill('200,00');
    await sandbox.set({ answers: answers.map((answer) => ({ path: '/v1/refund-flow/procedure', ...answer })) });
    for (const _ of answers) {
      await button(page, 'Salvar alterações').click();
      await closeFailure(page);
    }
    await button(page, 'Cancelar').click();
    await expect(page.getByText(money('300,00')).first()).toBeVisible();
  };
  await edit([{ status: 500, times: 1 }, { status: 422 }]);
  await edit([{ status: 500 }]);
  await button(page, 'Salvar terapia').click();
  // Another specialty is saved all the same, and goes out with the protocol.
  await button(page, 'Detalhes').click();
  await button(page, 'Editar terapia').click();
  await button(page, /^Especialidade/).click();
  await button(page, 'Acupuntura').click();
  await button(page, 'Salvar terapia').click();
  await expect(page.getByText('Acupuntura').filter({ visible: true })).toBeVisible();

  // Another therapy is given up. What can't be deleted at once is gone before the protocol is sent.
  await button(page, 'Adicionar outra terapia').click();
  await enterTherapy(page, '20,00', 'Psicoterapia individual');
  await button(page, 'Adicionar sessão').click();
  await closeFailure(page);
  await sandbox.set({
    answers: [
      { path: '/v1/refund-flow/procedure' },
      { path: '/v1/refund-flow/protocols/*', method: 'DELETE', status: 500, times: 1 },
    ],
  });
  await button(page, 'Adicionar sessão').click();
  await expect(page.getByText('Sessão 2')).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Sair sem salvar').click();
  await closeFailure(page);
  await button(page, 'Continuar').click();
  await attach(page, 't.pdf');
  await button(page, 'Continuar para revisão').click();
  await button(page, 'Enviar solicitação').click();
  await button(page, 'Voltar ao menu de reembolso').click();
  expect(await heldBy(page, await sandbox.requests())).toEqual([
    `HELENA PRADO 300,00 001 1042 20451 7 t.pdf ${dayAgo(0)} 30000`,
  ]);
  const filed = (await sandbox.requests()).flatMap(({ method, path, status, body }) =>
    method === 'POST' && status === 200 && path.endsWith('/procedure') ? [(body as Filed).specialty.code] : [],
  );
  expect(filed.at(-1)).not.toBe(filed[0]);
});

const profile = 'Complete seu perfil para continuar';
for (const [member, who, texts] of [
  ['m2', /Renata/, [profile, 'conta bancária']],
  ['m9', undefined, [profile, 'celular, seu e-mail e sua conta bancária']],
  ['m17', undefined, ['Para prosseguir é necessário completar o seu perfil']],
  ['m13', undefined, ['Dados do titular', 'Empresa']],
] as const) {
  test(`${member} reads at the first step what their profile lacks`, async ({ page }) => {
    await enter(page, member);
    if (who) {
      await button(page, who).click();
      await button(page, 'Confirmar').click();
    }
    await page.getByRole('tab', { name: 'Início' }).waitFor();
    await page.evaluate(() => globalThis.app.goTo('ReimbursementNavigator'));
    await button(page, 'Solicitar reembolso').click();
    await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
    await button(page, 'Continuar').click();
    for (const text of texts) {
      const found = page.getByText(text).filter({ visible: true }).first();
      await expect(found).toBeVisible();
      if (text === 'Dados do titular') await found.click();
    }
  });
}

test('a request belongs to whom it was begun for: another beneficiary, chosen above it, closes it', async ({
  page,
  context,
  sandbox,
}) => {
  test.slow(); // a whole request, and a search above it
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -3.7319, longitude: -38.5267 });
  const bank = { bank: '001', branch: '1042', account: '20452', digit: '7' };
  await sandbox.set({ office: { 'm2@example.com': { person: { bank } } } });
  await enterAs(page, 'm2', /Renata/);
  await beginRefund(page, 'Consulta');
  await findDoctor(page, '401.501.601-78', 'Helena Prado');
  await fillRest(page, '11', '100,00', 'Renata');
  await button(page, 'Continuar para anexos').click();
  await attach(page, 'a.pdf');
  await button(page, 'Continuar para revisão').click();
  await expect(button(page, 'Enviar solicitação')).toBeEnabled();
  await page.evaluate(() => globalThis.app.goTo('MedicalGuideNavigator'));
  await button(page, 'Próximo a mim').click();
  await page.getByRole('radio', { name: 'Exames, procedimentos e terapias' }).click();
  await button(page, /^Buscar$/).click();
  await button(page, 'Agendar').click();
  await button(page, 'Trocar plano e beneficiário').click();
  await button(page, /^Tomás/).click();
  for (const before of ['Resultados da busca', 'Tipo de serviço', 'Locais favoritos']) {
    await expect(page.getByText(before).filter({ visible: true }).first()).toBeVisible();
    await button(page, 'Voltar').click();
  }
  await expect(page.getByText('O que você quer fazer?')).toBeVisible();
  expect((await sandbox.requests()).filter(({ path }) => path.endsWith('/finish'))).toEqual([]);
});
