import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium.mjs'

const port = Number(process.env.E2E_PORT ?? 4173)
const address = `http://localhost:${port}`
const options = `--mode development --outDir dist/e2e-${port}`

export default defineConfig({
  testDir: 'e2e',
  outputDir: `test-results/${port}`,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 4,
  // Generous, so that tests don't fail on a busy machine.
  timeout: 120_000,
  retries: 2,
  expect: { timeout: 30_000 },
  reporter: [['list']],
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath: findChromium() },
    trace: 'on-first-retry',
    // The service worker would fetch all files of the client for every test. Tests of the worker itself allow it.
    serviceWorkers: 'block',
  },
  webServer: {
    command: `npx vite build ${options} --bypass-lock && npx vite preview ${options} --bypass-lock`,
    url: address,
    env: { PORT: String(port), API_HOST: address, APP_HOST: address },
    // A server that already runs on this port may have another version of the client.
    reuseExistingServer: false,
    timeout: 120_000,
  },
})
