import type { Page } from '@playwright/test';

import { button, enter, enterHome, expect, holdAnswers, leaveFor, test, tracesOf, unsaid } from './app';

const contacts = '/v2/beneficiary/contacts';
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).filter({ visible: true });
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true }).filter({ visible: true }).last();
const typeCode = (page: Page, code = '1234567') => field(page, 'Código de segurança').fill(code);

async function openDrawer(page: Page) {
  await button(page, /^Meu perfil/).click();
  return page.getByRole('dialog', { name: 'Meu perfil' });
}

async function openData(page: Page) {
  await openDrawer(page);
  await button(page, 'Dados de cadastro').click();
  await expect(heading(page, 'Dados de cadastro')).toBeVisible();
}

async function changeContact(page: Page, name: string, to: string) {
  await button(page, new RegExp(`^${name}`)).click();
  await field(page, name).fill(to);
  await button(page, 'Salvar').click();
  await typeCode(page);
  await expect(page.getByText(`${name} alterado com sucesso.`)).toBeVisible();
  await button(page, 'Voltar').click();
}

async function typeAddress(page: Page, street: string) {
  await field(page, 'CEP').fill('99999999');
  await expect(page.getByText(/^Não encontramos o endereço/)).toBeVisible();
  const address = { 'Rua ou avenida': street, Número: '12', Bairro: 'Centro', Cidade: 'Fortaleza', Estado: 'CE' };
  for (const [name, value] of Object.entries(address)) await field(page, name).fill(value);
}

test('what a member fills in reaches everything that shows it, and leaves no trace', async ({ page, sandbox }) => {
  await enterHome(page, 'm9');
  await expect((await openDrawer(page)).getByText('63%')).toBeVisible();
  await button(page, 'Dados de cadastro').click();
  await expect(page.getByText('Cadastre uma conta para receber reembolsos.')).toBeVisible();

  // Whatever becomes of asking anew, the new phone shows.
  await sandbox.set({ answers: [{ path: contacts, status: 500, delay: 300, times: 1 }] });
  await changeContact(page, 'Celular', '85987654321');
  await expect(button(page, /^Celular/)).toContainText('(85) 98765-4321');
  await changeContact(page, 'E-mail', 'raimundo.pinto@example.com');

  await button(page, /^Endereço/).click();
  await typeAddress(page, 'Beira Mar');
  await field(page, 'Número').fill('12 apto 3');
  await button(page, 'Salvar').click();
  await expect(field(page, 'Número')).toBeFocused();
  await field(page, 'Número').fill('12');
  await button(page, 'Salvar').click();
  await expect(button(page, /^Endereço/)).toContainText('Beira Mar, 12 - Centro, Fortaleza - CE, CEP: 99999-999');

  await button(page, /^Dados bancários/).click();
  await button(page, /Banco/).click();
  await page.getByRole('button', { name: /Banco do Litoral/ }).click();
  await field(page, 'Agência').fill('1042');
  await field(page, 'Conta').fill('123');
  await button(page, 'Salvar').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText(/^O banco não reconhece essa conta/)).toBeInViewport();
  await field(page, 'Conta').fill('998877');
  await field(page, 'Conta: Dígito').fill('x');
  // It is registered, and nobody can tell: the next try must not register another one.
  const path = '/v1/refund-flow/beneficiary-bank';
  await sandbox.set({
    answers: [
      { path, method: 'POST', lost: true, times: 1 },
      { path, method: 'GET', status: 500, times: 1 },
    ],
  });
  await button(page, 'Salvar').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText(/^Não recebemos a confirmação/)).toBeVisible();
  await button(page, 'Salvar').click();
  await button(page, 'Confirmar').click();
  await expect(page.getByText('Dados bancários salvos com sucesso.')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, /^Dados bancários/)).toContainText('agência 1042, conta 998877-X');
  await button(page, 'Voltar').click();

  await expect((await openDrawer(page)).getByText('100%')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Agendar consulta' }).click();
  await expect(page.getByRole('dialog').getByText('(85) 98765-4321')).toBeVisible();
  await expect(page.getByRole('dialog').getByText('raimundo.pinto@example.com')).toBeVisible();
  await button(page, 'Fechar').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.evaluate(() => globalThis.app.goTo('AccountOptions'));
  await expect(page.getByText('raimundo.pinto@example.com')).toBeVisible();
  await button(page, 'Endereço').click();
  await expect(page.getByText('Beira Mar', { exact: true })).toBeVisible();
  await button(page, 'Dados bancários').click();
  await expect(page.getByText('998877', { exact: true })).toBeVisible();

  const traces = await tracesOf(page);
  for (const secret of ['98765', 'raimundo.pinto', '998877', '99999999']) expect(traces).not.toContain(secret);
});

