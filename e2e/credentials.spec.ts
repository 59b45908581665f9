import type { Page } from '@playwright/test';

import { expect, signIn, test, tracesOf } from './app';

const code = '1234567';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const field = (page: Page, name: string) => page.getByLabel(name, { exact: true });

async function open(page: Page, termsAccepted = true) {
  if (termsAccepted) {
    await page.addInitScript(() => localStorage.setItem('@Storage:accept_terms', 'true'));
  }
  await page.goto('/');
}

async function enter(page: Page, identifier: string, word: string) {
  await field(page, 'Usuário').fill(identifier);
  await field(page, 'Senha').fill(word);
  await button(page, 'Acessar conta').click();
}

async function identify(page: Page, identifier: string, birthDate = '10/05/1980') {
  await field(page, 'Digite seu CPF, Carteirinha ou E-mail').fill(identifier);
  await field(page, 'Digite sua data de nascimento').fill(birthDate);
  await button(page, 'Recuperar senha').click();
}

async function giveCode(page: Page, typed = code) {
  await field(page, 'Código de segurança').fill(typed);
  await button(page, 'Validar código').click();
}

async function setPassword(page: Page, word: string) {
  await field(page, 'Digite a nova senha').fill(word);
  await field(page, 'Repita a nova senha').fill(word);
}

/** From the home to the new password. */
async function changePassword(page: Page) {
  await button(page, 'Meu perfil, Elisa').click();
  await button(page, 'Acesso e privacidade').click();
  await page.getByRole('button', { name: 'Alterar senha' }).click();
  await giveCode(page);
}

const isSignedIn = (page: Page) => expect(page.getByText('Boas-vindas ao novo aplicativo')).toBeVisible();

test('a new member signs up, signs in, forgets the password, sets a new one, changes it and signs off', async ({
  page,
}) => {
  const secrets: string[] = [code];
  const leavesNothing = async () => {
    const traces = await tracesOf(page);
    for (const secret of secrets) expect(traces).not.toContain(secret);
  };
  const signOff = async () => {
    await button(page, 'Meu perfil, Elisa').click();
    await button(page, 'Sair da conta').click();
    await button(page, 'Confirmar').click();
    await expect(field(page, 'Usuário')).toBeVisible();
  };
  await open(page, false);

  await button(page, 'Criar conta').click();
  await field(page, 'Digite seu CPF ou carteirinha').fill('18423643247');
  await expect(field(page, 'Digite seu CPF ou carteirinha')).toHaveValue('184.236.432-47');
  await button(page, 'Continuar').click();
  await button(page, 'Li e concordo').click();
  await field(page, 'Digite sua data de nascimento').fill('10051980');
  await field(page, 'Digite seu e-mail').fill('elisa@example.com');
  await field(page, 'Confirme seu e-mail').fill('elisa@example.com');
  await field(page, 'Digite seu celular').fill('85999998888');
  await field(page, 'Confirme seu celular').fill('85999998888');
  await button(page, 'Continuar').click();
  await expect(page.getByText('(85) *****-8888')).toBeVisible();
  await giveCode(page, '7654321');
  await expect(page.getByText('Código de segurança inválido')).toBeVisible();
  await expect(field(page, 'Código de segurança')).toBeFocused();
  await page.keyboard.type(code);
  await button(page, 'Validar código').click();
  secrets.push('Abc12!');
  await field(page, 'Digite a senha').fill('Abc12!');
  await field(page, 'Repita a senha').fill('Abc12!');
  await leavesNothing();
  await button(page, 'Finalizar').click();
  await expect(page.getByText('Sua conta foi criada!')).toBeVisible();
  await button(page, 'Acessar conta').click();

  await enter(page, 'elisa@example.com', 'Abc12!');
  await button(page, 'Pular').click();
  await signOff();

  await page.getByText('Esqueci minha senha').click();
  await identify(page, 'elisa@example.com');
  await button(page, 'Entendi').click();
  await giveCode(page);
  secrets.push('Def34#');
  await setPassword(page, 'Def34#');
  await leavesNothing();
  await button(page, 'Finalizar').click();
  await expect(page.getByText('Sua senha foi alterada')).toBeVisible();
  await button(page, 'Acessar conta').click();

  await enter(page, '18423643247', 'Abc12!');
  await expect(page.getByRole('alert')).toHaveText(/Usuário ou senha incorretos/);
  await enter(page, '18423643247', 'Def34#');
  await changePassword(page);
  secrets.push('Ghi56%');
  await setPassword(page, 'Ghi56%');
  await leavesNothing();
  await button(page, 'Salvar nova senha').click();
  await button(page, 'Entendi').click();

  await enter(page, 'elisa@example.com', 'Ghi56%');
  await signOff();
  await leavesNothing();
});

