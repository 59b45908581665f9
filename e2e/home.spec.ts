import {
  button,
  enter,
  enterHome,
  expect,
  leaveFor,
  setClockAhead,
  signIn,
  test,
  tracesOf,
  type SentRequest,
} from './app';

declare global {
  /** Where each button has stood, in order. */
  var places: Record<string, [number, number][]>;
}

/** Pictures and beacons are the ad services' affair. */
const isOfTheBackEnd = ({ path }: SentRequest) => !path.startsWith('/sandbox');

const lastOfTheHome = ['/v1/my-profile/progress', '/v2/publicity/management-banner'];

test('the first opening asks for nothing twice, a return only for what may have changed', async ({ page, sandbox }) => {
  await signIn(page);
  const skip = page.getByRole('button', { name: 'Pular' });
  await skip.waitFor();
  await page.waitForLoadState('networkidle');
  await sandbox.forgetRequests();
  await skip.click();
  await page.getByText('Dermatologia').waitFor();
  await page.getByRole('link', { name: 'Cinco minutos de alongamento' }).waitFor({ state: 'attached' });
  // The drawer is made ready last.
  const pathsAsked = async () => (await sandbox.requests()).filter(isOfTheBackEnd).map(({ path }) => path);
  await expect.poll(pathsAsked).toEqual(expect.arrayContaining(lastOfTheHome));
  const asked = (await sandbox.requests())
    .filter(isOfTheBackEnd)
    .map(({ method, path, query, body }) => JSON.stringify([method, path, query, body]));
  expect(asked.filter((request, index) => asked.indexOf(request) !== index)).toEqual([]);

  await sandbox.forgetRequests();
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await expect(page.getByText('Dermatologia')).toBeHidden();
  await expect
    .poll(async () => (await pathsAsked()).sort())
    .toEqual(['/v1/wallet-flow/wallet', '/v2/feature-flag/togglz']);
  await sandbox.forgetRequests();
  await page.getByRole('tab', { name: 'Início' }).click();
  await expect(page.getByText('Dermatologia')).toBeVisible();
  const paths = await pathsAsked();
  const refreshed = ['/v1/five-stars-flow/five-stars', '/v2/entry-flow/beneficiary/home'];
  expect(paths.filter((path) => !refreshed.includes(path))).toEqual([]);
  expect(paths.filter((path) => path === refreshed[1])).toHaveLength(1);
});

test('who comes back from a screen above the home finds it where they left it', async ({ page, sandbox }) => {
  await enter(page);
  const score = page.getByRole('radio').last();
  const appointment = page.getByText('Dermatologia');
  await expect(appointment).toBeVisible();
  await expect(page.getByRole('link', { name: 'Cinco minutos de alongamento' })).toBeAttached();
  await score.scrollIntoViewIfNeeded();
  const place = await score.boundingBox();
  await score.click();
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home', delay: 1500 }] });
  await page.getByRole('button', { name: 'Voltar' }).click();
  // What is asked for anew stays on show.
  await expect(appointment).toBeAttached();
  expect(await score.boundingBox()).toEqual(place);
});

test('after a presence is confirmed the row of appointments stays where it is', async ({ page, sandbox }) => {
  await sandbox.set({
    appointments: {
      'm1@example.com': [
        { kind: 'saude', minutes: 1400, code: '12' },
        { kind: 'exame', minutes: 1500, code: '14' },
        { kind: 'saude', minutes: 1600, code: '25' },
      ],
    },
  });
  await enterHome(page);
  const exam = page.getByRole('button', { name: 'Confirmar presença' }).nth(1);
  await exam.scrollIntoViewIfNeeded();
  const before = await exam.boundingBox();
  await exam.click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar presença' }).click();
  const confirmed = page.getByText('Presença confirmada');
  await expect(confirmed).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect((await confirmed.boundingBox())?.x).toBeGreaterThanOrEqual(before!.x - 16);
  expect((await confirmed.boundingBox())?.x).toBeLessThan(390);
});

test('what the clinic changes overnight is true in the morning, without a press', async ({ page, sandbox }) => {
  const bookAt = (hours: number) =>
    sandbox.set({
      appointments: { 'm1@example.com': [{ kind: 'saude', code: '25', minutes: hours * 60, number: 7 }] },
    });
  const hour = page
    .getByText(/\d{2}:\d{2}/)
    .filter({ visible: true })
    .first();
  const changes = async (change: () => Promise<void>) => {
    const former = (await hour.textContent()) ?? '';
    await change();
    await leaveFor(page);
    await expect(hour).toHaveText(former);
    await leaveFor(page, 12);
    await expect(hour).not.toHaveText(former);
  };
  await bookAt(72);
  await enterHome(page);
  await expect(hour).toBeVisible();
  await changes(() => bookAt(74));
  const path = '/v2/entry-flow/beneficiary/home';
  await sandbox.set({ answers: [{ path, status: 500, times: 1 }] });
  await leaveFor(page, 12);
  await expect.poll(async () => (await sandbox.requests()).filter((request) => request.path === path).length).toBe(3);
  await expect(hour).toBeVisible();

  await button(page, 'Ver detalhes').click();
  await expect(page.getByRole('heading', { name: 'Detalhes do agendamento' })).toBeVisible();
  await expect(hour).toBeVisible();
  const former = (await hour.textContent()) ?? '';
  await bookAt(77);
  await leaveFor(page, 12);
  await expect(hour).not.toHaveText(former);
});