test('a change that goes wrong keeps what was typed, and a code is spent once', async ({ page, sandbox }) => {
  const path = '/v1/beneficiary-flow/celular';
  await enterHome(page);
  await openData(page);
  await button(page, /^Celular/).click();
  await field(page, 'Celular').fill('85987654321');
  await sandbox.set({ answers: [{ path, body: { sucess: false }, times: 1 }] });
  await button(page, 'Salvar').click();
  await expect(page.getByText('Por favor, tente novamente mais tarde.')).toBeVisible();
  await expect(field(page, 'Celular')).toHaveValue('(85) 98765-4321');
  await button(page, 'Salvar').click();
  await typeCode(page, '7654321');
  await expect(page.getByText(/^Código inválido ou expirado/)).toBeVisible();

  for (const answer of Object.values(unsaid)) {
    await sandbox.set({ answers: [{ path, ...answer, times: 1 }] });
    await Promise.all([page.waitForRequest(`**${path}`), typeCode(page)]);
    await expect(page.getByText('Não conseguimos confirmar o código.')).toBeVisible();
    await field(page, 'Código de segurança').fill('');
  }

  // After two minutes another code can be asked for; one that never went out is not waited for.
  await leaveFor(page, 0.05);
  await sandbox.set({ answers: [{ path: `${path}/resend`, ...unsaid.failure, times: 1 }] });
  await button(page, 'Reenviar código').click();
  await expect(page.getByText('Não conseguimos reenviar o código. Tente novamente.')).toBeVisible();
  await button(page, 'Reenviar código').click();
  await expect(button(page, /^Reenviar código em/)).toBeDisabled();

  // The phone is changed, and for a while nobody can tell.
  await sandbox.set({
    answers: [
      { path, lost: true, times: 1 },
      { path: contacts, status: 500, times: 1 },
    ],
  });
  await typeCode(page);
  await expect(page.getByText('Não conseguimos confirmar o código.')).toBeVisible();
  await button(page, 'Tentar novamente').click();
  await expect(page.getByText('Celular alterado com sucesso.')).toBeVisible();
  await expect(field(page, 'Celular')).toHaveValue('(85) 98765-4321');

  await button(page, 'Voltar').click();
  await button(page, /^Endereço/).click();
  await typeAddress(page, 'Quadra 5');
  await sandbox.set({ answers: [{ path: '/v2/beneficiary/address', method: 'POST', status: 201, times: 1 }] });
  await button(page, 'Salvar').click();
  await expect(page.getByText('Por favor, tente novamente mais tarde.')).toBeVisible();
  await expect(field(page, 'Rua ou avenida')).toHaveValue('Quadra 5');
  await button(page, 'Salvar').click();
  await expect(button(page, /^Endereço/)).toContainText('Quadra 5, 12 - Centro');
});

test('contacts that do not load leave the rest as it is, and can be changed all the same', async ({
  page,
  sandbox,
}) => {
  await sandbox.set({ answers: [{ path: contacts, status: 500 }] });
  await enterHome(page);
  await openData(page);
  await expect(button(page, /^Celular/)).toContainText('Não conseguimos carregar.');
  await expect(button(page, /^Dados bancários/)).toContainText('agência');

  await changeContact(page, 'Celular', '85987654321');
  await button(page, /^Endereço/).click();
  await typeAddress(page, 'Beira Mar');
  await button(page, 'Salvar').click();

  await expect(heading(page, 'Dados de cadastro')).toBeVisible();
  await sandbox.set({ answers: [{ path: contacts }] });
  await button(page, 'Voltar').click();
  await openData(page);
  await expect(button(page, /^Celular/)).toContainText('(85) 98765-4321');
  await expect(button(page, /^Endereço/)).toContainText('Beira Mar, 12');
});

