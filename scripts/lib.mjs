// Shared by the commands. Runs before anything is installed, so it needs Node alone.
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { createServer } from 'node:net';
import { dirname, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = resolve(dirname(fileURLToPath(import.meta.url)), '..');

export function stop(message) {
  console.error(`\n${message}\n`);
  process.exit(1);
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19))
  stop(`Node 20.19.4 or newer is needed; this is ${process.versions.node}.`);

/** Whether node_modules holds what package-lock.json names. */
function installed() {
  const lock = (path) => JSON.parse(readFileSync(resolve(root, path), 'utf8')).packages;
  if (!existsSync(resolve(root, 'node_modules/.package-lock.json'))) return false;
  const here = lock('node_modules/.package-lock.json');
  return Object.entries(lock('package-lock.json')).every(
    ([path, { version, optional, peer }]) =>
      path === '' || here[path]?.version === version || (!here[path] && (optional || peer)),
  );
}

export function install() {
  if (installed()) return;
  console.log('Installing packages (about a minute) ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) stop('The packages could not be installed. Check the network and run the command again.');
}

/** A port from the environment, or the usual one. */
export function portSetting(name, usual) {
  const text = process.env[name] || String(usual);
  const port = Number(text);
  if (!/^\d+$/.test(text) || port < 1 || port > 65535)
    stop(`${name} must be a port number from 1 to 65535, not "${text}".`);
  return port;
}

export function portIsFree(port) {
  return new Promise((done) => {
    const probe = createServer();
    probe.once('error', () => done(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => done(true)));
  });
}

export async function needPort(name, port) {
  if (!(await portIsFree(port)))
    stop(`Port ${port} is in use. Stop what runs there, or choose another: ${name}=${port + 1}`);
}

/** Opens no browser by itself: where there is none, the server would end with an error. */
export const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: process.env.BROWSER ?? 'none' };

/** Starts a program that ends with this one. */
export function start(command, args, options = {}) {
  const child = spawn(command, args, {
    cwd: root,
    stdio: 'inherit',
    ...options,
    env: { ...process.env, ...options.env },
  });
  const end = () => child.kill();
  process.on('exit', end);
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => process.exit(0));
  return child;
}

/** Runs a program to its end; its output is returned and, unless `silent`, shown. */
export function run(command, args, { silent = false, ...options } = {}) {
  return new Promise((done) => {
    const child = spawn(command, args, {
      cwd: root,
      stdio: ['ignore', 'pipe', 'pipe'],
      ...options,
      env: { ...process.env, ...options.env },
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.on('data', (piece) => {
        output += piece;
        if (!silent) process.stdout.write(piece);
      });
    }
    child.on('error', (error) => done({ status: 127, output: `${output}\n${error.message}` }));
    child.on('close', (status) => done({ status: status ?? 1, output }));
  });
}

export const expoCli = ['node_modules/expo/bin/cli'];
export const tsx = 'node_modules/tsx/dist/cli.mjs';

/** Where generated files of the commands go; git does not see it. */
export function cacheFolder() {
  const folder = resolve(root, '.cache');
  mkdirSync(folder, { recursive: true });
  return folder;
}

/** A Chromium for the journeys: a setting, one on PATH, or the one that an npm package ships. */
export async function findBrowser() {
  if (process.env.CHROMIUM) {
    if (!existsSync(process.env.CHROMIUM)) stop(`CHROMIUM names a file that is not there: ${process.env.CHROMIUM}`);
    return process.env.CHROMIUM;
  }
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const places = (process.env.PATH ?? '').split(process.platform === 'win32' ? ';' : ':');
  for (const name of names)
    for (const place of places) if (existsSync(resolve(place, name))) return resolve(place, name);
  for (const app of [
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
  ]) {
    if (existsSync(app)) return app;
  }
  if (process.platform === 'linux' && process.arch === 'x64') {
    const { default: packed } = await import('@sparticuz/chromium');
    return packed.executablePath();
  }
  stop('No browser was found for the journeys. Install Chromium or Chrome, or name one: CHROMIUM=/path/to/chromium');
}
