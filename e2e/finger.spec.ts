import type { Locator } from '@playwright/test';

import { button, enterHome, expect, goTo, test } from './app';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('whoever presses the arrow every 450 milliseconds goes back a screen each time; a double tap goes back one', async ({
  page,
}) => {
  await page.clock.install();
  await enterHome(page);
  const screens = {
    HelpNavigator: 'Ajuda',
    TokenScreen: 'Token',
    MyReferralsNavigator: 'Meus encaminhamentos',
    ReimbursementNavigator: 'Reembolso',
    Dental_Guide_Navigator: 'Guia odonto',
  };
  const titles = ['Início', ...Object.values(screens)];
  const findTitle = () => expect(page.getByRole('heading', { name: titles.at(-1), exact: true }).first()).toBeVisible();
  for (const [screen, title] of Object.entries(screens)) {
    await goTo(page, screen);
    await expect(page.getByRole('heading', { name: title, exact: true }).first()).toBeVisible();
  }
  const { x, y } = (await button(page, 'Voltar').boundingBox())!;
  const press = async () => {
    await page.touchscreen.tap(x + 16, y + 16);
    titles.pop();
    await findTitle();
  };
  // From here on time passes as told, however busy this machine is.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await press();
  await page.clock.runFor(150);
  await page.touchscreen.tap(x + 20, y + 12);
  for (let more = 0; more < 4; more += 1) {
    await page.clock.runFor(450);
    await findTitle();
    await press();
  }
});

test('whoever closes a drawer and presses on at once is heard, though it still slides away', async ({ page }) => {
  await page.clock.install();
  await enterHome(page);
  const middleOf = async (place: Locator) => {
    const { x, y, width, height } = (await place.boundingBox())!;
    return [x + width / 2, y + height / 2] as const;
  };
  const notices = await middleOf(button(page, /^Notificações/));
  await page.getByRole('tab', { name: 'Agendar' }).click();
  const close = page.getByRole('dialog').getByRole('button', { name: 'Fechar' });
  await expect(close).toBeVisible();
  await page.clock.runFor(1000);
  // From here on time passes as told, however busy this machine is.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await page.touchscreen.tap(...(await middleOf(close)));
  await page.clock.runFor(100);
  await page.touchscreen.tap(...notices);
  await page.clock.runFor(1000);
  await expect(page.getByRole('heading', { name: 'Notificações', exact: true }).first()).toBeVisible();
});
