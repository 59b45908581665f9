// Builds crvsuperapp.ttf and icons.json from icon-map.json (glyph name -> open icon and code point).
// Needs: npm install --no-save @mdi/svg @material-design-icons/svg svgicons2svgfont svg2ttf
// Then:  node application/assets/fonts/build-font.mjs, then build-web-fonts.mjs
import fs from 'node:fs';
import { Readable } from 'node:stream';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

// A font fills by direction: holes run against the clock.
const disc = (x, y, r, hole = 0) =>
  `M${x - r} ${y}a${r} ${r} 0 1 ${1 - hole} ${2 * r} 0a${r} ${r} 0 1 ${1 - hole} ${-2 * r} 0z`;
const mane = Array.from({ length: 12 }, (_, i) => (i / 12) * 2 * Math.PI).map((turn) =>
  disc(+(12 + 7.9 * Math.sin(turn)).toFixed(2), +(12 - 7.9 * Math.cos(turn)).toFixed(2), 2.3),
);
const own = {
  brand: [
    disc(12, 12, 10),
    'M9.900 7.700v3.100H6.800a1.700 1.700 0 0 0 0 3.400h3.100v3.100a1.700 1.700 0 0 0 3.400 0v-3.100h3.100a1.700 1.700 0 0 0 0-3.400h-3.100V7.700a1.700 1.700 0 0 0-3.400 0z',
    'M14.500 9.500C17.300 9.500 18.700 8 18.700 5.300 15.900 5.300 14.500 6.800 14.500 9.500z',
  ],
  brl: [
    'M3 5h6a4 4 0 0 1 1 7.900L12 19H9.800L8 13H5v6H3zm2 2v4h4a2 2 0 0 0 0-4zM17 4h2v1.600c1.800.4 3 1.600 3 3.400h-2c0-1-.9-1.600-2-1.600s-2 .6-2 1.600c0 2.300 6 1 6 5.500 0 1.900-1.200 3.100-3 3.500V20h-2v-2c-1.900-.4-3-1.700-3-3.500h2c0 1 .9 1.700 2 1.700s2-.6 2-1.700c0-2.300-6-1.200-6-5.500 0-1.800 1.200-3 3-3.400z',
  ],
  lion: [
    disc(12, 12, 8),
    ...mane,
    disc(12, 12, 5.8, 1),
    disc(9.6, 10.9, 1),
    disc(14.4, 10.9, 1),
    'M10.200 12.700h3.600l-1.200 1.500v.7c0 .5.4.8.9.8.4 0 .7-.2.8-.5l1.100.4c-.3.8-1 1.300-1.900 1.300-.6 0-1.100-.2-1.500-.6-.4.4-.9.600-1.500.6-.9 0-1.600-.5-1.900-1.300l1.100-.4c.1.300.4.5.8.5.5 0 .9-.3.9-.8v-.7z',
  ],
};
const folders = { mdi: 'node_modules/@mdi/svg/svg/', mi: 'node_modules/@material-design-icons/svg/' };
const map = JSON.parse(fs.readFileSync(new URL('icon-map.json', import.meta.url)));

const font = new SVGIcons2SVGFontStream({ fontName: 'crvsuperapp', fontHeight: 1024, normalize: true, log() {} });
let drawn = '';
font.on('data', (piece) => (drawn += piece));
const done = new Promise((resolve, reject) => font.on('end', resolve).on('error', reject));
for (const [name, { svg, code }] of Object.entries(map)) {
  const [set, file] = svg.split(':');
  const text =
    set === 'own'
      ? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="${own[file].join('')}"/></svg>`
      : fs.readFileSync(`${folders[set]}${file}.svg`, 'utf8');
  const glyph = Readable.from([text]);
  glyph.metadata = { name, unicode: [String.fromCodePoint(code)] };
  font.write(glyph);
}
font.end();
await done;

const target = new URL('./', import.meta.url);
fs.writeFileSync(new URL('crvsuperapp.ttf', target), Buffer.from(svg2ttf(drawn, { ts: 0 }).buffer));
fs.writeFileSync(
  new URL('icons.json', target),
  `${JSON.stringify(Object.fromEntries(Object.entries(map).map(([name, { code }]) => [name, code])), null, 2)}\n`,
);