test('services that did not come can be asked for again, and the phone keeps them for its next start', async ({
  page,
  sandbox,
}) => {
  const path = '/v1/entry-flow/beneficiary/sidebar';
  const shortcut = page.getByRole('button', { name: 'Agendar exame' });
  await sandbox.set({ answers: [{ path, status: 500, times: 1 }] });
  await enter(page);
  await page.getByRole('link', { name: 'Tentar novamente' }).click();
  await expect(shortcut).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Agendar' })).toBeVisible();
  // They show a moment before they are kept.
  await expect.poll(() => tracesOf(page)).toContain('BeneficiaryDetail');
  await sandbox.set({ answers: [{ path, status: 500 }] });
  await page.reload();
  await expect(shortcut).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Agendar' })).toBeVisible();
});

test('all stays where it first stood, however late the answers: services always, the rest from the second start on', async ({
  page,
  sandbox,
}) => {
  await page.addInitScript(() => {
    const places: typeof globalThis.places = (globalThis.places = {});
    const look = () => {
      for (const tile of document.querySelectorAll('button, [role=radio]')) {
        const { left, top, width } = tile.getBoundingClientRect();
        const name = tile.ariaLabel ?? tile.textContent ?? '';
        const [x, y] = places[name]?.at(-1) ?? [Infinity, 0];
        // Nobody sees a few points.
        if (width > 0 && Math.hypot(left - x, top - y) > 4) (places[name] ??= []).push([left, top]);
      }
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  const toggles = '/v2/feature-flag/togglz';
  const referrals = button(page, 'Meus encaminhamentos');
  const services = ['Agendar exame', 'Resultados de exames', 'Demonstrativo de IR', 'Reembolso saúde', 'Ver todos'];
  const findStill = async (names: string[]) => {
    await expect(page.getByRole('link', { name: 'Cinco minutos de alongamento' })).toBeAttached();
    const places = () => page.evaluate(() => globalThis.places);
    for (const name of names) {
      await expect.poll(async () => (await places())[name]).toBeDefined();
      expect((await places())[name], name).toHaveLength(1);
    }
  };
  await sandbox.set({
    answers: [{ path: toggles, delay: 1000 }],
    appointments: { 'm1@example.com': [{ kind: 'saude', code: '25', minutes: 30 * 24 * 60 }] },
  });
  await enterHome(page);
  await expect(referrals).toBeVisible();
  await findStill(services);

  // A week later the phone knows them from the start.
  await setClockAhead(page, 7 * 24);
  await sandbox.set({ answers: [{ path: '/v2/entry-flow/beneficiary/home', delay: 2000 }] });
  await page.reload();
  await expect(referrals).toBeVisible();
  await findStill([...services, 'Ver boletos, Financeiro', 'Nota 1 de 5']);

  await sandbox.set({ toggles: { ADD__APP_FEATURE_MEUS_ENCAMINHAMENTOS: false } });
  await setClockAhead(page, 8 * 24);
  await page.reload();
  await expect(button(page, 'Agendar exame')).toBeVisible();
  await expect(referrals).toBeHidden();
});

test('a banner opens its page, also when the ad service cannot be told', async ({ page, sandbox }) => {
  await sandbox.set({ answers: [{ path: '/sandbox/beacons/*', status: 500 }] });
  await enter(page);
  const popup = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'Destaque 1 de 4' }).click();
  await expect(await popup).toHaveURL(/pronto-atendimento/);
  const beacons = (await sandbox.requests()).filter(({ path }) => path.startsWith('/sandbox/beacons/'));
  expect(beacons.filter(({ path }) => path.includes('impression'))).toHaveLength(4);
  expect(beacons.map(({ path }) => path)).toContain('/sandbox/beacons/click/1');
  expect(beacons.filter(({ headers }) => headers.authorization)).toEqual([]);
});

test('the family doctor introduces herself until the member has seen enough', async ({ page, sandbox }) => {
  await enter(page, 'm20');
  const welcome = page.getByRole('heading', { name: 'Boas-vindas ao Dotare' });
  const gotIt = page.getByRole('button', { name: 'Entendi' });
  await expect(welcome).toBeVisible();
  await page.getByRole('button', { name: 'Preciso de ajuda' }).click();
  await expect(welcome).toBeHidden();
  await page.getByRole('button', { name: 'Voltar' }).last().click();
  await expect(welcome).toBeVisible();
  await gotIt.click();
  await expect(welcome).toBeHidden();

  await page.reload();
  await expect(welcome).toBeVisible();
  await page.getByRole('checkbox', { name: 'Não mostrar novamente' }).click();
  await sandbox.set({ answers: [{ path: '/v1/entry-flow/dotare-message', method: 'POST', status: 500, times: 1 }] });
  await gotIt.click();
  await expect(page.getByText('Não foi possível concluir. Tente mais tarde.')).toBeVisible();
  await gotIt.click();
  await expect(welcome).toBeHidden();

  await page.reload();
  await expect(page.getByText('Próximos agendamentos')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(welcome).toBeHidden();
});
