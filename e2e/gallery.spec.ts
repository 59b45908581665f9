// Every page of the developers' gallery draws itself and passes the accessibility check.
import AxeBuilder from '@axe-core/playwright';
import type { Locator } from '@playwright/test';

import { expect, test } from './app';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

const gallery = `http://127.0.0.1:${process.env.GALLERY_PORT ?? 4174}`;

// A page of the gallery is a piece of a screen, without a heading or landmarks of its own. Some colours are the brand's.
// What scrolls takes the keyboard's focus by itself in today's browsers.
const notOfPieces = [
  'page-has-heading-one',
  'landmark-one-main',
  'landmark-unique',
  'region',
  'color-contrast',
  'scrollable-region-focusable',
];

/** They are walked side by side: one after the other, the pages take longer than all else. */
const walks = 4;

for (let walk = 0; walk < walks; walk += 1) {
  test(`every shared component in the gallery, ${walk + 1} of ${walks}`, async ({ page }) => {
    test.setTimeout(240_000);
    await page.goto(gallery);
    const names = await page.getByRole('link').allInnerTexts();
    expect(names.length).toBeGreaterThan(20);
    for (const name of names.filter((_, at) => at % walks === walk)) {
      await test.step(name, async () => {
        await page.goto(`${gallery}/?page=${name}`);
        await expect.poll(() => page.locator('#root').innerText(), { message: name }).not.toMatch(/^\s*…?\s*$/);
        await expect(page.getByTestId('gallery-error'), name).toHaveCount(0);
        const { violations } = await new AxeBuilder({ page }).disableRules(notOfPieces).analyze();
        expect
          .soft(
            violations.map(({ id, nodes }) => `${id}: ${nodes[0]?.html.slice(0, 200)}`),
            name,
          )
          .toEqual([]);
      });
    }
  });
}

test('a bottom drawer follows the finger', async ({ page }) => {
  const phone = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints });
  /** Puts a finger on this, moves it by each of these ways, and lets go once it has come to rest. */
  const drag = async (from: Locator, ...ways: number[]) => {
    const { x, y } = (await from.boundingBox())!;
    let at = y + 10;
    await touch('touchStart', { x: x + 30, y: at });
    for (const way of ways) {
      for (let step = 0; step < 10; step += 1) await touch('touchMove', { x: x + 30, y: (at += way / 10) });
    }
    await touch('touchMove', { x: x + 30, y: at });
    await touch('touchEnd');
  };
  await page.goto(`${gallery}/?page=design-system/overlay/BottomDrawer`);
  const drawer = page.getByRole('dialog');
  const open = async (name: string) => {
    await page.getByRole('button', { name, exact: true }).click();
    // The finger comes down once the drawer has come to rest.
    let before: unknown;
    await expect(async () => {
      const now = await drawer.getByRole('heading').boundingBox();
      const last = before;
      before = now;
      expect(now).toEqual(last);
    }).toPass({ intervals: [100] });
  };

  await open('short');
  const title = drawer.getByRole('heading');
  await drag(title, 200, -190);
  await expect(page.getByTestId('log')).toHaveText('');
  await drag(title, 200);
  await expect(page.getByTestId('log')).toHaveText('close closed');
  await expect(drawer).toHaveCount(0);

  await open('short');
  await drag(drawer.getByRole('button', { name: 'dialog' }), 180);
  await expect(drawer).toHaveCount(0);

  await open('long');
  const text = drawer.getByText('Escolha o telefone');
  await drag(drawer.getByPlaceholder('Nome'), -60);
  await expect(drawer.getByPlaceholder('Nome')).not.toBeInViewport({ ratio: 1 });
  await drag(text, 50);
  await expect(drawer).toBeVisible();
  await drag(title, 500);
  await expect(drawer).toHaveCount(0);
});
