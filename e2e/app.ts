import { expect, test as base, type APIRequestContext, type Page, type Route } from '@playwright/test';

import type { Wishes } from '../sandbox/frame/control';
import type { ReceivedRequest as SentRequest } from '../sandbox/frame/state';

export type { SentRequest };

declare global {
  /** What the app offers to journeys in a browser. */
  var app: {
    goTo(route: string, screen?: string, params?: object, thing?: object): void;
    settings: { HTTP_TIMEOUT: number };
    signedInRoutes: string[];
    signedOffRoutes: string[];
  };
}

/** The sandbox back end as this browser sees it; other browsers keep their own. */
export class Sandbox {
  constructor(private readonly request: APIRequestContext) {}
  set = async (wishes: Wishes) => void (await this.request.post('/sandbox/control', { data: wishes }));
  requests = async (): Promise<SentRequest[]> => (await this.request.get('/sandbox/control/requests')).json();
  forgetRequests = async () => void (await this.request.delete('/sandbox/control/requests'));
}

export const test = base.extend<{ sandbox: Sandbox }>({
  sandbox: [
    async ({ context }, use) => {
      const sandbox = new Sandbox(context.request);
      // The first answer brings the cookie by which the sandbox knows this browser.
      await sandbox.set({ reset: true });
      await use(sandbox);
    },
    { auto: true },
  ],
});
export { expect };

export const password = 'Demo1!';

/** Answers to a change after which the back end holds nothing new. */
export const unsaid = {
  page: { status: 200, body: '<!DOCTYPE html><title>Estamos em manutenção</title>' },
  empty: { status: 204 },
  failure: { status: 500 },
  gateway: { status: 502 },
};

/** Signs in as a demo member who has accepted the terms. */
export async function signIn(page: Page, member = 'm1') {
  await page.goto('/');
  await page.evaluate(() => localStorage.setItem('@Storage:accept_terms', 'true'));
  await page.getByRole('textbox').first().fill(`${member}@example.com`);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Acessar conta', exact: true }).click();
}

/** Signs in, past the first pages, to wherever the member's situation leads. */
export async function enter(page: Page, member?: string) {
  await signIn(page, member);
  await page.getByRole('button', { name: 'Pular' }).click();
}

/** Signs in a member with one beneficiary, up to the home. */
export async function enterHome(page: Page, member?: string) {
  await enter(page, member);
  await page.getByRole('tab', { name: 'Início' }).waitFor();
}

/** The first button of this name that the member sees: the screens underneath have buttons too. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first();

/** As a link or a message that opens something leads there. */
export const goTo = (page: Page, ...place: Parameters<typeof globalThis.app.goTo>) =>
  page.evaluate((to) => globalThis.app.goTo(...to), place);

/** What a browser shows without network is the card: its code has to be there before. */
export async function seeCard(page: Page, code = '10720331196001') {
  await page.getByRole('tab', { name: 'Carteirinha' }).click();
  await expect(page.getByText(code).filter({ visible: true }).first()).toBeVisible();
}

/** Signs in to an account with several people, and chooses one. */
export async function enterAs(page: Page, member: string, name: RegExp) {
  await enter(page, member);
  await button(page, name).click();
  await button(page, 'Confirmar').click();
  await page.getByRole('tab', { name: 'Início' }).waitFor();
}

/** From the home to the specialties that can be booked in Fortaleza, doctors' or dentists'. */
export async function openSpecialties(page: Page, kind = 'Agendar consulta') {
  await page.getByRole('tab', { name: 'Agendar' }).click();
  await page.getByRole('dialog').getByRole('button', { name: kind }).click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, 'Escolher local').click();
  await button(page, 'Ceará').click();
  await button(page, /^Fortaleza$/).click();
}

