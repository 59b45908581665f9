// Holds the directions between the rooms: navigation -> features -> design-system -> core.
// A feature offers its index.ts (and its navigation/ to the shell); no file and no feature leads back to itself by way of others.
// What is exported is used somewhere, unless it waits in a `reserved.ts`, or each brand has to say it.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';

const root = resolve(__dirname, '..');
const rooms = ['core', 'design-system', 'features', 'navigation'];
const leaves = new Set(
  ['names', 'chooseBeneficiary', 'openOverlays', 'place', 'moves', 'carried', 'deepLinking'].map(
    (name) => `navigation/${name}`,
  ),
);
/** Steps of a booking and flows of reimbursement stand alone: what two of them need lies beside them. */
const apart = [
  /^features\/booking\/steps\/([\w-]+)/,
  /^features\/reimbursement\/(request|consultation|complementary-documents|estimates)\b/,
];

function files(folder: string): string[] {
  return readdirSync(folder).flatMap((name) => {
    const path = join(folder, name);
    if (statSync(path).isDirectory()) return files(path);
    return /\.tsx?$/.test(name) ? [path] : [];
  });
}

const faults: string[] = [];
type Uses = Map<string, Set<string>>;
const featureUses: Uses = new Map();
const fileUses: Uses = new Map();
const note = (uses: Uses, from: string, to: string) => uses.set(from, (uses.get(from) ?? new Set()).add(to));
const sourceOf = (target: string) =>
  ['.ts', '.tsx', '/index.ts', '/index.tsx']
    .map((end) => target + end)
    .find((path) => existsSync(join(root, 'application', path)));

for (const file of files(join(root, 'application'))) {
  const from = relative(join(root, 'application'), file);
  const [room = '', feature = ''] = from.split('/');
  const isTest = /\.(test|gallery)\.tsx?$/.test(file);
  for (const [, name = ''] of readFileSync(file, 'utf8').matchAll(
    /(?:from|import|require|import\()\s*\(?['"]([^'"\n]+)['"]/g,
  )) {
    const target = name.startsWith('@/')
      ? name.slice(2)
      : name.startsWith('.')
        ? relative(join(root, 'application'), resolve(dirname(file), name))
        : '';
    const source = sourceOf(target);
    if (source && !isTest) note(fileUses, from, source);
    const [toRoom = '', toFeature = '', ...inner] = target.split('/');
    if (!rooms.includes(toRoom) || leaves.has(target)) continue;
    if (rooms.indexOf(toRoom) > rooms.indexOf(room) && !isTest) faults.push(`${from}: ${room} must not use ${target}`);
    for (const part of apart) {
      const [, own] = part.exec(from) ?? [];
      const [, other] = part.exec(target) ?? [];
      if (own && other && own !== other && !isTest) faults.push(`${from}: ${own} must not use ${target}`);
    }
    if (toRoom !== 'features' || (room === 'features' && toFeature === feature) || isTest) continue;
    const offered = inner.length === 0 || (room === 'navigation' && ['navigation', 'texts'].includes(inner[0] ?? ''));
    if (!offered) faults.push(`${from}: use ${toFeature} through its index, not ${target}`);
    if (room === 'features') note(featureUses, feature, toFeature);
  }
}

/** The way by which something leads back to itself, if there is one. */
function circleIn(uses: Uses): string[] | undefined {
  const done = new Set<string>();
  const follow = (name: string, way: string[]): string[] | undefined => {
    if (way.includes(name)) return [...way.slice(way.indexOf(name)), name];
    if (done.has(name)) return undefined;
    for (const next of uses.get(name) ?? []) {
      const circle = follow(next, [...way, name]);
      if (circle) return circle;
    }
    done.add(name);
    return undefined;
  };
  return [...uses.keys()].map((name) => follow(name, [])).find(Boolean);
}
for (const uses of [featureUses, fileUses]) {
  const circle = circleIn(uses);
  if (circle) faults.push(`These use each other in a circle: ${circle.join(' -> ')}`);
}

const sources = ['application', 'companies', 'sandbox', 'gallery', 'e2e'].flatMap((folder) =>
  files(join(root, folder)),
);
const times = new Map<string, number>(); // each word of the code, with how often it stands there
const exported: [name: string, file: string][] = [];
for (const file of sources) {
  const code = readFileSync(file, 'utf8').replace(/\/\*[\s\S]*?\*\/|\/\/ .*/g, '');
  for (const [word] of code.matchAll(/[\w$]+/g)) times.set(word, (times.get(word) ?? 0) + 1);
  if (/reserved\.ts$|^companies/.test(relative(root, file))) continue;
  for (const [, name = ''] of code.matchAll(/^export (?:async )?(?:function|const|class|interface|type) (\w+)/gm))
    exported.push([name, relative(root, file)]);
}
for (const [name, file] of exported) if (times.get(name) === 1) faults.push(`${file}: nobody uses ${name}`);

for (const fault of faults) console.log(fault);
if (faults.length > 0) process.exit(1);
