// npm run preview: the built web app and the sandbox back end at one address.
import { buildWeb } from './build-web.mjs';
import { install, needPort, portSetting, start, tsx } from './lib.mjs';

const port = portSetting('PORT', 4173);
install();
await needPort('PORT', port);
await buildWeb();
const server = start(process.execPath, [tsx, 'scripts/serve.ts', 'dist-web', String(port)]);
server.on('exit', (code) => process.exit(code ?? 0));
