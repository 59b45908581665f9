import type { Page } from '@playwright/test';

import { expect, password, signIn, test, unsaid } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

async function open(page: Page, name: string) {
  await button(page, 'Pular').click();
  await button(page, `Meu perfil, ${name}`).click();
  await page.getByRole('button', { name: 'Acesso e privacidade' }).click();
  await expect(page.getByRole('heading', { name: 'Acesso e privacidade' })).toBeVisible();
}

test('members switch the sign-in by biometrics on and off', async ({ page }) => {
  await page.addInitScript(() => void Object.assign(globalThis, { biometrics: { isEnrolled: true, isPassed: true } }));
  await signIn(page, 'm1');
  await button(page, 'Agora não').click();
  await open(page, 'Marina');

  const toggle = page.getByRole('switch', { name: 'Acessar com a senha do seu celular' });
  await expect(toggle).not.toBeChecked();
  await toggle.click();
  await page.getByLabel('Usuário', { exact: true }).last().fill('m1@example.com');
  await page.getByLabel('Senha', { exact: true }).last().fill(password);
  await button(page, 'Finalizar').click();
  await button(page, 'Entendi').click();
  await expect(toggle).toBeChecked();

  await toggle.click();
  await button(page, 'Cancelar').click();
  await expect(toggle).toBeChecked();
  await toggle.click();
  await button(page, 'Desabilitar').click();
  await button(page, 'Entendi').click();
  await expect(toggle).not.toBeChecked();
});

test('members change their password, and read when it did not work', async ({ page, sandbox }) => {
  await signIn(page, 'm1');
  await open(page, 'Marina');
  await expect(page.getByRole('switch')).toHaveCount(0);

  const path = '/v1/entry-flow/forgot-password/esqueci/usuario';
  await sandbox.set({ answers: [{ path, status: 400, times: 1 }] });
  const change = page.getByRole('button', { name: 'Alterar senha' });
  await change.click();
  await expect(page.getByRole('dialog')).toContainText('Não conseguimos enviar o código');
  await button(page, 'Entendi').click();
  await change.click();
  await page.getByLabel('Código de segurança', { exact: true }).fill('1234567');
  await button(page, 'Validar código').click();

  const repetition = page.getByLabel('Repita a nova senha', { exact: true });
  await page.getByLabel('Digite a nova senha', { exact: true }).fill('Abc12!');
  await page.keyboard.press('Enter');
  await expect(repetition).toBeFocused();
  await repetition.fill('Abc12!');
  const save = '/v1/entry-flow/forgot-password/esqueci/confirmar';
  await sandbox.set({ answers: [{ path: save, status: 422, body: { detail: 'Escolha outra senha.' }, times: 1 }] });
  await button(page, 'Salvar nova senha').click();
  await expect(page.getByRole('dialog')).toContainText('Não conseguimos alterar sua senha');
  await button(page, 'Entendi').click();
  await expect(page.getByRole('alert')).toHaveText(/Escolha outra senha\./);

  // Whether the password is changed, nobody knows; after the second try it is.
  for (const answer of [unsaid.page, { lost: true }]) {
    await sandbox.set({ answers: [{ path: save, ...answer, times: 1 }] });
    await Promise.all([page.waitForRequest(`**${save}`), button(page, 'Salvar nova senha').click()]);
    await expect(page.getByRole('alert')).toHaveText(/veja se a nova senha já funciona/);
  }
  // Its code is spent by now.
  await button(page, 'Salvar nova senha').click();
  await expect(page.getByRole('alert')).toHaveText(/Código de segurança inválido.*veja se a nova senha já funciona/s);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('nobody changes the password of another member of the family', async ({ page }) => {
  await signIn(page, 'm2');
  await button(page, 'Pular').click();
  await page.getByRole('button', { name: /^Carla/ }).click();
  await button(page, 'Confirmar').click();
  await page.getByRole('button', { name: /^Meu perfil, / }).click();
  await page.getByRole('button', { name: 'Acesso e privacidade' }).click();
  await expect(page.getByRole('heading', { name: 'Acesso e privacidade' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Alterar senha' })).toHaveCount(0);
});
