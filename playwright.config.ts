import { cpus } from 'node:os';

import { defineConfig } from '@playwright/test';

const port = process.env.PORT ?? '4173';
// Journeys work out days as the browser and the back end do.
process.env.TZ = 'America/Sao_Paulo';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './scripts/browser.mjs',
  fullyParallel: true,
  // Each journey keeps nearly two processors busy.
  workers: process.env.WORKERS ? Number(process.env.WORKERS) : Math.max(1, Math.floor(cpus().length / 2)),
  forbidOnly: Boolean(process.env.CI),
  // A busy machine may be too slow for one run; what is broken fails each time.
  retries: process.env.CI ? 2 : 0,
  reporter: process.env.CI ? 'list' : 'line',
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    baseURL: `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    // A mouse that is quicker than anybody loses what slides away between its down and up. Where the movement matters, a journey asks for it.
    contextOptions: { reducedMotion: 'reduce' },
    // Recording takes nearly half of a journey's time: where failures are tried again, the second try is recorded.
    trace: process.env.CI ? 'on-first-retry' : 'retain-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      args: [
        '--disable-gpu',
        '--disable-quic',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
      ],
    },
  },
});
