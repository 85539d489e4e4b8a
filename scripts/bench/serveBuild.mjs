import { chromium } from '@playwright/test'
import { build, preview } from 'vite'
import { findChromium } from '../chromium.mjs'
import { servedLikeAHost } from './servedLikeAHost.mjs'

export const FOLDER = 'dist/bench'

// Playwright attaches a debugger. Without this option, V8 would then parse a whole file again for its first stack
// trace.
const args = ['--js-flags=--no-enable-lazy-source-positions']

/** Builds the client, serves it with the local gateway, and starts a browser. */
export async function serveBuild(executablePath = findChromium()) {
  const port = process.env.PORT ?? '4174'
  const address = `https://localhost:${port}`
  Object.assign(process.env, { PORT: port, API_HOST: address, APP_HOST: address })

  const options = { mode: 'development', logLevel: 'error', build: { outDir: FOLDER, manifest: true } }
  await build(options)
  const server = await preview({ ...options, plugins: servedLikeAHost() })
  const browser = await chromium.launch({ executablePath, args })
  const stop = async () => {
    await browser.close()
    await server.close()
  }
  return { address, browser, stop }
}