test('each refusal on the way to an account has its own words and a way on', async ({ page, sandbox }) => {
  await page.clock.install();
  await open(page);
  await button(page, 'Criar conta').click();
  const identifier = field(page, 'Digite seu CPF ou carteirinha');
  const alert = page.getByRole('alert');

  await identifier.fill('18423643248');
  await expect(page.getByText('Digite um CPF válido ou os 14 caracteres da carteirinha.')).toBeVisible();
  await expect(button(page, 'Continuar')).toBeDisabled();
  await identifier.fill('10720331196');
  await button(page, 'Continuar').click();
  await expect(alert).toHaveText(/Você já tem cadastro/);
  await identifier.fill('52998224725');
  await expect(alert).toHaveCount(0);
  await button(page, 'Continuar').click();
  await expect(alert).toHaveText(/Não encontramos esse CPF/);

  await identifier.fill('18423643247');
  await button(page, 'Continuar').click();
  await field(page, 'Digite sua data de nascimento').fill('11/05/1980');
  await field(page, 'Digite seu e-mail').fill('m1@example.com');
  await field(page, 'Confirme seu e-mail').fill('m1@example.co');
  await expect(page.getByText('Os e-mails informados não são iguais')).toBeVisible();
  await field(page, 'Confirme seu e-mail').fill('m1@example.com');
  await field(page, 'Digite seu celular').fill('8599999888');
  await expect(page.getByText('Número de celular inválido')).toBeVisible();
  await field(page, 'Digite seu celular').fill('85999998888');
  await field(page, 'Confirme seu celular').fill('85999998888');
  await button(page, 'Continuar').click();
  await expect(alert).toHaveText(/Os dados não conferem/);
  await field(page, 'Digite sua data de nascimento').fill('10/05/1980');
  await button(page, 'Continuar').click();
  await expect(alert).toHaveText(/E-mail já cadastrado com outro CPF ou Carteirinha/);
  await field(page, 'Digite seu e-mail').fill('elisa@example.com');
  await field(page, 'Confirme seu e-mail').fill('elisa@example.com');
  await button(page, 'Continuar').click();

  await page.getByRole('link', { name: 'Não recebi o código' }).click();
  await expect(page.getByRole('button', { name: /^Aguarde 1 minuto 5/ })).toBeDisabled();
  await page.clock.fastForward('02:00');
  await button(page, 'Reenviar').click();
  await expect(page.getByText('Código reenviado')).toBeVisible();

  await giveCode(page);
  await field(page, 'Digite a senha').fill('Abc12!!');
  await expect(page.getByText('Senha fraca')).toBeVisible();
  await expect(button(page, 'Finalizar')).toBeDisabled();
  await field(page, 'Digite a senha').fill('Abc12!');
  await field(page, 'Repita a senha').fill('Abc12!');

  // The account is made, and nobody hears of it.
  await sandbox.set({ answers: [{ path: '/v1/entry-flow/sign-up/cadastros', method: 'POST', lost: true, times: 1 }] });
  await button(page, 'Finalizar').click();
  await expect(alert).toHaveText(/veja se a nova senha já funciona/);
  await button(page, 'Fechar').click();
  await enter(page, 'elisa@example.com', 'Abc12!');
  await isSignedIn(page);
});

test('members whom no code reaches, or who gave wrong data, find a way on', async ({ page, sandbox }) => {
  await page.clock.install();
  await open(page);
  await page.getByText('Esqueci minha senha').click();
  await button(page, 'Recuperar senha').click();
  await expect(page.getByText('Este campo é obrigatório.')).toHaveCount(2);
  await identify(page, 'm1@example.com', '10/05/1981');
  await expect(page.getByRole('alert')).toHaveText(/Dados de usuário e\/ou carteirinha incorretos/);

  await identify(page, '163.227.399-30');
  await expect(page.getByText('Seu cadastro está sem e-mail e celular')).toBeVisible();
  await button(page, 'Preciso de ajuda').click();
  await button(page, 'Ligar').click();
  await expect(page.getByText(/^0800/)).toBeVisible();
  await button(page, 'Fechar').click();
  await button(page, 'Voltar').click();

  await sandbox.set({ answers: [{ path: '/v1/entry-flow/auth/send-token', status: 500, times: 1 }] });
  await identify(page, 'm1@example.com');
  await button(page, 'Tentar novamente').click();
  await button(page, 'Recuperar senha').click();
  await button(page, 'Entendi').click();
  await expect(page.getByRole('button', { name: /^Reenviar código em [45] minutos/ })).toBeDisabled();
  await page.clock.fastForward('05:00');
  await button(page, 'Reenviar código').click();
  await expect(page.getByText('Código reenviado')).toBeVisible();
  await giveCode(page);

  // Back from the new password, a fresh code is on its way.
  await expect(field(page, 'Digite a nova senha')).toBeVisible();
  await sandbox.forgetRequests();
  await button(page, 'Voltar').click();
  await expect(page.getByText('Código reenviado')).toBeVisible();
  expect((await sandbox.requests()).filter(({ path }) => path.endsWith('resend-token'))).toHaveLength(1);
});

