// Holds the texts together: each text that is shown exists and stands where its feature brings it along, each text of
// a feature that has screens is shown somewhere, and no screen has words of its own.
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import Module from 'node:module';
import { join, relative, resolve } from 'node:path';
import ts from 'typescript';

const root = resolve(__dirname, '..');
const application = join(root, 'application');

/** Properties whose value a member reads. */
const readable = /^(title|subtitle|label|text|description|message|placeholder|hint|accessibility(Label|Hint))$/i;

const faults = new Set<string>();

// A texts.ts hands its texts to the dictionary as it loads: here the dictionary is this list.
type Texts = { [key: string]: string | readonly string[] | Texts };
let handedOver: Texts = {};
const loader = Module as unknown as { _load: (request: string, ...rest: unknown[]) => unknown };
const load = loader._load;
loader._load = (request, ...rest) =>
  request === '@/core/translations'
    ? { registerTexts: (texts: Texts) => (handedOver = texts) }
    : load(request, ...rest);

function keysOf(texts: Texts, path = ''): string[] {
  return Object.entries(texts).flatMap(([key, value]) =>
    typeof value === 'string' || Array.isArray(value) ? [path + key] : keysOf(value as Texts, `${path}${key}.`),
  );
}

function files(folder: string): string[] {
  return readdirSync(folder).flatMap((name) => {
    const path = join(folder, name);
    if (statSync(path).isDirectory()) return files(path);
    return /\.tsx?$/.test(name) && !/\.(test|gallery|d)\.tsx?$/.test(name) ? [path] : [];
  });
}

function fileOf(path: string) {
  return ['.ts', '.tsx', '/index.ts', '/index.tsx'].map((end) => path + end).find((option) => existsSync(option));
}

/** "core", "design-system", "navigation" or "features/home". */
function roomOf(path: string) {
  const [room = '', feature] = relative(application, path).split('/');
  return room === 'features' ? `features/${feature}` : room;
}

const homes = new Map<string, string>(); // each key, with the room that brings it
const features = readdirSync(join(application, 'features')).map((name) => `features/${name}`);
for (const room of ['navigation', ...features]) {
  const path = join(application, room, 'texts.ts');
  if (!existsSync(path)) continue;
  require(path);
  for (const key of keysOf(handedOver)) {
    if (homes.has(key)) faults.add(`application/${room}/texts.ts: ${key} stands in ${homes.get(key)}/texts.ts too`);
    homes.set(key, room);
  }
}
const { rirudIvir } = require(join(root, 'companies/RirudIvir/texts.ts')) as { rirudIvir: Texts };
for (const key of keysOf(rirudIvir)) homes.set(key, 'core');

const keys = [...homes.keys()];
const groups = new Set(keys.map((key) => key.split('.')[0]));
const shown = new Set<string>();
const showing = new Set<string>(); // the files that show texts of their own room
const entries = new Set([join(application, 'navigation/App.tsx')]); // what others open a room by

for (const file of files(application)) {
  const room = roomOf(file);
  if (/\/texts(\.ts$|\/)/.test(file)) continue;
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true);
  const tell = (node: ts.Node, fault: string) => {
    const { line } = source.getLineAndCharacterOfPosition(node.getStart());
    faults.add(`${relative(root, file)}:${line + 1}: ${fault}`);
  };

  const checkKey = (node: ts.Node, start: string, isWhole: boolean) => {
    if (!/^[A-Z][A-Z\d_]*\.[A-Z\d_.]*$/.test(start) || !groups.has(start.split('.')[0] ?? '')) return;
    const found =
      isWhole && homes.has(start) ? [start] : keys.filter((key) => key.startsWith(isWhole ? `${start}.` : start));
    if (found.length === 0) tell(node, `there is no text ${start}`);
    for (const key of found) shown.add(key);
    if (found.some((key) => homes.get(key) === room)) showing.add(file);
    const home = found.map((key) => homes.get(key)).find((name) => name !== room && name !== 'core');
    if (home) tell(node, `${start} comes with ${home}; move it to application/core/translations/texts/shared.ts`);
  };
  const checkWords = (node: ts.Node, text: string) => {
    if (/\p{L}{2}/u.test(text) && !groups.has(text.split('.')[0] ?? '')) {
      tell(node, `"${text.trim().slice(0, 60)}" belongs in the dictionary`);
    }
  };

  const checkImport = (name: string) => {
    if (!name.startsWith('@/features/') || name.startsWith(`@/${room}`) || name.endsWith('/texts')) return;
    const entry = fileOf(join(application, name.slice(2)));
    if (entry) entries.add(entry);
  };

  const visit = (node: ts.Node) => {
    if (ts.isImportDeclaration(node) && node.importClause?.phaseModifier === ts.SyntaxKind.TypeKeyword) return;
    if (ts.isStringLiteralLike(node)) checkImport(node.text);
    if (ts.isStringLiteralLike(node)) checkKey(node, node.text.replace(/\.$/, ''), true);
    if (ts.isTemplateExpression(node)) checkKey(node, node.head.text, false);
    if (ts.isJsxText(node)) checkWords(node, node.text);
    if (ts.isJsxExpression(node) && node.expression && ts.isStringLiteralLike(node.expression)) {
      const isReadable = !ts.isJsxAttribute(node.parent) || readable.test(node.parent.name.getText());
      if (isReadable) checkWords(node, node.expression.text);
    }
    if (
      ts.isJsxAttribute(node) &&
      readable.test(node.name.getText()) &&
      node.initializer &&
      ts.isStringLiteral(node.initializer)
    ) {
      checkWords(node, node.initializer.text);
    }
    ts.forEachChild(node, visit);
  };
  visit(source);
}

/** Whether a file loads the texts of its room before any other file of the app, itself or through its first import. */
function opensWithTexts(file: string): boolean {
  const imports = readFileSync(file, 'utf8').matchAll(/^(?:import|export) (?!type )[^;]*?'((?:\.|@\/)[^']+)'/gm);
  const [first] = [...imports].map(([, name = '']) => name);
  if (!first?.startsWith('.')) return false;
  const next = fileOf(resolve(file, '..', first));
  return next !== undefined && (next.endsWith('/texts.ts') || opensWithTexts(next));
}

/** Whether a file, or what it brings along of its room, shows one of the room's texts. */
function needsTexts(file: string, seen = new Set<string>()): boolean {
  if (seen.has(file)) return false;
  seen.add(file);
  if (showing.has(file)) return true;
  const imports = readFileSync(file, 'utf8').matchAll(/^(?:import|export) (?!type )[^;]*?'(\.[^']+)'/gm);
  return [...imports].some(([, name = '']) => {
    const next = fileOf(resolve(file, '..', name));
    return next !== undefined && needsTexts(next, seen);
  });
}

// Tables made while a room loads look up its texts. An entry without any spares others the loading of them.
for (const entry of entries) {
  if (needsTexts(entry) && !opensWithTexts(entry)) {
    faults.add(`${relative(root, entry)}: has to import the room's texts.ts before its other files`);
  }
}

// A feature without screens still waits for them with all its texts.
for (const [key, room] of homes) {
  if (room === 'core' || shown.has(key)) continue;
  if (files(join(application, room)).some((file) => file.endsWith('.tsx'))) {
    faults.add(`application/${room}/texts.ts: nothing shows ${key}`);
  }
}

for (const fault of faults) console.log(fault);
if (faults.size > 0) process.exit(1);