/** From wherever the member is to the first question of a request for an authorization. */
export async function beginAuthorization(page: Page) {
  await goTo(page, 'SolicitationAuthorizationNavigator');
  await button(page, 'Nova solicitação').click();
  await button(page, 'Confirmar e continuar').click();
  await button(page, 'Escolher local').click();
  await button(page, /^Ceará/).click();
  await button(page, /^Fortaleza/).click();
  await button(page, 'Entendi').click();
}

/** From the home to the first receipt of a request for reimbursement. */
export async function beginRefund(page: Page, service: string) {
  await page.getByRole('tab', { name: 'Serviços' }).click();
  await button(page, 'Reembolso saúde').click();
  await button(page, 'Solicitar reembolso').click();
  await page.getByRole('checkbox', { name: 'Li e concordo com os termos' }).click();
  await button(page, 'Continuar').click();
  await expect(page.getByText('001 - BANCO DA ALVORADA')).toBeVisible();
  await button(page, 'Continuar').click();
  await button(page, service).click();
}

/** A day of the past as the app writes it, "05/03/2024". */
export const dayAgo = (days: number) =>
  new Date(Date.now() - days * 86_400_000).toLocaleDateString('pt-BR', { timeZone: 'America/Sao_Paulo' });

/** Fills a form's `DayField`, by its label, with today or a day of the past. */
export async function chooseDay(page: Page, field: string, days = 0) {
  await button(page, field).click();
  const day = button(page, new RegExp(dayAgo(days)));
  if (days > 0 && !(await day.isVisible())) await button(page, 'Mês anterior').click();
  await day.click();
  await button(page, 'Confirmar').click();
}

/** Keeps back what is answered, as it was when asked for, until the function that this gives is called. */
export async function holdAnswers(
  page: Page,
  url: string | RegExp,
  { method, times }: { method?: string; times?: number } = {},
) {
  let pass = () => {};
  const passed = new Promise<void>((resolve) => (pass = resolve));
  const hold = async (route: Route) => {
    if (method && route.request().method() !== method) return route.fallback();
    const response = await route.fetch();
    await passed;
    return route.fulfill({ response });
  };
  await page.route(url, hold, { times });
  return pass;
}

/**
 * Sets the page's clock so many hours ahead, from now on and after a restart. Playwright's own clock would do it in two
 * steps: between them it shows 1970, and what is answered in that moment is taken for decades old.
 */
export async function setClockAhead(page: Page, hours: number) {
  const set = (ahead: number) => {
    const clock = Date;
    const now = () => clock.now() + ahead;
    globalThis.Date = new Proxy(clock, {
      construct: (_, values, kind) => Reflect.construct(clock, values.length > 0 ? values : [now()], kind),
      get: (_, name) => (name === 'now' ? now : Reflect.get(clock, name)),
    });
  };
  await page.addInitScript(set, hours * 3_600_000);
  await page.evaluate(set, hours * 3_600_000);
}

/** The member leaves the app, and is back after so many hours. */
export async function leaveFor(page: Page, hours = 0) {
  const turn = (state: DocumentVisibilityState) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await turn('hidden');
  if (hours > 0) await setClockAhead(page, hours);
  await turn('visible');
}

/** All that the app has left in this browser: stores, reports, history and address, as one text. */
export const tracesOf = (page: Page) =>
  page.evaluate(async () => {
    const databases = await Promise.all(
      (await indexedDB.databases()).map(
        ({ name = '' }) =>
          new Promise<unknown[]>((resolve, reject) => {
            const opening = indexedDB.open(name);
            opening.onerror = () => reject(opening.error);
            opening.onsuccess = () => {
              const stores = [...opening.result.objectStoreNames];
              if (stores.length === 0) return resolve([]);
              const transaction = opening.result.transaction(stores);
              const all = stores.map((store) => transaction.objectStore(store).getAll());
              transaction.oncomplete = () => resolve(all.map(({ result }) => result));
            };
          }),
      ),
    );
    return JSON.stringify([
      { ...localStorage },
      { ...sessionStorage },
      databases,
      globalThis.__recorded,
      history.state,
      location.href,
    ]);
  });
