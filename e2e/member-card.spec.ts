import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';

import { enter, expect, leaveFor, test, tracesOf, type SentRequest } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** What lies below other screens and the picture beside the card are there too, but nobody sees them. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

async function choose(page: Page, name: string, plan?: string) {
  if (plan) await shown(page, plan).click();
  await page.getByRole('button', { name }).filter({ visible: true }).click();
}

async function openCard(page: Page, member: string, name?: string, plan?: string) {
  await enter(page, member);
  if (name) {
    await choose(page, name, plan);
    await button(page, 'Confirmar').click();
  }
  await tab(page, 'Carteirinha').click();
}

/** The background download has ended. Its notice is not shown while the one of its start is still there. */
const cardsAreKept = (page: Page) => expect.poll(() => tracesOf(page)).toContain('userCardOffline');

/** The network is gone for the app, though its own files still come. */
function disconnect() {
  Object.defineProperty(navigator, 'onLine', { get: () => false, configurable: true });
  dispatchEvent(new Event('offline'));
}

const tokenPath = '/v1/entry-flow/beneficiary';
const walletPath = '/v1/wallet-flow/wallet';

/** Whom the bearer token of a request was given to. */
function personOf({ headers }: SentRequest): string {
  const payload = headers.authorization?.split('.')[1] ?? '';
  return payload && JSON.parse(Buffer.from(payload, 'base64url').toString()).data.nmUsuario;
}

const alone = [
  { member: 'm1', card: '10720331196001', chip: 'Saúde + Odonto', hasWallet: true },
  { member: 'm4', card: '12821234406001', notice: /^Contrato cancelado em \d/, hasWallet: false },
  { member: 'm5', card: '13521535568001', notice: 'Seu plano está suspenso', hasWallet: true },
  { member: 'm6', card: '14221836610001', chip: 'Odonto', hasWallet: true },
];
for (const { member, card, chip, notice, hasWallet } of alone) {
  test(`${member} has nothing to choose and sees the own card`, async ({ page, sandbox }) => {
    await openCard(page, member);
    await expect(shown(page, card).first()).toBeVisible();
    if (chip) await expect(shown(page, chip).first()).toBeVisible();
    for (const text of [/^Contrato cancelado em \d/, 'Seu plano está suspenso']) {
      await expect(shown(page, text)).toHaveCount(String(text) === String(notice) ? 1 : 0);
    }
    await expect(button(page, 'Adicionar à carteira')).toHaveCount(hasWallet ? 1 : 0);
    expect(
      (await sandbox.requests()).filter(({ path }) => path === walletPath).map(({ status }) => status),
    ).not.toContain(401);
  });
}

test('plans and people stand in their order, and a single person needs no choice', async ({ page }) => {
  await enter(page, 'm3');
  const plans = page.getByRole('button', { name: /^Selecionar, / });
  await expect(plans).toHaveCount(4);
  expect(await plans.evaluateAll((all) => all.map((one) => one.getAttribute('aria-label')))).toEqual(
    ['Odonto Azul', 'Plano Bronze', 'Plano Cobre', 'Plano Anis'].map((name) => `Selecionar, ${name}`),
  );

  await shown(page, 'Plano Bronze').click();
  await expect(page.getByRole('button', { name: 'Caio Sampaio Prado' })).toBeVisible();
  await page.getByRole('link', { name: 'Trocar plano' }).click();
  await shown(page, 'Odonto Azul').click();
  await tab(page, 'Carteirinha').click();
  await expect(shown(page, '12120933308101').first()).toBeVisible();
});

test('a holder without rights has no card; the dependant has one', async ({ page }) => {
  await enter(page, 'm7');
  await expect(shown(page, 'Sem cobertura neste plano')).toBeVisible();
  await choose(page, 'Heitor Guedes Fontes');
  await button(page, 'Alterar, PLANO ESSENCIAL COMPLETO').click();
  await choose(page, 'Heitor Guedes Fontes');
  await button(page, 'Confirmar').last().click();
  await expect(tab(page, 'Início')).toBeVisible();
  await expect(tab(page, 'Carteirinha')).toHaveCount(0);

  await page.reload();
  await expect(tab(page, 'Início')).toBeVisible();
});

