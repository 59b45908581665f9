// Renders each SVG to the PNG beside it, at three pixels a point (app icons: one).
// Needs: npm install --no-save @resvg/resvg-js sharp
// Use:   node application/assets/images/render.mjs [part of a file's path]
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';

const wanted = process.argv[2] ?? '';
for (const folder of ['./', '../../../companies/']) {
  const root = fileURLToPath(new URL(folder, import.meta.url));
  for (const name of readdirSync(root, { recursive: true })) {
    if (!name.endsWith('.svg') || !name.includes(wanted)) continue;
    const zoom = name.includes('app-icon') ? 1 : 3;
    const drawing = new Resvg(readFileSync(root + name, 'utf8'), {
      fitTo: { mode: 'zoom', value: zoom },
      font: { loadSystemFonts: false },
    });
    const small = await sharp(drawing.render().asPng())
      .png({ palette: true, quality: 100, colours: 256, effort: 10, dither: 0 })
      .toBuffer();
    writeFileSync(root + name.replace(/svg$/, 'png'), small);
    console.log(name, small.length, 'bytes');
  }
}
