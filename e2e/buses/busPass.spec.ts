/*
 * Decodes the bus pass from screenshots taken offline, with and without forced colours. The
 * decoder runs in the test process, so its WebAssembly comes from disk.
 */
import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader'
import { expect, test } from '../support/test'

test.use({ serviceWorkers: 'allow' })

const decoder = createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm')
prepareZXingModule({ overrides: { wasmBinary: readFileSync(decoder).buffer } })

test('the bus pass can be scanned, also without a connection and with forced colours', async ({
  page,
  context,
}) => {
  await page.goto('/home')
  await expect(page.getByText('Emma')).toBeVisible()
  // Without a controlling service worker, the page load after going offline would fail.
  await page.waitForFunction(() => navigator.serviceWorker.controller)

  await context.setOffline(true)
  await page.goto('/my_bus')
  await expect(page.getByText('Hi Emma Laurent')).toBeVisible()
  for (const forcedColors of ['none', 'active'] as const) {
    await page.emulateMedia({ forcedColors, colorScheme: 'dark' })
    const [code] = await readBarcodes(await page.screenshot())
    // Without a readable barcode, code is undefined and the match fails.
    expect(code?.text).toMatch(/^user:[\da-f-]{36}$/)
  }
})
