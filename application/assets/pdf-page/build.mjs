// Puts the page that shows PDF documents together, as phones have no viewer of their own that an app could use:
// npm install --no-save pdfjs-dist@4.10.38 esbuild && node application/assets/pdf-page/build.mjs
import { buildSync } from 'esbuild';
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = import.meta.dirname;
const { outputFiles } = buildSync({
  stdin: {
    contents: `
      import { getDocument } from 'pdfjs-dist/legacy/build/pdf.mjs';
      import * as pdfjsWorker from 'pdfjs-dist/legacy/build/pdf.worker.mjs';
      Object.assign(globalThis, { getDocument, pdfjsWorker });`,
    resolveDir: process.cwd(),
  },
  bundle: true,
  minify: true,
  legalComments: 'none',
  write: false,
});
const script = outputFiles[0].text.replaceAll('</script', '<\\/script');
const html = readFileSync(join(folder, 'page.html'), 'utf8').replace('/* pdf.js */', () => script);
writeFileSync(join(folder, 'pdfPage.json'), `${JSON.stringify({ html })}\n`);
