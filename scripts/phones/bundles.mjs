// The code that both phone apps are built with, and the back end that answers it.
import { mkdtempSync, readdirSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { createServer } from 'node:net';
import { join, resolve } from 'node:path';

import { cacheFolder, expoCli, portIsFree, quietExpo, root, run, start, tsx } from '../lib.mjs';

const bundles = resolve(root, '.cache/phones');
/** The file of an `android` or `ios` phone. */
export const bundleOf = (os) => {
  const folder = join(bundles, '_expo/static/js', os);
  return join(folder, readdirSync(folder)[0]);
};
const sources = ['application', 'companies', 'index.ts', 'app.config.ts', 'package-lock.json'];
// An address of its own, the same each time, lets the next run use what this one has translated.
const settings = {
  EXPO_PUBLIC_API_URL_V2: 'http://backend.example',
  EXPO_PUBLIC_mc_EVENT_DEFINITION_KEY: 'key',
  EXPO_PUBLIC_mc_auth_server_url: 'http://push.example',
  EXPO_PUBLIC_mc_app_base_url: 'http://push.example',
  EXPO_PUBLIC_mc_push_url: '/v1/devices',
};

/** Makes both; says what went wrong. */
export async function makeBundles() {
  const begun = new Date();
  const folder = mkdtempSync(join(cacheFolder(), 'phones-'));
  const wishes = 'export --platform android --platform ios --no-bytecode --no-minify --output-dir'.split(' ');
  const { status, output } = await run(process.execPath, [...expoCli, ...wishes, folder], {
    silent: true,
    env: { ...quietExpo, ...settings },
  });
  if (status === 0) {
    rmSync(bundles, { recursive: true, force: true });
    renameSync(folder, bundles);
    for (const os of ['android', 'ios']) utimesSync(bundleOf(os), begun, begun);
    return undefined;
  }
  rmSync(folder, { recursive: true, force: true });
  return `The phone bundles could not be made.\n${output.slice(-3000)}`;
}

const changedAt = (path) => statSync(path).mtimeMs;

function areFresh() {
  try {
    const made = changedAt(bundleOf('android'));
    const files = sources.flatMap((name) => {
      const path = resolve(root, name);
      const inside = statSync(path).isDirectory() ? readdirSync(path, { recursive: true }) : [];
      return [path, ...inside.map((file) => join(path, file))];
    });
    return files.every((file) => changedAt(file) < made);
  } catch {
    return false;
  }
}

/** Makes the bundles anew if a source has changed since: a quarter of a minute. */
export async function freshenBundles() {
  if (areFresh()) return;
  console.log('The phone bundles are made anew ...');
  const fault = await makeBundles();
  if (fault) throw new Error(fault);
}

/** Starts a sandbox that ends with this program, and gives its port. */
export async function startBackEnd() {
  const port = await new Promise((done) => {
    const probe = createServer().listen(0, '127.0.0.1', () => {
      const { port: free } = probe.address();
      probe.close(() => done(free));
    });
  });
  const env = { SANDBOX_PORT: String(port) };
  start(process.execPath, [tsx, 'sandbox/server.ts'], { env, stdio: ['ignore', 'ignore', 'inherit'] });
  while (await portIsFree(port)) await new Promise((done) => setTimeout(done, 100));
  return port;
}
