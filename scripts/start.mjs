// npm start: the sandbox back end and the app, at one address in the browser.
// npm run android | ios: the same back end and the phone app, for people who have the platform's tools. What stands behind
// goes on to Expo: npm run android -- --device
import { existsSync, rmSync } from 'node:fs';
import { homedir } from 'node:os';
import { join, resolve } from 'node:path';

import { expoCli, install, needPort, portSetting, quietExpo, root, start, stop, tsx } from './lib.mjs';
import { addressFor } from './phones/address.js';

const appPort = portSetting('PORT', 8081);
const sandboxPort = portSetting('SANDBOX_PORT', 4100);
if (appPort === sandboxPort) stop('PORT and SANDBOX_PORT must differ.');
const [native, ...wishes] = process.argv.slice(2);
if (native === 'ios' && process.platform !== 'darwin') stop('The iOS app can only be built on a Mac, with Xcode.');
if (native === 'android') {
  const { ANDROID_HOME, ANDROID_SDK_ROOT, LOCALAPPDATA = '' } = process.env;
  const usual = [
    join(homedir(), 'Library/Android/sdk'),
    join(homedir(), 'Android/Sdk'),
    join(LOCALAPPDATA, 'Android/Sdk'),
  ];
  if (![ANDROID_HOME, ANDROID_SDK_ROOT, ...usual].some((place) => place && existsSync(place)))
    stop('Android Studio is needed. If its SDK lies in a place of its own, name it: ANDROID_HOME=/path/to/sdk');
}
install();
await needPort('PORT', appPort);
await needPort('SANDBOX_PORT', sandboxPort);
// A native project keeps the settings that it was made with: for a release it is made anew.
if (wishes.some((wish) => /release$/i.test(wish))) rmSync(resolve(root, native), { recursive: true, force: true });

const sandbox = start(process.execPath, [tsx, 'watch', '--clear-screen=false', 'sandbox/server.ts'], {
  env: { SANDBOX_PORT: String(sandboxPort) },
  // The keys pressed are meant for Expo.
  stdio: ['ignore', 'inherit', 'inherit'],
});
sandbox.on('exit', (code) => code && process.exit(code));

const env = { ...quietExpo, SANDBOX_URL: `http://127.0.0.1:${sandboxPort}` };
if (native) {
  const address = addressFor(native, appPort);
  env.EXPO_PUBLIC_API_URL_V2 = process.env.EXPO_PUBLIC_API_URL_V2 ?? `http://${address}`;
  // The stand-in for the document database, unless the real one is given.
  const standIn = process.env.EXPO_PUBLIC_FIRESTORE_PROJECT_ID ? '' : '1';
  env.EXPO_PUBLIC_FIRESTORE_DEBUG_ON = process.env.EXPO_PUBLIC_FIRESTORE_DEBUG_ON ?? standIn;
  env.EXPO_PUBLIC_FIRESTORE_EMULATOR = process.env.EXPO_PUBLIC_FIRESTORE_EMULATOR ?? address;
}
const command = native ? [`run:${native}`, ...wishes] : ['start', '--web'];
const app = start(process.execPath, [...expoCli, ...command, '--port', String(appPort)], { env });
app.on('exit', (code) => process.exit(code ?? 0));

if (!native) {
  // Last, once the page can be opened: what the server says before would push it away.
  const listens = () =>
    fetch(`http://127.0.0.1:${appPort}/status`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await listens())) await new Promise((done) => setTimeout(done, 300));
  console.log(`
  Open       http://localhost:${appPort}
  Sign in    m1@example.com  with the password  Demo1!
  More demo members stand in the README.
`);
}
