import { readdirSync } from 'node:fs'
import { availableParallelism, loadavg } from 'node:os'
import { fileURLToPath } from 'node:url'
import { findChromium } from './chromium.mjs'
import { installDependencies } from './dependencies.mjs'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))
installDependencies()

const RUNS = 5
const port = process.env.PORT ?? '4174'
const address = `http://localhost:${port}`
Object.assign(process.env, { PORT: port, API_HOST: address, APP_HOST: address })

const { build, preview } = await import('vite')
const { chromium } = await import('@playwright/test')
const { visitHome } = await import('./visitHome.mjs')
const { measureModules } = await import('./moduleSizes.mjs')
const measures = await Promise.all(readdirSync('scripts/bench').map(file => import(`./bench/${file}`)))

const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]

const options = { mode: 'development', logLevel: 'error', build: { outDir: 'dist/bench', manifest: true } }
await build(options)
const server = await preview(options)
// With a debugger attached, as here, the engine would parse a whole file again for its first stack trace.
const args = ['--js-flags=--no-enable-lazy-source-positions']
const browser = await chromium.launch({ executablePath: findChromium(), args })

const results = measures.map(() => [])
for (let run = 0; run < RUNS; run++) {
  const visit = await visitHome(browser, address)
  for (const [index, { measure }] of measures.entries()) results[index].push(await measure(visit))
  await visit.page.close()
}

console.log(`\nA phone's screen, the CPU slowed four times, median of ${RUNS}:\n`)
for (const [index, { name, unit }] of measures.entries()) {
  console.log(`${median(results[index]).toFixed(0).padStart(8)} ${unit}  ${name}`)
}
console.log('\nWhat only one module needs of scripts and styles, gzip (at most 50):\n')
for (const { owner, size } of measureModules(options.build.outDir)) {
  console.log(`${size.toFixed(0).padStart(8)} kB  ${owner}`)
}
if (loadavg()[0] > availableParallelism())
  console.log('\nThe machine has more to do than this: a quiet one is faster.')
await browser.close()
await server.close()
