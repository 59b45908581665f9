// Every page of the developers' gallery draws itself and passes the accessibility check.
import AxeBuilder from '@axe-core/playwright';

import { expect, test } from './app';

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
