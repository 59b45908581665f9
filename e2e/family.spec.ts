// A mother whose baby is still chosen, as the choice outlives a restart.
import { button, enterAs, expect, goTo, seeCard, test } from './app';

const [renata, tomas] = ['11420632248001', '11420632248003'];

test('a mother reads whom the doctor of urgent care will see', async ({ page }) => {
  await enterAs(page, 'm2', /Tomás/);
  await page.reload();
  await button(page, /^Pronto atendimento/).click();
  await expect(page.getByRole('heading', { name: /^Pronto atendimento de Tomás/ })).toBeVisible();
});

test("a mother's new phone doesn't go into her baby's record unseen", async ({ page, sandbox }) => {
  await enterAs(page, 'm2', /Tomás/);
  const change = async (whose: string, phone: string) => {
    await goTo(page, 'MyProfileV2Navigator', 'RegistrationData');
    await button(page, /^Celular/).click();
    const title = page.getByRole('heading', { name: new RegExp(`^Celular de ${whose}`) }).filter({ visible: true });
    await expect(title).toBeVisible();
    await page.getByLabel('Celular', { exact: true }).filter({ visible: true }).fill(phone);
    await button(page, 'Salvar').click();
    await page.getByLabel('Código de segurança').fill('1234567');
    await expect(page.getByText('Celular alterado com sucesso.')).toBeVisible();
  };
  await change('Tomás', '85911112222');
  await goTo(page, 'StartNavigator');
  await button(page, /^Meu perfil, Tomás/).click();
  await page.getByRole('dialog').getByText('Alterar beneficiário').click();
  await button(page, /^Renata/).click();
  await expect(button(page, /^Meu perfil, Renata/)).toBeVisible();
  await change('Renata', '85933334444');

  const saved = (await sandbox.requests()).filter(
    ({ method, path }) => method === 'PATCH' && path === '/v1/beneficiary-flow/celular',
  );
  const ownerOf = ({ headers }: (typeof saved)[number]) =>
    JSON.parse(atob(headers.authorization?.split('.')[1] ?? '')).data.cdUsuario;
  expect(saved.map((request) => [ownerOf(request), request.body])).toMatchObject([
    [tomas, { celular: '85911112222' }],
    [renata, { celular: '85933334444' }],
  ]);
});

test("without network a baby without a card leads to the family's", async ({ page, context }) => {
  await enterAs(page, 'm2', /Renata/);
  await seeCard(page, renata);
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Tomás/).click();
  await expect(page.getByText('Carteirinha indisponível').filter({ visible: true })).toBeVisible();
  await context.setOffline(true);
  await button(page, /, Tomás/).click();
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Selecionar/).click();
  await button(page, /^Renata/).click();
  await expect(page.getByText(renata).filter({ visible: true }).first()).toBeVisible();
});
