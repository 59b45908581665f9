// Makes the small fonts of the browser: node application/assets/fonts/build-web-fonts.mjs
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import subsetFont from 'subset-font';

const here = new URL('./', import.meta.url);
const target = new URL('../../../public/fonts/', here);

// Latin-1 covers Portuguese; then dashes, quotes, bullet, ellipsis, euro, minus
const latin = Array.from({ length: 0x100 - 0x20 }, (_, i) => String.fromCharCode(0x20 + i)).join('') + '–—‘’“”•…€−';
const icons = JSON.parse(await readFile(new URL('icons.json', here), 'utf8'));

await mkdir(target, { recursive: true });
for (const name of [
  'SourceSansPro-Light',
  'SourceSansPro-Regular',
  'SourceSansPro-SemiBold',
  'SourceSansPro-Bold',
  'crvsuperapp',
]) {
  const text = name === 'crvsuperapp' ? String.fromCodePoint(...Object.values(icons)) : latin;
  const woff2 = await subsetFont(await readFile(new URL(`${name}.ttf`, here)), text, { targetFormat: 'woff2' });
  await writeFile(new URL(`${name}.woff2`, target), woff2);
  console.log(name, woff2.length, 'bytes');
}