test('plans that do not load can be loaded again, and a choice that fails stays a choice', async ({
  page,
  sandbox,
}) => {
  // They are asked for once while the first pages are read, and again behind them.
  await sandbox.set({ answers: [{ path: '/v3/entry-flow/beneficiary/plans', status: 500, times: 2 }] });
  await enter(page, 'm2');
  await expect(shown(page, 'Não conseguimos carregar seus planos')).toBeVisible();
  await button(page, 'Carregar novamente').click();
  await expect(page.getByRole('button', { name: 'Renata Félix Barroso' })).toBeVisible();
  await sandbox.set({ answers: [{ path: tokenPath, status: 500, times: 1 }] });
  await choose(page, 'Renata Félix Barroso');
  await expect(page.getByText('Desculpe, algo deu errado, tente novamente')).toBeVisible();
  await choose(page, 'Renata Félix Barroso');
  await expect(shown(page, 'Confirme o plano e o beneficiário')).toBeVisible();
});

test('after a change of beneficiary nothing of the former person is asked for or shown', async ({ page, sandbox }) => {
  await openCard(page, 'm2', 'Renata Félix Barroso');
  await expect(shown(page, '11420632248001').first()).toBeVisible();
  await button(page, 'Alterar beneficiário').click();
  await expect(page.getByRole('button', { name: 'Carla Félix Barroso' })).toBeVisible();
  await sandbox.forgetRequests();

  const taken = page.waitForResponse((response) => response.url().endsWith(tokenPath));
  await choose(page, 'Carla Félix Barroso');
  await taken;
  await page.evaluate(() => {
    const look = () => {
      if (document.body.innerText.includes('11420632248001')) Object.assign(globalThis, { sawFormerCard: true });
      requestAnimationFrame(look);
    };
    setTimeout(look, 50);
  });
  // back at the card, which is the new person's
  await expect(shown(page, '11420632248002').first()).toBeVisible();
  expect(await page.evaluate(() => 'sawFormerCard' in globalThis)).toBe(false);

  const requests = await sandbox.requests();
  const since = requests.findIndex(({ path }) => path === tokenPath);
  const people = requests
    .slice(since + 1)
    .map(personOf)
    .filter(Boolean);
  expect(people.length).toBeGreaterThan(2);
  expect([...new Set(people)]).toEqual(['CARLOS FÉLIX BARROSO']);
});

test('coming back, card and drawer ask for the cards together', async ({ page, sandbox }) => {
  const asked = async () => (await sandbox.requests()).filter(({ path }) => path === walletPath).length;
  await openCard(page, 'm1');
  await cardsAreKept(page);
  await expect(shown(page, 'Saúde + Odonto').first()).toBeVisible();
  await page.waitForLoadState('networkidle');
  await sandbox.set({ answers: [{ path: walletPath, delay: 500 }] });
  await sandbox.forgetRequests();
  await leaveFor(page, 6);
  await expect.poll(asked).toBe(1);
  await page.waitForLoadState('networkidle');
  expect(await asked()).toBe(1);
});

test('the card without network is the one last seen with it', async ({ page, sandbox }) => {
  await openCard(page, 'm1');
  await cardsAreKept(page);
  await sandbox.set({ office: { 'm1@example.com': { plan: { line: 'ZANTORA' } } } });
  await page.reload();
  await tab(page, 'Carteirinha').click();
  await expect(shown(page, 'APARTAMENTO').first()).toBeVisible();

  await page.addInitScript(disconnect);
  await page.reload();
  await button(page, 'Abrir carteirinha').click();
  await expect(shown(page, 'APARTAMENTO').first()).toBeVisible();
});