test('whoever must set a new password does, and then gets in', async ({ page }) => {
  await signIn(page, 'm8');
  await identify(page, 'm8@example.com');
  await button(page, 'Entendi').click();
  await giveCode(page);
  await setPassword(page, 'Abc12!');
  await button(page, 'Finalizar').click();
  await button(page, 'Acessar conta').click();
  await enter(page, 'm8@example.com', 'Abc12!');
  await isSignedIn(page);
});

test('a member of the former app updates contacts and password and is let in, at the second try', async ({
  page,
  sandbox,
}) => {
  const fill = async () => {
    await signIn(page, 'm10');
    await button(page, 'Atualizar dados e senha').click();
    await field(page, 'Digite seu e-mail').fill('cecilia@example.com');
    await field(page, 'Digite seu celular').fill('85988887777');
    await setPassword(page, 'Abc12!');
  };
  await fill();
  // The form was left open for too long.
  await sandbox.set({ expire: ['firstAccess', 'firstAccessRefresh'] });
  await button(page, 'Finalizar').click();
  await button(page, 'Tentar novamente').click();
  await expect(page.getByRole('alert')).toHaveText(/Houve um problema na criação da sua nova senha/);
  await button(page, 'Fechar').click();
  await expect(field(page, 'Usuário')).toBeVisible();

  await fill();
  await button(page, 'Finalizar').click();
  await expect(page.getByText('Sua nova senha já está valendo')).toBeVisible();
  expect(await tracesOf(page)).not.toContain('Abc12!');
  await button(page, 'Acessar conta').click();
  await isSignedIn(page);
  expect(await tracesOf(page)).not.toContain('FirstAccess:');
});

test('a flow that was left or reloaded begins anew, with nothing typed', async ({ page }) => {
  await open(page);
  await page.getByText('Esqueci minha senha').click();
  await identify(page, 'm1@example.com');
  await button(page, 'Entendi').click();
  await giveCode(page);
  await setPassword(page, 'Abc12!');
  await button(page, 'Fechar').click();
  await expect(field(page, 'Usuário')).toBeVisible();

  await page.goBack();
  await expect(field(page, 'Digite seu CPF, Carteirinha ou E-mail')).toHaveValue('');
  await identify(page, 'm1@example.com');
  await button(page, 'Entendi').click();
  await page.reload();
  await expect(field(page, 'Usuário')).toHaveValue('');
});

test('the brand can let members set a password without a code', async ({ page, sandbox }) => {
  await open(page);
  await field(page, 'Usuário').waitFor();
  await page.evaluate(() => globalThis.app.goTo('RecoverPassword'));
  await identify(page, 'm1@example.com', '01/01/1990');
  await expect(page.getByRole('alert')).toHaveText(/Não encontramos um beneficiário com esses dados/);
  await identify(page, 'm1@example.com');
  await field(page, 'Digite seu e-mail').fill('marina@example.com');
  await field(page, 'Confirme seu e-mail').fill('marina@example.com');
  await field(page, 'Digite seu celular').fill('85999998888');
  await field(page, 'Confirme seu celular').fill('85999998888');
  await button(page, 'Recuperar senha').click();
  await setPassword(page, 'Abc12!');
  await button(page, 'Finalizar').click();
  await expect(page.getByRole('alert')).toHaveText(/Valide o código de segurança/);
  await sandbox.set({ answers: [{ path: '/v1/entry-flow/auth/confirm-registration', status: 200, body: {} }] });
  await button(page, 'Finalizar').click();
  await expect(page.getByText('Sua nova senha já está valendo')).toBeVisible();
  await button(page, 'Acessar conta').click();
  await expect(field(page, 'Usuário')).toBeVisible();
});
