// Opens every route of the app with each kind of answer. New routes are found by themselves.
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { enterHome, expect, signIn, test, type Sandbox } from './app';

const answers: Record<string, Parameters<Sandbox['set']>[0]> = {
  good: {},
  empty: { answers: [{ path: '/*', status: 204 }] },
  refused: { answers: [{ path: '/*', status: 401 }] },
  broken: { answers: [{ path: '/*', status: 500 }] },
  none: { answers: [{ path: '/*', lost: true }] },
};

/** How the app says that there is nothing. What the member has not chosen yet is no such thing. */
const nothing = /^(Nenhuma? (?!.*selecionad)|(Ainda )?[Nn]ão há |Você (ainda )?não tem ).*/m;

async function isFine(page: Page, route: string, hasAnswers: boolean) {
  const root = page.locator('#root');
  await expect
    .poll(async () => (await root.innerText()).trim().length, { message: `${route} stays blank` })
    .toBeGreaterThan(5);
  await expect(page.locator('[aria-label^="Carregando"]').filter({ visible: true }), {
    message: `${route} spins for ever`,
  }).toHaveCount(0, { timeout: 12_000 });
  if (!hasAnswers) {
    expect
      .soft(nothing.exec(await root.innerText())?.[0], `${route} takes a failure for an empty list`)
      .toBe(undefined);
  }
  const ways = page.getByRole('button').or(page.getByRole('tab')).or(page.getByRole('link')).filter({ visible: true });
  await expect(ways.first(), `${route} has no way out`).toBeVisible();
}

for (const [name, control] of Object.entries(answers)) {
  test(`every screen with a ${name} answer`, async ({ page, sandbox }) => {
    test.setTimeout(300_000);
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    await enterHome(page);
    const routes = await page.evaluate(() => globalThis.app.signedInRoutes);
    for (const route of routes) {
      await test.step(route, async () => {
        // A refused member was signed out by the last screen.
        const home = page.getByRole('tab', { name: 'Início' });
        const login = page.getByRole('button', { name: 'Acessar conta' });
        // A dialog lies over all else, and may come late; so may the login.
        await expect(async () => {
          if ((await page.getByRole('dialog').count()) > 0) await page.keyboard.press('Escape');
          if (await login.isVisible()) await signIn(page);
          await expect(home).toBeVisible({ timeout: 2000 });
        }, `no way back before ${route}`).toPass({ timeout: 30_000 });
        await page.evaluate(() => (globalThis.app.settings.HTTP_TIMEOUT = 800));
        await sandbox.set(control);
        await page.evaluate((to) => globalThis.app.goTo(to), route);
        await isFine(page, route, name === 'good' || name === 'empty');
        if (name === 'good') {
          const { violations } = await new AxeBuilder({ page }).disableRules(['color-contrast']).analyze();
          const serious = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical');
          expect
            .soft(
              serious.map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 200)}`),
              route,
            )
            .toEqual([]);
        }
        await sandbox.set({ reset: true });
        await page.evaluate(() => globalThis.app.goTo('StartNavigator'));
      });
    }
    expect(errors).toEqual([]);
  });
}
