// npm start: the sandbox back end and the app, at one address in the browser.
// npm run android | ios: the same back end and the phone app, for people who have the platform's tools.
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

import { expoCli, install, needPort, portSetting, quietExpo, start, stop, tsx } from './lib.mjs';

const appPort = portSetting('PORT', 8081);
const sandboxPort = portSetting('SANDBOX_PORT', 4100);
if (appPort === sandboxPort) stop('PORT and SANDBOX_PORT must differ.');
const native = process.argv[2];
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

const sandbox = start(process.execPath, [tsx, 'watch', '--clear-screen=false', 'sandbox/server.ts'], {
  env: { SANDBOX_PORT: String(sandboxPort) },
});
sandbox.on('exit', (code) => code && process.exit(code));

const env = { ...quietExpo, SANDBOX_URL: `http://127.0.0.1:${sandboxPort}` };
// The emulator reaches this machine under an address of its own.
if (native) {
  const address = `${native === 'android' ? '10.0.2.2' : '127.0.0.1'}:${sandboxPort}`;
  env.EXPO_PUBLIC_API_URL_V2 = process.env.EXPO_PUBLIC_API_URL_V2 ?? `http://${address}`;
  env.EXPO_PUBLIC_FIRESTORE_DEBUG_ON = process.env.EXPO_PUBLIC_FIRESTORE_DEBUG_ON ?? '1';
  env.EXPO_PUBLIC_FIRESTORE_EMULATOR = process.env.EXPO_PUBLIC_FIRESTORE_EMULATOR ?? address;
}
const args = native ? [`run:${native}`, '--port', String(appPort)] : ['start', '--web', '--port', String(appPort)];
const app = start(process.execPath, [...expoCli, ...args], { env });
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