test("the older profile follows its member, and never takes one person's change for another's", async ({
  page,
  sandbox,
}) => {
  await sandbox.set({ toggles: { ADD__APP_FEATURE_NEW_PROFILE: false } });
  await enter(page, 'm2');
  await button(page, /^Renata/).click();
  await button(page, 'Confirmar').click();
  await button(page, /^Renata/).click();
  await button(page, 'Meu perfil').click();

  // A code that nobody types changes nothing.
  await button(page, /^Alterar, Celular/).click();
  await field(page, 'Novo celular').fill('85911112222');
  await button(page, 'Salvar').click();
  await expect(heading(page, /^Celular de Renata/)).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(page.getByText(/^O celular não foi alterado/)).toBeVisible();
  await expect(field(page, 'Novo celular')).toHaveValue('(85) 91111-2222');

  await button(page, 'Endereço').click();
  await page.getByRole('button', { name: 'Alterar', exact: true }).last().click();
  await typeAddress(page, 'São João');
  const answers = [
    await holdAnswers(page, '**/v1/beneficiary-flow/celular', { times: 1 }),
    await holdAnswers(page, '**/v2/beneficiary/address', { method: 'POST', times: 1 }),
  ];
  await button(page, 'Salvar').click();
  await page.getByRole('button', { name: 'Salvar', exact: true }).last().click();
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Carla/).click();
  await expect(page.getByText('(85) 98177-0246')).toBeVisible();
  answers.forEach((answer) => answer());
  await page.waitForTimeout(1000);
  await expect(heading(page, /^Celular de/)).toHaveCount(0);
  await expect(page.getByText('(85) 98177-0246')).toBeVisible();
  await expect(button(page, 'Endereço')).toHaveCount(0);

  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Renata/).click();
  await expect(page.getByText('(85) 98123-0074')).toBeVisible();
  await button(page, 'Endereço').click();
  await expect(page.getByText('São João', { exact: true })).toBeVisible();

  // A code that is being looked at may change the phone: they wait until that is known.
  await button(page, /^Alterar, Celular/).click();
  await field(page, 'Novo celular').fill('85911113333');
  await button(page, 'Salvar').click();
  const answer = await holdAnswers(page, '**/v1/beneficiary-flow/celular', { method: 'PATCH' });
  await typeCode(page);
  await button(page, 'Voltar').click();
  await page.goBack();
  await expect(heading(page, /^Celular de Renata/)).toBeVisible();
  answer();
  await expect(page.getByText('(85) 91111-3333')).toBeVisible();
});

test('each member of the family decides what the company may see', async ({ page, sandbox }) => {
  const path = '/v1/company-authorization/enable';
  const access = page.getByRole('switch', { name: 'Acesso da empresa' });
  const openAccess = async () => {
    await openDrawer(page);
    await button(page, 'Acesso e privacidade').click();
  };
  await enter(page, 'm42');
  await button(page, /^Patrícia/).click();
  await button(page, 'Confirmar').click();
  await openAccess();
  await access.click();
  await sandbox.set({ answers: [{ path, status: 500, times: 1 }] });
  await button(page, 'Retirar acesso').click();
  await expect(page.getByText('Não conseguimos salvar sua escolha')).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Retirar acesso').click();
  await expect(access).not.toBeChecked();
  await button(page, 'Voltar').click();

  await (await openDrawer(page)).getByText('Alterar beneficiário').click();
  await button(page, /^Breno/).click();
  await openAccess();
  await access.click();
  await expect(page.getByText(/compartilha seus dados com a empresa do titular/)).toBeVisible();
  await button(page, 'Permitir acesso').click();
  await expect(page.getByText('Marque esta opção para permitir o acesso.')).toBeVisible();
  await page.getByRole('checkbox').click();
  await sandbox.set({ answers: [{ path, lost: true, times: 1 }] });
  await button(page, 'Permitir acesso').click();
  await expect(access).toBeChecked();
  await button(page, 'Voltar').click();

  await (await openDrawer(page)).getByText('Alterar beneficiário').click();
  await button(page, /^Patrícia/).click();
  await openAccess();
  await expect(access).not.toBeChecked();

  // Whoever gets no reimbursements keeps no account for them.
  const expectNone = async () => {
    await expect(button(page, /^Endereço/)).toBeVisible();
    await expect(page.getByText('Dados bancários').filter({ visible: true })).toHaveCount(0);
  };
  await button(page, 'Voltar').click();
  await openData(page);
  await expectNone();
  await page.evaluate(() => globalThis.app.goTo('AccountOptions'));
  await expect(heading(page, /^Cadastro de/)).toHaveCount(0);
  await expectNone();
});

test('each permission follows the phone, also after a visit to its settings', async ({ page, context }) => {
  await enterHome(page);
  await openDrawer(page);
  await button(page, 'Permissões do aplicativo').click();
  const row = (name: string) => button(page, new RegExp(`^${name}`));
  await expect(row('Localização')).not.toContainText('Acesso permitido');
  await row('Agenda').click();
  await expect(row('Agenda')).toContainText('Acesso permitido');

  await context.grantPermissions(['geolocation']);
  await leaveFor(page);
  await expect(row('Localização')).toContainText('Acesso permitido');
  await context.clearPermissions();
  await leaveFor(page);
  await expect(row('Localização')).not.toContainText('Acesso permitido');
});
