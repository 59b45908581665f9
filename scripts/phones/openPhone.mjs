// A phone to look at: all that `startApp` gives, and pictures of what it shows.
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { chromium } from '@playwright/test';

import { findBrowser } from '../lib.mjs';
import { freshenBundles, startBackEnd } from './bundles.mjs';
import { faultsOf } from './faults.mjs';
import { layOut } from './layout.mjs';
import { startApp } from './phone.mjs';
import { draw, pageOf } from './picture.mjs';

let backEnd;
const getReady = async () => {
  await freshenBundles();
  return startBackEnd();
};

const usual = { android: { width: 360, height: 780 }, ios: { width: 390, height: 844 } };

async function signIn(phone, member) {
  await phone.see('Acessar conta');
  await phone.fill('Usuário', member);
  await phone.fill('Senha', 'Demo1!');
  await phone.press('Acessar conta');
  await phone.press('Li e concordo');
  await phone.press('Pular');
  await phone.rest();
  // Who has a family is asked whose data to open: here that of the last one, who is a child.
  if (!phone.texts().includes('Selecione o beneficiário')) return;
  await phone.press('Selecionar');
  await phone.press('Confirmar');
  await phone.see('Próximos agendamentos');
  await phone.rest();
}

/**
 * Opens the app on an `android` or `ios` phone of this size, with letters larger by `letters`, signed in as this `member` of
 * the sandbox, or as nobody. The bundles are made anew if a source has changed, and a sandbox of its own answers.
 */
export async function openPhone({ os = 'android', letters = 1, member = 'm1@example.com', ...wishes } = {}) {
  const { width = usual[os].width, height = usual[os].height, ...more } = wishes;
  const size = { width, height };
  const phone = startApp({ os, size, letters, port: await (backEnd ??= getReady()), ...more });
  if (member) await signIn(phone, member);
  const pictures = [];
  return Object.assign(phone, {
    pictures,
    /** What members can't read or press now. */
    faults: () => faultsOf(phone.look()),
    /** Keeps a picture of what shows now; with a greater `length` also what lies below, as if the phone were longer. */
    keep(title, length) {
      const now = phone.look();
      const settings = { ...now.settings, size: { width, height: length ?? height } };
      const shown = length ? { screen: now.screen, places: layOut(now.screen, settings), settings } : now;
      pictures.push({ title, drawing: draw(shown) });
    },
    /** Puts the kept pictures side by side into one PNG. */
    save: (path) => savePictures(path, [pictures.splice(0)]),
  });
}

/** The same for several phones, each in a row of its own. */
export async function savePictures(path, phones) {
  const page = resolve(`${path}.html`);
  mkdirSync(dirname(page), { recursive: true });
  writeFileSync(page, pageOf(phones));
  const browser = await chromium.launch({
    executablePath: await findBrowser(),
    args: ['--no-sandbox', '--font-render-hinting=none'],
  });
  const sheet = await browser.newPage({ viewport: { width: 1936, height: 900 } });
  await sheet.goto(pathToFileURL(page).href);
  await sheet.evaluate(() => document.fonts.ready);
  await sheet.locator('body').screenshot({ path });
  await browser.close();
  rmSync(page);
}
