// A phone that several people use: whoever signs in next finds nothing of the family before.
import type { Page } from '@playwright/test';

import { beginAuthorization, button, enter, enterAs, expect, goTo, holdAnswers, signIn, test, tracesOf } from './app';

test('nothing of a family is left for the next member, also of answers that come after the sign-off', async ({
  page,
  sandbox,
}) => {
  const family = new Set<string>();
  let isFamilyIn = true;
  page.on('response', async (response) => {
    if (!isFamilyIn || !response.url().includes('/entry-flow/beneficiary/beneficiaries')) return;
    const { beneficiarios = [] } = await response.json().catch(() => ({}));
    for (const { nmUsuarioC, nuCpfC, cdUsuarioC, cdPessoaC } of beneficiarios)
      for (const sign of [nmUsuarioC, nuCpfC, cdUsuarioC, cdPessoaC]) if (sign) family.add(String(sign));
  });
  await enter(page, 'm2');
  await button(page, /Renata/).click();
  await button(page, 'Confirmar').click();
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await expect(page.getByText('11420632248001').first()).toBeVisible();
  await button(page, 'Alterar beneficiário').click();
  await button(page, /Carla/).click();
  await expect(page.getByText('11420632248002').first()).toBeVisible();
  expect(family.size).toBeGreaterThan(5);
  const left = async () => {
    const traces = `${await tracesOf(page)} ${await page.evaluate(() => document.body.innerText)}`.toLowerCase();
    return [...family].filter((sign) => traces.includes(sign.toLowerCase()));
  };
  expect((await left()).length, 'the family is seen while it is signed in').toBeGreaterThan(5);

  // What these are asked for comes when the next member is in.
  const slow = [
    '/v2/entry-flow/beneficiary/home',
    '/v1/wallet-flow/wallet',
    '/v1/protocols-flow/*',
    '/v3/entry-flow/*',
  ];
  await sandbox.set({ answers: slow.map((path) => ({ path, delay: 4000, times: 2 })) });
  await page.evaluate(() => globalThis.app.goTo('ConsultingProtocolsNavigator'));
  await page.evaluate(() => globalThis.app.goTo('StartNavigator'));
  await button(page, /^Meu perfil/).click();
  await button(page, 'Sair da conta').click();
  await button(page, 'Confirmar').click();
  await expect(button(page, 'Acessar conta')).toBeVisible();

  isFamilyIn = false;
  // The next start knows only what is stored: of the account that was here its code, and no name.
  await page.reload();
  await expect(button(page, 'Acessar conta')).toBeVisible();
  const names = async () => (await left()).filter((sign) => /\D/.test(sign));
  await expect.poll(names).toEqual([]);
  await signIn(page, 'm1');
  await expect(button(page, /^Meu perfil, Marina/)).toBeVisible({ timeout: 20_000 });
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await page.waitForTimeout(4000);
  expect(await left()).toEqual([]);
});

test('what is on its way as the beneficiary changes stays whose it was, and the next one hears nothing of it', async ({
  page,
  sandbox,
}) => {
  const path = '/v1/authorization-flow/request';
  await enterAs(page, 'm2', /Renata/);
  await beginAuthorization(page);
  await page.evaluate(() => globalThis.app.goTo('SolicitationAuthorizationNavigator', 'ConfirmData'));
  await sandbox.set({ answers: [{ path, delay: 6000 }] });
  const late = page.waitForResponse((response) => response.url().endsWith(path));
  await button(page, 'Confirmar seleção').click();
  await page.evaluate(() => globalThis.app.goTo('PlanBeneficiary'));
  await button(page, /^Carla/).click();
  await button(page, 'Confirmar').click();
  await late;
  await page.waitForTimeout(1000);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const sent = (await sandbox.requests()).filter((request) => request.path === path);
  expect(sent.map(({ body }) => body)).toEqual([expect.objectContaining({ dsEmail: 'm2@example.com' })]);
});

test('the details of an appointment close for the next beneficiary', async ({ page, sandbox }) => {
  await sandbox.set({ appointments: { 'm2@example.com': [{ kind: 'saude', code: '25', minutes: 24 * 60 }] } });
  await enterAs(page, 'm2', /Renata/);
  await page.evaluate(() => globalThis.app.goTo('My_Schedules_Navigator'));
  await button(page, 'Ver detalhes').click();
  const details = page.getByText('Detalhes do agendamento').filter({ visible: true });
  await expect(details).toBeVisible();
  await page.evaluate(() => globalThis.app.goTo('AccountOptions'));
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Carla/).click();
  await expect(button(page, 'Alterar beneficiário')).toBeVisible();
  await button(page, 'Voltar').click();
  await button(page, 'Entendi').click();
  await expect(page.getByText('Meus agendamentos').filter({ visible: true })).toBeVisible();
  await expect(details).toHaveCount(0);
});

const change = async (page: Page, name: RegExp) => {
  await page.evaluate(() => globalThis.app.goTo('AccountOptions'));
  await button(page, 'Alterar beneficiário').click();
  await button(page, name).click();
};

