import { readdirSync, readFileSync } from 'node:fs';
import { join, relative, resolve } from 'node:path';

import type { Router } from './router';

const application = resolve(__dirname, '../../application');

function* files(folder: string): Generator<string> {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* files(path);
    else if (/\.tsx?$/.test(entry.name) && !/\.(test|gallery)\.tsx?$/.test(entry.name)) yield path;
  }
}

/** The back-end paths that the app's services name and nobody answers here, each with the file that names it. */
export function missingRoutes(router: Router): string[] {
  const missing = new Map<string, string>();
  for (const file of files(application)) {
    for (const [, path = ''] of readFileSync(file, 'utf8').matchAll(/['"`](\/?v\d\/[^'"`\s]+)['"`]/g)) {
      const plain = `/${path}`
        .replace(/\/+/g, '/')
        .replace(/\?.*/, '')
        .replace(/\$\{[^}]*\}/g, '0')
        .replace(/\/$/, '');
      // Some services put their paths together from a common beginning.
      const isBeginning = router.routes.some(({ path: known }) => known.startsWith(`${plain}/`));
      if (!isBeginning && !router.knows(plain)) missing.set(plain, relative(application, file));
    }
  }
  return [...missing].sort().map(([path, file]) => `${path}  (${file})`);
}
