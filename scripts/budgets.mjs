// What a member's phone has to fetch: the first load, and each part that is fetched when first opened.
import { readdirSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { gzipSync } from 'node:zlib';

import { root } from './lib.mjs';

const firstLoadLimit = 560;
const partLimit = 150;
/** Libraries that only some screens need; fetched when first used. */
const libraries = { pdfPage: 550 };

const folder = resolve(root, 'dist-web');
const html = readFileSync(join(folder, 'index.html'), 'utf8');
const scripts = readdirSync(join(folder, '_expo/static/js/web')).filter((name) => name.endsWith('.js'));
const size = (name) => gzipSync(readFileSync(join(folder, '_expo/static/js/web', name)), { level: 9 }).length / 1024;

const first = scripts.filter((name) => html.includes(name));
const total = first.reduce((sum, name) => sum + size(name), 0);
const faults = [];
console.log(`first load ${total.toFixed(0)} KB gzip (at most ${firstLoadLimit})`);
if (total > firstLoadLimit) faults.push('The first load is too large.');
for (const name of scripts.filter((script) => !first.includes(script)).sort((a, b) => size(b) - size(a))) {
  const kilobytes = size(name);
  const limit = Object.entries(libraries).find(([library]) => name.startsWith(library))?.[1] ?? partLimit;
  if (kilobytes > 20 || kilobytes > limit)
    console.log(`${kilobytes.toFixed(0).padStart(10)} KB ${name.replace(/-[0-9a-f]{20,}/, '')}`);
  if (kilobytes > limit) faults.push(`${name} is larger than ${limit} KB.`);
}
if (scripts.some((name) => readFileSync(join(folder, '_expo/static/js/web', name), 'utf8').includes('gallery-error'))) {
  faults.push("The developers' gallery is in the product.");
}
for (const fault of faults) console.log(fault);
process.exit(faults.length > 0 ? 1 : 0);
