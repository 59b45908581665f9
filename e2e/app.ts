import { test as base, type APIRequestContext, type Page } from '@playwright/test';

type Control = {
  reset?: boolean;
  toggles?: Record<string, boolean>;
  answers?: {
    path: string;
    method?: string;
    status?: number;
    body?: unknown;
    delay?: number;
    lost?: boolean;
    times?: number;
  }[];
  expire?: ('login' | 'access' | 'refresh' | 'firstAccess')[];
};

export interface SentRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
}

/** The sandbox back end as this browser sees it; other browsers keep their own. */
export class Sandbox {
  constructor(private readonly request: APIRequestContext) {}
  set = async (control: Control) => void (await this.request.post('/sandbox/control', { data: control }));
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
export { expect } from '@playwright/test';

export const password = 'Demo1!';

/** Signs in as a demo member, from the login screen to wherever their situation leads. The terms are accepted already. */
export async function signIn(page: Page, member = 'm1') {
  await page.goto('/');
  await page.evaluate(() => localStorage.setItem('@Storage:accept_terms', 'true'));
  await page.getByRole('textbox').first().fill(`${member}@example.com`);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Acessar conta', exact: true }).click();
}

/** Signs in a member with one beneficiary, past the first pages, up to the home. */
export async function enterHome(page: Page, member = 'm1') {
  await signIn(page, member);
  await page.getByRole('button', { name: 'Pular' }).click();
  await page.getByRole('tab', { name: 'Início' }).waitFor();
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
      __recorded,
      history.state,
      location.href,
    ]);
  });
