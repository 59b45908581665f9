import type { Page } from '@playwright/test';

import { expect, password, signIn, test, tracesOf } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const user = (page: Page) => page.getByLabel('Usuário', { exact: true });
const secret = (page: Page) => page.getByLabel('Senha', { exact: true });

async function enter(page: Page, identifier: string, word = password) {
  await user(page).fill(identifier);
  await secret(page).fill(word);
  await button(page, 'Acessar conta').click();
}

const acceptTerms = (page: Page) => page.addInitScript(() => localStorage.setItem('@Storage:accept_terms', 'true'));

/** Makes the browser a phone with biometrics. */
const withBiometrics = (page: Page) =>
  page.addInitScript(() => void Object.assign(globalThis, { biometrics: { isEnrolled: true, isPassed: true } }));

const isSignedIn = (page: Page) => expect(page.getByText('Boas-vindas ao novo aplicativo')).toBeVisible();

test('a first sign-in by CPF waits for the terms, and leaves the password nowhere', async ({ page, sandbox }) => {
  await page.goto('/');
  await expect(button(page, 'Acessar conta')).toBeDisabled();
  await user(page).fill('10720331197');
  await user(page).blur();
  await expect(page.getByText('CPF inválido.')).toBeVisible();

  // Corrected in its middle, and typed on right after the eye was pressed.
  await user(page).fill('10720411196');
  for (const key of [...Array<string>(5).fill('ArrowLeft'), 'Backspace', 'Backspace', '3', '3']) {
    await page.keyboard.press(key);
  }
  await expect(user(page)).toHaveValue('107.203.311-96');
  await secret(page).pressSequentially(password.slice(0, 3));
  await button(page, 'Mostrar senha').click();
  await page.keyboard.type(password.slice(3));
  await expect(secret(page)).toHaveValue(password);
  await button(page, 'Acessar conta').click();
  await button(page, 'Fechar').click();
  expect((await sandbox.requests()).filter(({ path }) => path.endsWith('signin'))).toEqual([]);

  await button(page, 'Acessar conta').click();
  await button(page, 'Li e concordo').click();
  await isSignedIn(page);
  const [sent] = (await sandbox.requests()).filter(({ path }) => path.endsWith('signin'));
  expect(sent?.body).toMatchObject({ identificador: '1', usuario: '10720331196', cdEmpresaPlano: [14] });

  const traces = await tracesOf(page);
  expect(traces).toContain('login_success');
  expect(traces).not.toContain(password);
});

test('each refusal has its own words and a way on', async ({ page, sandbox }) => {
  await acceptTerms(page);
  await page.goto('/');
  const alert = page.getByRole('alert');

  await enter(page, 'm11@example.com');
  await expect(button(page, 'Ir para o outro aplicativo')).toBeVisible();
  await expect(page.getByText('Usuário ou senha incorretos')).toHaveCount(0);
  await secret(page).fill('outra');
  await expect(alert).toHaveCount(0);

  const reason = { detail: JSON.stringify({ error: { invalidParams: { reason: 'Conta bloqueada.' } } }) };
  await sandbox.set({ answers: [{ path: '/v1/entry-flow/auth/signin', status: 400, body: reason, times: 1 }] });
  await enter(page, 'm1@example.com');
  await expect(alert).toHaveText(/Conta bloqueada\./);

  await sandbox.set({ answers: [{ path: '/v1/entry-flow/auth/signin', status: 401, times: 1 }] });
  await enter(page, 'm1@example.com');
  await expect(alert).toHaveText(/Ocorreu um erro, tente novamente mais tarde/);

  await page.context().setOffline(true);
  await enter(page, 'm1@example.com');
  await expect(page.getByRole('dialog', { name: 'Sem internet' })).toBeVisible();
  await page.context().setOffline(false);
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).last().click();

  await enter(page, 'm1@example.com', 'errada');
  await expect(alert).toHaveText(/Usuário ou senha incorretos/);
  await button(page, 'Acessar conta').click();
  await expect(page.getByText('Você errou 2 vezes sua senha')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(user(page)).toHaveValue('');
  await expect(alert).toHaveText(/Usuário ou senha incorretos/);
});

test('a member who must set a new password does so first', async ({ page }) => {
  await signIn(page, 'm8');
  await expect(page.getByText('Data de nascimento', { exact: true })).toBeVisible();
  await page.reload();
  await expect(secret(page)).toBeVisible();
});

test('a first access that is broken off leaves no tokens', async ({ page }) => {
  await signIn(page, 'm10');
  await expect(button(page, 'Atualizar dados e senha')).toBeVisible();
  await page.reload();
  await expect(secret(page)).toBeVisible();
  await expect.poll(() => page.evaluate(() => Object.keys(localStorage).join())).not.toContain('FirstAccess:');
});

test('the phone signs the member in by its biometrics', async ({ page, sandbox }) => {
  await withBiometrics(page);
  await signIn(page, 'm1');
  await button(page, 'Habilitar').click();
  await button(page, 'Entendi').click();
  await button(page, 'Pular').click();

  const biometrics = button(page, 'Acessar com a senha do seu celular');
  const signOff = async () => {
    await button(page, 'Meu perfil, Marina').click();
    await button(page, 'Sair da conta').click();
    await button(page, 'Confirmar').click();
    await expect(biometrics).toBeVisible();
  };
  await signOff();
  await expect(button(page, 'Acessar conta')).toBeHidden();
  await secret(page).focus();
  await expect(button(page, 'Acessar conta')).toBeVisible();
  await biometrics.click();
  await expect(button(page, 'Meu perfil, Marina')).toBeVisible();

  // A session that ran out is renewed by the prompt alone.
  await sandbox.forgetRequests();
  await sandbox.set({ expire: ['login', 'access', 'refresh'] });
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await expect
    .poll(async () => (await sandbox.requests()).filter(({ path }) => path.endsWith('signin')).length)
    .toBe(1);
  await page.getByRole('tab', { name: 'Início' }).click();

  // Credentials that no longer hold are forgotten.
  await signOff();
  await sandbox.set({ answers: [{ path: '/v1/entry-flow/auth/signin', status: 422, times: 1 }] });
  await biometrics.click();
  await expect(page.getByRole('alert')).toHaveText(/Entre com seu usuário e sua senha/);
  await expect(biometrics).toBeHidden();
  await expect(button(page, 'Acessar conta')).toBeVisible();
});

test('a member enables biometrics later, with nobody else’s credentials', async ({ page }) => {
  await withBiometrics(page);
  await signIn(page, 'm1');
  await button(page, 'Agora não').click();
  await button(page, 'Pular').click();
  await button(page, 'Meu perfil, Marina').click();
  await page.getByText('Acesso e privacidade').click();
  const enabled = page.getByRole('switch', { name: 'Acessar com a senha do seu celular' });
  await expect(enabled).not.toBeChecked();
  await enabled.click();

  await expect(button(page, 'Finalizar')).toBeDisabled();
  await user(page).fill('m2@example.com');
  await secret(page).fill(password);
  await button(page, 'Finalizar').click();
  await expect(page.getByRole('alert')).toHaveText(/Usuário ou senha incorretos/);
  await user(page).fill('107.203.311-96');
  await button(page, 'Finalizar').click();
  await button(page, 'Entendi').click();
  await expect(enabled).toBeChecked();
});
