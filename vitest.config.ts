import { playwright } from '@vitest/browser-playwright'
import { mergeConfig } from 'vite'
import { defineConfig } from 'vitest/config'
import { findChromium } from './scripts/chromium.mjs'
import viteConfig from './vite.config.ts'

export default mergeConfig(
  viteConfig,
  defineConfig({
    test: {
      // Generous, so that tests don't fail on a busy machine.
      testTimeout: 60_000,
      expect: { poll: { timeout: 30_000 } },
      // Has no effect in the project's own settings. A busy machine takes long to open the browser's page.
      browser: { connectTimeout: 180_000 },
      projects: [
        {
          extends: true,
          test: { name: 'unit', environment: 'node', include: ['{src,gateway,scripts}/**/*.test.ts'] },
        },
        {
          extends: true,
          // Pre-bundles the packages of all tests, even for a run of a few. Otherwise the next run would reload in the
          // middle.
          optimizeDeps: { entries: ['src/index.tsx', 'src/**/*.test.tsx'] },
          test: {
            name: 'components',
            include: ['src/**/*.test.tsx'],
            setupFiles: ['src/components/testing/setup.ts'],
            retry: 2,
            browser: {
              enabled: true,
              headless: true,
              // Allows several runs at the same time.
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
