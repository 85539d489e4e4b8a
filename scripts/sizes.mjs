import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

const { FOLDER, serveBuild } = await import('./bench/serveBuild.mjs')
const { CODE_LIMIT, measureCode, openFirstPage } = await import('./bench/openFirstPage.mjs')
const { measureModules } = await import('./bench/moduleSizes.mjs')

const { address, browser, stop } = await serveBuild()
const figures = []
for (const screen of ['login', 'home']) {
  const size = await measureCode(await openFirstPage(browser, address, screen))
  figures.push({ owner: `all that the ${screen} page needs as the first`, size, limit: CODE_LIMIT })
}
await stop()
figures.push(...measureModules(FOLDER))

console.log('\nScripts and styles, gzip:\n')
for (const { owner, size, limit } of figures) {
  const remark = size > limit ? ` · TOO MUCH, at most ${limit}` : ''
  console.log(`${size.toFixed(0).padStart(8)} kB  ${owner}${remark}`)
}
process.exitCode = figures.some(({ size, limit }) => size > limit) ? 1 : 0