test('what was opened over a list closes for the next beneficiary', async ({ page, sandbox }) => {
  const referral = {
    protocolo: 1,
    status: 'LIBERADO',
    cdSenha: 71,
    tipoProcedimento: 'EXAME',
    nomeProcedimento: 'TSH',
  };
  const details = { senha: '71', procedimentos: [{ descricaoProcedimento: 'BIOPSIA DE MAMA' }] };
  await enterAs(page, 'm2', /Renata/);
  await sandbox.set({
    answers: [
      { path: '/v1/my-referrals/procedures', body: { total: 1, encaminhamentos: [referral] } },
      { path: '/v1/my-referrals/procedure', body: details },
    ],
  });
  await page.evaluate(() => globalThis.app.goTo('MyReferralsNavigator'));
  await button(page, 'Ver detalhes').click();
  const drawer = page.getByText(/biopsia de mama/i);
  await expect(drawer).toBeVisible();
  await change(page, /^Carla/);
  await expect(button(page, 'Alterar beneficiário')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, 'Ver detalhes')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // It opens again, for whoever is chosen now.
  await button(page, 'Ver detalhes').click();
  await expect(drawer).toBeVisible();
});

test('a page that may know the member closes for the next beneficiary', async ({ page }) => {
  await enterAs(page, 'm2', /Renata/);
  await page.evaluate(() =>
    globalThis.app.goTo('Embed', undefined, { url: `${location.origin}/health`, title: 'Sala' }),
  );
  await expect(page.locator('iframe')).toBeVisible();
  await change(page, /^Carla/);
  await expect(button(page, 'Alterar beneficiário')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(page.getByRole('tab', { name: 'Início' })).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('a choice of another beneficiary ends as a link opens, and can be made again', async ({ page }) => {
  await enterAs(page, 'm2', /Renata/);
  await goTo(page, 'AccountOptions');
  await button(page, 'Alterar beneficiário').click();
  const choice = '**/v1/entry-flow/beneficiary';
  const answerNow = await holdAnswers(page, choice, { method: 'POST', times: 1 });
  const asked = page.waitForRequest(choice);
  await button(page, /^Carla/).click();
  const late = (await asked).response();
  await goTo(page, 'ContactUs');
  answerNow();
  await late;
  await page.getByLabel('Digite sua mensagem').fill('Para mim');
  await page.goBack();
  await page.goBack();
  await expect(page.getByText('Renata Félix Barroso').filter({ visible: true })).toBeVisible();
  await button(page, 'Alterar beneficiário').click();
  await button(page, /^Carla/).click();
  await expect(page.getByText('Carla Félix Barroso').filter({ visible: true })).toBeVisible();
});

test('who chooses another beneficiary above a half-done request finds the list of the new one beneath', async ({
  page,
}) => {
  await enterAs(page, 'm2', /Renata/);
  await page.evaluate(() => globalThis.app.goTo('SolicitationAuthorizationNavigator'));
  await button(page, 'Nova solicitação').click();
  await button(page, 'Confirmar e continuar').click();
  await expect(button(page, 'Escolher local')).toBeVisible();
  await change(page, /^Carla/);
  await expect(button(page, 'Alterar beneficiário')).toBeVisible();
  await button(page, 'Voltar').click();
  await expect(button(page, 'Nova solicitação')).toBeVisible();
  await expect(page.getByText('Carla Félix Barroso').filter({ visible: true })).toBeVisible();
});

test('the push service learns whose phone it is, also when it is down as the next member signs in', async ({
  page,
}) => {
  const owners: string[] = [];
  let isDown = false;
  await page.route('https://push.example/**', async (route) => {
    const headers = { 'access-control-allow-origin': '*', 'access-control-allow-headers': '*' };
    const [device] = route.request().postDataJSON()?.items ?? [];
    if (device) owners.push(device.email);
    await route.fulfill({ headers, ...(isDown ? { status: 503 } : { json: { access_token: 'token' } }) });
  });
  await page.addInitScript(() => {
    let app: typeof globalThis.app;
    const mc_EVENT_DEFINITION_KEY = 'key';
    const [mc_auth_server_url, mc_app_base_url] = Array(2).fill('https://push.example');
    Object.defineProperty(globalThis, 'app', {
      get: () => app,
      set(offered) {
        app = offered;
        Object.assign(app.settings, { mc_EVENT_DEFINITION_KEY, mc_auth_server_url, mc_app_base_url });
      },
    });
  });
  await enter(page, 'm1');
  await expect.poll(() => owners).toEqual(['m1@example.com']);
  await button(page, /^Meu perfil/).click();
  await button(page, 'Sair da conta').click();
  await button(page, 'Confirmar').click();

  isDown = true;
  const refused = page.waitForResponse((response) => response.url().startsWith('https://push.example'));
  await signIn(page, 'm6');
  await refused;
  isDown = false;
  await page.reload();
  await expect.poll(() => owners).toEqual(['m1@example.com', 'm6@example.com']);
});
