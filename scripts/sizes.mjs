/*
 * Measures the scripts and styles of the served build, prints each size beside its owner, and ends
 * with code 1 if one is above its limit.
 */
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

/**
 * A static import would run before the change of folder.
 */
const { FOLDER, serveBuild } = await import('./bench/serveBuild.mjs')
const { measureFirstPageSizes } = await import('./bench/firstPageSizes.mjs')
const { measureModules } = await import('./bench/moduleSizes.mjs')

const { address, browser, stop } = await serveBuild()
const figures = [...(await measureFirstPageSizes(browser, address)), ...measureModules(FOLDER)]
await stop()

console.log('\nScripts and styles, gzip:\n')
for (const { owner, size, limit } of figures) {
  const remark = size > limit ? ` · TOO MUCH, at most ${limit}` : ''
  console.log(`${size.toFixed(0).padStart(8)} kB  ${owner}${remark}`)
}
process.exitCode = figures.some(({ size, limit }) => size > limit) ? 1 : 0
