import react from '@vitejs/plugin-react'
import { fileURLToPath } from 'node:url'
import { defineConfig } from 'vite'
import { VitePWA } from 'vite-plugin-pwa'
import { localGateway } from './gateway/vitePlugin.ts'
import { appLinks } from './scripts/build/appLinks.ts'
import { brandPage } from './scripts/build/brandPage.ts'
import { earlyPaint } from './scripts/build/earlyPaint.ts'
import { earlyScript } from './scripts/build/earlyScript.ts'
import { firstChunks } from './scripts/build/firstChunks.ts'
import { hostHeaders } from './scripts/build/hostHeaders.ts'
import { missingSettings } from './scripts/build/missingSettings.ts'
import { namedWidths } from './scripts/build/namedWidths.ts'
import { oldestBrowser } from './scripts/build/oldestBrowser.ts'
import { packageEdits } from './scripts/build/packageEdits.ts'
import { storageScript } from './scripts/build/storageScript.ts'
import { textFiles } from './scripts/build/textFiles.ts'
import { BUILD_SETTINGS } from './src/config/buildSettings.ts'

/** Fonts and flags stay separate files: each user needs only a few, but would load all of them with the style sheet. */
const assetsInlineLimit = (file: string) => (/\.woff2?$|\/flag-icons\//.test(file) ? false : undefined)

export default defineConfig({
  plugins: [
    react(),
    localGateway(),
    // What the client needs besides its scripts.
    brandPage(),
    namedWidths(),
    textFiles(),
    storageScript(),
    hostHeaders(),
    appLinks(),
    // For the speed of the first screen. Each says what it gains.
    earlyPaint(),
    earlyScript(),
    packageEdits(),
    // Checks of a build.
    oldestBrowser(),
    missingSettings(),
    VitePWA({
      strategies: 'injectManifest',
      srcDir: 'public',
      filename: 'sw.js',
      injectRegister: false,
      manifest: false,
      injectManifest: {
        globPatterns: [
          '**/*.{html,js,css}',
          'assets/open-sans-latin-[47]00-normal-*.woff2',
          // The logo, which is on every page.
          'favicon/*/safari-pinned-tab.svg',
        ],
        maximumFileSizeToCacheInBytes: 5_000_000,
      },
    }),
  ],
  envPrefix: [...BUILD_SETTINGS],
  resolve: { alias: { '@': fileURLToPath(new URL('./src', import.meta.url)) } },
  // Phone projects have pages of their own.
  optimizeDeps: { entries: 'index.html' },
  server: { port: Number(process.env.PORT ?? 5173), strictPort: true },
  preview: { port: Number(process.env.PORT ?? 5173), strictPort: true },
  // Vite's limit is raised, as `npm run sizes` checks the first screen.
  build: {
    assetsInlineLimit,
    chunkSizeWarningLimit: 1000,
    rolldownOptions: { output: { codeSplitting: { groups: [firstChunks()] } } },
  },
})
