import { playwright } from '@vitest/browser-playwright'
import { mergeConfig } from 'vite'
import { defineConfig } from 'vitest/config'
import { findChromium } from './scripts/chromium.mjs'
import viteConfig from './vite.config.ts'

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      // A busy machine is slow, not wrong.
      testTimeout: 60_000,
      expect: { poll: { timeout: 30_000 } },
      // Only the outermost setting counts. A busy machine opens the browser's page late.
      browser: { connectTimeout: 180_000 },
      projects: [
        {
          extends: true,
          test: { name: 'unit', environment: 'node', include: ['{src,gateway,scripts}/**/*.test.ts'] },
        },
        {
          extends: true,
          // A run of a few tests prepares the packages of all, or the next run would reload in its midst.
          optimizeDeps: { entries: ['src/main.tsx', 'src/**/*.test.tsx'] },
          test: {
            name: 'components',
            include: ['src/**/*.test.tsx'],
            setupFiles: ['src/components/testing/setup.ts'],
            retry: 2,
            browser: {
              enabled: true,
              headless: true,
              // Several runs may go on side by side.
              api: { strictPort: false },
              screenshotFailures: false,
              provider: playwright({ launchOptions: { executablePath: findChromium() } }),
              instances: [{ browser: 'chromium' }],
            },
          },
        },
      ],
    },
  }),
)
