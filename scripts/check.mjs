// npm run check: what holds the shape of the code, side by side, in seconds.
import { install, run, tsx } from './lib.mjs';

install();
const checks = {
  types: ['node_modules/typescript7/bin/tsc', '--noEmit', '--pretty', 'false'],
  lint: ['node_modules/oxlint/bin/oxlint', '--quiet'],
  imports: [tsx, 'scripts/check-imports.ts'],
  texts: [tsx, 'scripts/check-texts.ts'],
  // npm run format mends what this names
  format: ['node_modules/prettier/bin/prettier.cjs', '--cache', '--list-different', '.'],
};
const started = Date.now();
const results = await Promise.all(
  Object.entries(checks).map(async ([name, args]) => ({
    name,
    ...(await run(process.execPath, args, { silent: true })),
  })),
);
for (const { name, status, output } of results) {
  console.log(`${status === 0 ? 'ok    ' : 'FAILED'} ${name}`);
  if (status !== 0) console.log(output);
}
console.log(`${((Date.now() - started) / 1000).toFixed(1)} s`);
process.exit(results.some(({ status }) => status !== 0) ? 1 : 0);
