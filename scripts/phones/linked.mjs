// What React Native builds into the phone apps, and which of it must not or cannot be built there.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../lib.mjs';

const autolinking = 'node_modules/expo-modules-autolinking/bin/expo-modules-autolinking.js';
const wallet = 'react-native-wallet-manager';
const firebase = '@react-native-firebase/app';
const settings = [
  'GOOGLE_SERVICES_JSON',
  'GOOGLE_SERVICES_PLIST',
  'EXPO_PUBLIC_DD_CLIENT_TOKEN',
  'EXPO_PUBLIC_DD_APPLICATION_ID',
];

async function linked(os, env) {
  const args = [autolinking, 'react-native-config', '--platform', os, '--json', '--source-dir', os];
  const { output } = await run(process.execPath, args, { silent: true, env });
  return JSON.parse(output.slice(output.indexOf('{'))).dependencies;
}

/** React Native's base class no longer has `currentActivity` for Kotlin; it stands on the context. */
const readsLostActivity = (code) =>
  /:\s*ReactContextBaseJavaModule\(/.test(code) &&
  /(?<![\w.])currentActivity\b/.test(code) &&
  !/va[lr] currentActivity\b/.test(code);

const kotlinOf = (folder) =>
  readdirSync(folder, { recursive: true })
    .filter((name) => name.endsWith('.kt'))
    .map((name) => readFileSync(join(folder, name), 'utf8'));

/** With the settings of the real services, without, and with Firebase on one system alone. */
export async function linkFaults() {
  const faults = [];
  for (const given of [[], settings, ['GOOGLE_SERVICES_JSON']]) {
    const env = Object.fromEntries(settings.map((name) => [name, given.includes(name) ? 'given' : '']));
    const [android, ios] = await Promise.all(['android', 'ios'].map((os) => linked(os, env)));
    if (android[wallet]) faults.push(`Android must not link ${wallet}: it doesn't use it.`);
    if (!ios[wallet]) faults.push(`iPhones lack ${wallet}.`);
    if (Boolean(android[firebase]) !== given.includes('GOOGLE_SERVICES_JSON'))
      faults.push('Android must link Firebase with its own file, and only then.');
    if (Boolean(ios[firebase]) !== given.includes('GOOGLE_SERVICES_PLIST'))
      faults.push('iPhones must link Firebase with their own file, and only then.');
    for (const [name, { platforms }] of Object.entries(android)) {
      if (kotlinOf(platforms.android.sourceDir).some(readsLostActivity))
        faults.push(`${name} doesn't build on Android.`);
    }
  }
  return [...new Set(faults)];
}
