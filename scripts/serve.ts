// Serves an exported app and the sandbox back end at one address: tsx scripts/serve.ts FOLDER PORT
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize, resolve } from 'node:path';
import { createGzip } from 'node:zlib';

import { createSandbox } from '../sandbox/server';

const folder = resolve(__dirname, '..', process.argv[2] ?? 'dist-web');
const port = Number(process.argv[3]);
const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
};

const sandbox = createSandbox();
const server = createServer((request, response) => {
  sandbox(request, response, () => {
    let path = '/';
    try {
      path = normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname));
    } catch {
      // an address that cannot be read opens the app's start
    }
    const wanted = join(folder, path);
    const isFile = wanted.startsWith(folder) && existsSync(wanted) && statSync(wanted).isFile();
    // Links into the app have no file of their own; a missing script or picture is an honest 404.
    if (!isFile && /^\/(_expo|assets|fonts)\//.test(path)) {
      response.writeHead(404).end();
      return;
    }
    const file = isFile ? wanted : join(folder, 'index.html');
    const type = types[extname(file)] ?? 'application/octet-stream';
    const packed = /text|json|javascript/.test(type) && /gzip/.test(String(request.headers['accept-encoding']));
    response.writeHead(200, {
      'Content-Type': type,
      'Cache-Control': /\/_expo\/static\//.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(packed && { 'Content-Encoding': 'gzip', Vary: 'Accept-Encoding' }),
    });
    const content = createReadStream(file);
    if (packed) content.pipe(createGzip()).pipe(response);
    else content.pipe(response);
  });
});
server.on('error', (error) => {
  console.error(error.message);
  process.exit(1);
});
server.listen(port, '127.0.0.1', () => {
  console.log(`
  Open       http://localhost:${port}
  Sign in    m1@example.com  with the password  Demo1!
`);
});
