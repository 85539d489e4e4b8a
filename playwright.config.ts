import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/chromium.mjs'

const port = Number(process.env.E2E_PORT ?? 4173)
const address = `http://localhost:${port}`

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: 4,
  reporter: [['list']],
  use: {
    baseURL: address,
    viewport: { width: 390, height: 844 },
    launchOptions: { executablePath: findChromium() },
    trace: 'retain-on-failure',
  },
  webServer: {
    command:
      'npx vite build --mode development --outDir dist/e2e && npx vite preview --mode development --outDir dist/e2e',
    url: address,
    env: { PORT: String(port), API_HOST: address, APP_HOST: address },
    reuseExistingServer: !process.env.CI,
    timeout: 120_000,
  },
})
