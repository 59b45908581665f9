// A member's session through the real client and database: restart, expired tokens, sign-off.
import { button, enter, enterAs, enterHome, expect, leaveFor, seeCard, signIn, test, tracesOf } from './app';

const home = '/v2/entry-flow/beneficiary/home';

test('a member stays signed in over a restart and an expired token', async ({ page, sandbox }) => {
  await enterHome(page);
  await page.reload();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();

  // The app is closed: a page that still asked would spend the refresh token, and take its answer along.
  await page.goto('about:blank');
  // Slow enough that other requests are refused before the new tokens are there.
  await sandbox.set({ expire: ['access'], answers: [{ path: '/v2/entry-flow/auth/refresh-token', delay: 700 }] });
  await sandbox.forgetRequests();
  await page.goto('/');
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
  await expect
    .poll(async () => (await sandbox.requests()).filter(({ path, status }) => path === home && status === 200).length)
    .toBeGreaterThan(0);
  const requests = await sandbox.requests();
  expect(requests.filter(({ status }) => status === 401).length, 'requests refused at once').toBeGreaterThan(1);
  expect(
    requests.filter(({ path }) => path.endsWith('/auth/refresh-token')),
    'one refresh for all',
  ).toHaveLength(1);
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
});

test('after the sign-off the phone keeps no token and no appointment', async ({ page }) => {
  await enterHome(page);
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
  const before = await tracesOf(page);
  expect(before).toMatch(/eyJ/);
  await page
    .getByRole('button', { name: /perfil|Marina/i })
    .first()
    .click();
  await page.getByRole('button', { name: 'Sair da conta' }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByRole('button', { name: 'Acessar conta' })).toBeVisible();
  await page.waitForTimeout(1500);
  const after = await tracesOf(page);
  expect(after, 'a token is left').not.toMatch(/eyJ[\w-]+\./);
  expect(after, 'an appointment is left').not.toMatch(/agendamentos|Dermatologia/);
});