test('without network, also after a restart, every card of the family is at hand', async ({ page, sandbox }) => {
  await openCard(page, 'm3', 'Caio Sampaio Prado', 'Plano Bronze');
  await expect(shown(page, '12120933308003').first()).toBeVisible();
  /** Each start asks for everybody's cards. */
  const asked = async () =>
    (await sandbox.requests()).filter(({ path, query }) => path === walletPath && query.cdPessoa !== '1').length;
  await expect.poll(asked).toBe(3);
  await cardsAreKept(page);

  await page.addInitScript(disconnect);
  await sandbox.forgetRequests();
  await page.reload();
  await expect(shown(page, 'Você está sem internet')).toBeVisible();
  await expect(shown(page, '12120933308003').first()).toBeVisible();
  await expect.poll(asked).toBe(3);

  const family = [
    ['Plano Bronze', 'Lívia Sampaio Prado', '12120933308002'],
    ['Odonto Azul', 'Otávio Menezes Prado', '12120933308101'],
    ['Plano Cobre', 'Lívia Sampaio Prado', '12120933308202'],
  ] as const;
  for (const [plan, name, card] of family) {
    await page.getByRole('button', { name: /, Caio/ }).click();
    await button(page, 'Alterar beneficiário').click();
    await choose(page, name, plan);
    await expect(shown(page, card).first()).toBeVisible({ timeout: 1800 });
    await expect(shown(page, /^Contrato cancelado em/)).toHaveCount(plan === 'Plano Cobre' ? 1 : 0);
  }
  expect(await asked()).toBe(3);

  await button(page, 'Abrir carteirinha').click();
  await expect(button(page, 'Recolher carteirinha')).toBeVisible();
});

test('the saved picture is whole and sharp', async ({ page }) => {
  await openCard(page, 'm1');
  await cardsAreKept(page);
  // one notice at a time: the download's come first
  await expect(page.getByText(/^(Baixando carteirinhas|Carteirinhas salvas)/)).toHaveCount(0);
  const saving = page.waitForEvent('download');
  await button(page, 'Salvar Imagem').click();
  const file = await saving;
  expect(file.suggestedFilename()).toMatch(/^Carteirinha-marina alencar duarte-\d+\.png$/);
  const png = await readFile(await file.path());
  expect(png.readUInt32BE(16)).toBe(3 * 390);
  expect(png.readUInt32BE(20)).toBeGreaterThan(3 * 1200);
  await expect(page.getByText('Imagem salva com sucesso')).toBeVisible();
});

test('a card that cannot be read says so and offers another try', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: walletPath, status: 500 }] });
  await enter(page, 'm1');
  await tab(page, 'Carteirinha').click();
  await expect(button(page, 'Tentar novamente')).toBeVisible();
  await sandbox.set({ reset: true });
  await button(page, 'Tentar novamente').click();
  await expect(shown(page, '10720331196001').first()).toBeVisible();
});

test('a card that the phone keeps stands in for an answer that fails, or does not come', async ({ page, sandbox }) => {
  await openCard(page, 'm1');
  await cardsAreKept(page);
  for (const answer of [{ status: 500 }, { delay: 60_000 }]) {
    await sandbox.set({ answers: [{ path: walletPath, ...answer }] });
    await page.reload();
    await tab(page, 'Carteirinha').click();
    await expect(shown(page, '10720331196001').first()).toBeVisible({ timeout: 12_000 });
  }
});

test('who has no card is told whom to ask', async ({ page }) => {
  await openCard(page, 'm2', 'Tomás Félix Barroso');
  await expect(shown(page, 'Carteirinha indisponível')).toBeVisible();
  await expect(shown(page, /^Procure o Departamento de Recursos Humanos/)).toBeVisible();
  await expect(button(page, 'Falar com atendimento online')).toBeVisible();
});
