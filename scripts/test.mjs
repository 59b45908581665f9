// npm test: every check, then the unit tests, then the journeys in a real browser.
// npm test -- unit | journeys | check  runs one of them.
import { mkdirSync } from 'node:fs';

import { install, portIsFree, root, run, start, stop, tsx } from './lib.mjs';

install();
process.chdir(root);
const only = process.argv[2];
if (only && !['check', 'unit', 'journeys'].includes(only)) stop(`"${only}" is none of: check, unit, journeys.`);

const node = process.execPath;
const total = { passed: 0, failed: 0 };
const faults = [];

function count(name, { status, output }, patterns) {
  const number = (pattern) => [...output.matchAll(pattern)].reduce((sum, [, found]) => sum + Number(found), 0);
  const passed = number(patterns.passed);
  const failed = number(patterns.failed);
  total.passed += passed;
  total.failed += status !== 0 && failed === 0 ? 1 : failed;
  if (status !== 0 || passed === 0) faults.push(name);
}

async function check() {
  const { status } = await run(node, ['scripts/check.mjs']);
  if (status === 0) total.passed += 1;
  else {
    total.failed += 1;
    faults.push('check');
  }
}

async function unit() {
  const jest = ['node_modules/jest/bin/jest.js', '--ci', '--silent'];
  const lines = { passed: /^Tests:.*?(\d+) passed/gm, failed: /^Tests:.*?(\d+) failed/gm };
  count('unit tests', await run(node, jest), lines);
  // Dates are the back end's, not the phone's: the same tests far from Brazil.
  const dates = ['--testPathPattern', '(utils|rules|dates)'];
  count('date tests in a far zone', await run(node, [...jest, ...dates], { env: { TZ: 'Pacific/Auckland' } }), lines);
}

async function journeys() {
  const { buildWeb } = await import('./build-web.mjs');
  await buildWeb();
  await buildWeb({ gallery: true });
  const budgets = await run(node, ['scripts/budgets.mjs']);
  if (budgets.status === 0) total.passed += 1;
  else {
    total.failed += 1;
    faults.push('budgets');
  }

  let port = 4300;
  while (!(await portIsFree(port)) || !(await portIsFree(port + 1))) port += 2;
  const servers = [
    start(node, [tsx, 'scripts/serve.ts', 'dist-web', String(port)], { stdio: ['ignore', 'ignore', 'inherit'] }),
    start(node, [tsx, 'scripts/serve.ts', 'dist-gallery', String(port + 1)], {
      stdio: ['ignore', 'ignore', 'inherit'],
    }),
  ];
  for (let tries = 0; (await portIsFree(port + 1)) || (await portIsFree(port)); tries += 1) {
    if (tries > 150) stop('The preview server does not start.');
    await new Promise((done) => setTimeout(done, 200));
  }
  mkdirSync('test-results', { recursive: true });
  const env = { PORT: String(port), GALLERY_PORT: String(port + 1) };
  const result = await run(node, ['node_modules/@playwright/test/cli.js', 'test', '--reporter=list'], { env });
  count('journeys', result, { passed: /^\s+(\d+) passed/gm, failed: /^\s+(\d+) failed/gm });
  for (const server of servers) server.kill();
}

if (!only || only === 'check') await check();
if (!only || only === 'unit') await unit();
if (!only || only === 'journeys') await journeys();

console.log(faults.length > 0 ? `\nNot passed: ${faults.join(', ')}` : '');
console.log(`${total.passed} passed, ${total.failed} failed`);
process.exit(faults.length > 0 ? 1 : 0);
