// What React Native builds into the phone apps, and which of it is known not to build.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../lib.mjs';

const autolinking = 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js';

async function linked(os, env) {
  const args = [autolinking, 'react-native-config', '--platform', os, '--json', '--source-dir', os];
  const { output } = await run(process.execPath, args, { silent: true, env });
  return Object.entries(JSON.parse(output.slice(output.indexOf('{'))).dependencies);
}

/** React Native's base class offers `currentActivity` to Java alone; in Kotlin it stands on the context only. */
function readsLostActivity({ sourceDir }) {
  return readdirSync(sourceDir, { recursive: true })
    .filter((name) => name.endsWith('.kt'))
    .map((name) => readFileSync(join(sourceDir, name), 'utf8'))
    .some((code) => /(?<![\w.])currentActivity\b/.test(code) && !/va[lr] currentActivity\b/.test(code));
}

export async function linkFaults() {
  const faults = [];
  for (const settings of ['', 'services']) {
    const env = { GOOGLE_SERVICES_JSON: settings, GOOGLE_SERVICES_PLIST: settings };
    for (const [name, { platforms }] of await linked('android', env)) {
      if (platforms.android && readsLostActivity(platforms.android)) faults.push(`${name} doesn't build on Android.`);
    }
    const onIphones = (await linked('ios', env)).map(([name]) => name);
    if (!onIphones.includes('react-native-wallet-manager')) faults.push('iPhones lack the wallet.');
  }
  return faults;
}
