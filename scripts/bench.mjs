/*
 * Measures the speed and size of the built client in a headless browser and prints each figure
 * beside its limit and its previous value. After a warm-up, the timed measures run several times
 * and their medians count, while the sizes are taken once. The results are then saved, to be
 * compared with those of the next run.
 */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { availableParallelism, loadavg } from 'node:os'
import { fileURLToPath } from 'node:url'
import { provideHeadlessShell } from './chromium.mjs'
import { installDependencies } from './dependencies.mjs'

// The relative paths below, such as the results and the folder of measures, start from the
// project's root.
process.chdir(fileURLToPath(new URL('..', import.meta.url)))
installDependencies()

// The limits are those of the headless shell: a browser with windows is much slower.
const shell = await provideHeadlessShell()
if (!shell) {
  console.error('\n  The measures need the headless shell of Chromium, which could not be installed.\n')
  process.exit(1)
}

const RUNS = 5
const RESULTS = 'dist/bench.json'

/**
 * Imported only here, because static imports would be resolved before the dependencies are
 * installed.
 */
const { FOLDER, serveBuild } = await import('./bench/serveBuild.mjs')
const { measureFirstPages } = await import('./bench/firstPages.mjs')
const { measureFirstPageSizes } = await import('./bench/firstPageSizes.mjs')
const { measureModules } = await import('./bench/moduleSizes.mjs')
const { openFirstPage } = await import('./bench/openFirstPage.mjs')
const measures = await Promise.all(
  readdirSync('scripts/bench/measures').map(file => import(`./bench/measures/${file}`)),
)

const { address, browser, stop } = await serveBuild(shell)

/**
 * All measures of a run share one visit to the home page, so each has to leave that page as the
 * next one expects it.
 */
async function measureAll() {
  const figures = await measureFirstPages(browser, address)
  const visit = await openFirstPage(browser, address, 'home')
  await visit.page.getByRole('heading', { level: 2 }).first().waitFor()
  for (const { measure, ...figure } of measures) figures.push({ ...figure, value: await measure(visit) })
  await visit.page.context().close()
  return figures
}

/**
 * Takes the middle value, the third of five, so that a single slow run doesn't distort the figure.
 */
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]
const last = existsSync(RESULTS) ? JSON.parse(readFileSync(RESULTS, 'utf8')) : {}
const results = {}

function print({ name, unit, limit, value }) {
  results[name] = value
  // A figure that went from 200 to 230 changes by 0.15 and is marked as worse. Without an earlier
  // value the change is 0, which also keeps the remark from reading one.
  const change = last[name] ? value / last[name] - 1 : 0
  const remarks = [
    limit < Infinity && `at most ${limit}`,
    value > limit && 'TOO MUCH',
    Math.abs(change) >= 0.1 &&
      `${change > 0 ? 'WORSE' : 'better'} than the last time: ${last[name].toFixed(0)}`,
  ]
  console.log(`${value.toFixed(0).padStart(8)} ${unit}  ${[name, ...remarks.filter(Boolean)].join(' · ')}`)
}

await measureFirstPages(browser, address) // A warm-up for the gateway and the compressed files.
const runs = []
while (runs.length < RUNS) runs.push(await measureAll())

console.log(`\nWith ${shell}, version ${browser.version()}`)
console.log(`\nA phone's screen, the CPU slowed four times, median of ${RUNS}:\n`)
// Figures of different runs are matched by position, so every run has to return them in the same
// order.
for (const [index, figure] of runs[0].entries()) {
  print({ ...figure, value: median(runs.map(figures => figures[index].value)) })
}
console.log('\nScripts and styles, gzip:\n')
for (const { owner, size, limit } of [
  ...(await measureFirstPageSizes(browser, address)),
  ...measureModules(FOLDER),
]) {
  print({ name: owner, unit: 'kB', limit, value: size })
}
writeFileSync(RESULTS, JSON.stringify(results))
if (loadavg()[0] > availableParallelism())
  console.log('\nThe machine has more to do than this: a quiet one is faster.')
await stop()
