import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';

import { createHandler } from './frame/handler';
import { missingRoutes } from './frame/missing';
import { Router } from './frame/router';

/**
 * The back end as one function for Node's server. Paths that it does not know go to `next`, so that the app's own
 * files can be served at the same address; without `next` they are a 404.
 */
export function createSandbox(): (request: IncomingMessage, response: ServerResponse, next?: () => void) => void {
  return createHandler(new Router());
}

if (require.main === module) {
  const port = Number(process.env.SANDBOX_PORT || 4100);
  if (!(port >= 1 && port <= 65535)) {
    console.error(`SANDBOX_PORT must be a port number from 1 to 65535, not "${process.env.SANDBOX_PORT}".`);
    process.exit(1);
  }
  const router = new Router();
  const server = createServer(createHandler(router));
  server.on('error', (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE' ? `Port ${port} is in use. Choose another: SANDBOX_PORT=${port + 1}` : error.message,
    );
    process.exit(1);
  });
  server.listen(port, '127.0.0.1', () => {
    console.log(`Sandbox back end: http://127.0.0.1:${port}`);
    const missing = missingRoutes(router);
    if (missing.length > 0)
      console.log(`Routes of the app without a handler:\n${missing.map((line) => `  ${line}`).join('\n')}`);
  });
}
