// Exports the web app into dist-web (or the gallery into dist-gallery) unless it is newer than its sources.
import { readdirSync, rmSync, statSync } from 'node:fs';
import { join, resolve } from 'node:path';

import { expoCli, quietExpo, root, run, stop } from './lib.mjs';

const sources = [
  'application',
  'companies',
  'public',
  'gallery',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
];

function newest(path) {
  const info = statSync(path, { throwIfNoEntry: false });
  if (!info) return 0;
  if (!info.isDirectory()) return info.mtimeMs;
  return Math.max(info.mtimeMs, ...readdirSync(path).map((name) => newest(join(path, name))));
}

export async function buildWeb({ gallery = false } = {}) {
  const folder = gallery ? 'dist-gallery' : 'dist-web';
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const made = newest(resolve(root, folder, 'index.html'));
  if (settings.length === 0 && made > Math.max(...sources.map((path) => newest(resolve(root, path))))) return folder;
  console.log(`Building ${gallery ? 'the gallery' : 'the web app'} ...`);
  rmSync(resolve(root, folder), { recursive: true, force: true });
  const { status, output } = await run(
    process.execPath,
    [...expoCli, 'export', '--platform', 'web', '--output-dir', folder],
    { silent: true, env: { ...quietExpo, ...(gallery && { EXPO_PUBLIC_GALLERY: '1' }) } },
  );
  if (status !== 0) {
    // Half of it would pass for a build the next time.
    rmSync(resolve(root, folder), { recursive: true, force: true });
    stop(`The web app could not be built.\n${output.slice(-4000)}`);
  }
  return folder;
}
