// npm run gallery: every shared component by itself, for developers.
import { expoCli, install, needPort, portSetting, quietExpo, start } from './lib.mjs';

const port = portSetting('PORT', 8082);
install();
await needPort('PORT', port);
const app = start(process.execPath, [...expoCli, 'start', '--web', '--port', String(port)], {
  env: { ...quietExpo, EXPO_PUBLIC_GALLERY: '1' },
});
app.on('exit', (code) => process.exit(code ?? 0));