test('of two open pages only the latest shows a member, and asks for anything', async ({ page, context, sandbox }) => {
  await enterHome(page);
  const later = await context.newPage();
  await later.goto('/');
  await expect(later.getByRole('tab', { name: 'Início' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Aplicativo aberto em outra aba' })).toBeVisible();

  await later.close();
  await sandbox.forgetRequests();
  await page.bringToFront();
  await page.waitForTimeout(1000);
  expect(await sandbox.requests()).toEqual([]);
  await page.getByRole('link', { name: 'Usar nesta aba' }).click();
  await expect(page.getByText(/Marina/).first()).toBeVisible();
});

test('what a member has typed is still there after a moment without network', async ({ page, context }) => {
  await enterHome(page);
  await seeCard(page);
  await page.evaluate(() => globalThis.app.goTo('ContactUs'));
  const message = page.getByRole('textbox', { name: 'Digite sua mensagem' });
  await message.fill('Uma mensagem que fica como está');
  await context.setOffline(true);
  await expect(page.getByRole('heading', { name: 'Você está sem internet' })).toBeVisible();
  await context.setOffline(false);
  await expect(message).toBeVisible();
  await expect(message).toHaveValue('Uma mensagem que fica como está');
});

test('what the loss of the network has cut off is there once it is back, without a press', async ({
  page,
  context,
}) => {
  await enterHome(page);
  await seeCard(page);
  await page.route('**/my-payments-flow/**', async (route) => {
    await context.setOffline(true);
    await route.abort('internetdisconnected');
  });
  await page.evaluate(() => globalThis.app.goTo('MyFinancialNavigator'));
  await expect(page.getByRole('heading', { name: 'Você está sem internet' })).toBeVisible();
  await page.unrouteAll({ behavior: 'wait' });
  await context.setOffline(false);
  await expect(page.getByText('R$ 486,90').filter({ visible: true }).first()).toBeVisible();
});

test('a lifted suspension, and a new one, reach the app as it starts or is in front again', async ({
  page,
  sandbox,
}) => {
  const suspend = (suspended: boolean) => sandbox.set({ office: { 'm5@example.com': { plan: { suspended } } } });
  const book = page.getByRole('tab', { name: 'Agendar' });
  await enterHome(page, 'm5');
  await expect(book).toBeHidden();
  await suspend(false);
  await page.reload();
  await expect(book).toBeVisible();

  await suspend(true);
  await leaveFor(page, 2);
  await expect(book).toBeHidden();

  // The phone knows it by now, also when nobody answers.
  await sandbox.set({ answers: [{ path: '/v3/entry-flow/beneficiary/*', status: 500 }] });
  await page.reload();
  await page.getByRole('tab', { name: 'Início' }).waitFor();
  await expect(book).toBeHidden();
});

test('a new card number brings its card', async ({ page, sandbox }) => {
  await enterHome(page);
  await sandbox.set({ office: { 'm1@example.com': { code: '10720331196901' } } });
  await page.reload();
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await expect(page.getByText('10720331196901').filter({ visible: true }).first()).toBeVisible();
});

test('a sign-in that ran out before anybody was chosen leads to a new one', async ({ page, sandbox }) => {
  await enter(page, 'm2');
  await expect(button(page, /^Carla/)).toBeVisible();
  await sandbox.set({ expire: ['login'] });
  await leaveFor(page, 9);
  await button(page, /^Carla/).click();
  await page.getByRole('dialog', { name: 'Acesso expirado' }).getByRole('button', { name: 'Fechar' }).last().click();
  await expect(button(page, 'Acessar conta')).toBeVisible();
  expect(await tracesOf(page), 'a token is left').not.toMatch(/eyJ[\w-]+\./);
});

test('after a sign-in by biometrics that was cut short, another try brings what is the member’s', async ({
  page,
  sandbox,
}) => {
  await page.addInitScript(() => void Object.assign(globalThis, { biometrics: { isEnrolled: true, isPassed: true } }));
  await signIn(page);
  await button(page, 'Habilitar').click();
  await button(page, 'Entendi').click();
  await button(page, 'Pular').click();
  await button(page, /^Meu perfil/).click();
  await button(page, 'Sair da conta').click();
  await button(page, 'Confirmar').click();

  const tokens = '/v1/entry-flow/beneficiary';
  await sandbox.set({ answers: [{ path: tokens, delay: 20_000 }] });
  const asked = page.waitForRequest((request) => request.url().endsWith(tokens));
  await button(page, 'Acessar com a senha do seu celular').click();
  await asked;
  await sandbox.set({ answers: [{ path: tokens, status: 503 }] });
  await page.reload();
  await page.getByRole('tab', { name: 'Início' }).waitFor();
  await page.evaluate(() => globalThis.app.goTo('MyFinancialNavigator'));
  const again = button(page, 'Tentar novamente');
  await expect(again).toBeVisible();

  await sandbox.set({ answers: [{ path: tokens }] });
  // Whatever else asks for tokens may bring the page back before the finger is down.
  await again.click({ timeout: 5000 }).catch(() => undefined);
  await expect(page.getByText('R$ 486,90').filter({ visible: true }).first()).toBeVisible();
  await page.evaluate(() => globalThis.app.goTo('StartNavigator'));
  await expect(button(page, /^Meu perfil, Marina/)).toBeVisible();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
});

test('a message that is being typed outlives tokens that only the background asks for', async ({ page, sandbox }) => {
  await enterHome(page);
  await page.evaluate(() => globalThis.app.goTo('ContactUs'));
  const message = page.getByRole('textbox', { name: 'Digite sua mensagem' });
  await message.fill('Uma mensagem que fica como está');
  await sandbox.set({ expire: ['login', 'refresh'] });
  await sandbox.forgetRequests();
  await leaveFor(page, 0.2);
  await expect
    .poll(async () => (await sandbox.requests()).filter(({ status }) => status === 401).length)
    .toBeGreaterThan(3);
  await page.waitForTimeout(500);
  await expect(message).toHaveValue('Uma mensagem que fica como está');
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

for (const [field, list] of [
  ['nuContrato', 'beneficiarios'],
  ['nmUsuarioC', 'beneficiarios'],
  ['nuContrato', 'planos'],
] as const)
  test(`a record without ${field} among the ${list} is no farewell`, async ({ page }) => {
    await enterAs(page, 'm2', /Renata/);
    await page.route('**/v3/entry-flow/beneficiary/*', async (route) => {
      const response = await route.fetch();
      const body = await response.json();
      if (body[list]) delete body[list][0][field];
      // Others are still listed.
      if (list === 'planos') body.planos?.push({ nuContrato: '70000999', nmPlano: 'PLANO OURO' });
      await route.fulfill({ response, json: body });
    });
    const asked = page.waitForResponse((response) => response.url().includes('/beneficiary/beneficiaries'));
    await page.reload();
    await asked;
    await expect(page.getByText('Próximos agendamentos')).toBeVisible();
    // What the answer says would show by now.
    await page.waitForTimeout(500);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
