/*
 * Weighs what each module alone adds to a build, using the manifest that Vite writes. `reach`
 * gathers the files behind each owner's sources, and `measureModules` keeps those that no other
 * owner reaches and sums their compressed sizes.
 */
import { readFileSync } from 'node:fs'
import { gzipSync } from 'node:zlib'

const ENTRY = 'index.html'
const LIMIT = 50
/**
 * `src/modules/News/index.ts` gives `News`; a path under `src/modules/News/languages` gives
 * `undefined`.
 */
const ownerOf = file => /^src\/modules\/([A-Z]\w+)\/(?!languages)/.exec(file)?.[1]

/** All files that the given ones import, statically or dynamically. */
function reach(manifest, names, seen = new Set()) {
  for (const name of names.filter(name => !seen.has(name))) {
    seen.add(name)
    const { imports = [], dynamicImports = [] } = manifest[name]
    // Dynamic imports that belong to a module aren't followed, or the client would reach the
    // modules it loads on demand and leave them nothing of their own.
    const modules = dynamicImports.filter(file => !ownerOf(file) && !file.endsWith('.json'))
    reach(manifest, [...imports, ...modules], seen)
  }
  return seen
}

/** The scripts and styles that only one module needs, in compressed kilobytes for each module. */
export function measureModules(folder) {
  const manifest = JSON.parse(readFileSync(`${folder}/.vite/manifest.json`, 'utf8'))
  const names = Object.keys(manifest)
  const modules = [...new Set(names.map(ownerOf))].filter(owner => owner !== undefined)
  const needs = [
    { owner: 'the client', files: reach(manifest, [ENTRY]) },
    ...modules.map(owner => ({
      owner,
      files: reach(
        manifest,
        names.filter(name => ownerOf(name) === owner),
      ),
    })),
  ]
  const sizeOf = file => gzipSync(readFileSync(`${folder}/${file}`)).length / 1000

  return needs
    .map(({ owner, files }) => {
      const others = needs.filter(other => other.owner !== owner)
      // A file that two owners reach counts for neither.
      const own = [...files].filter(name => !others.some(other => other.files.has(name)))
      const paths = own.flatMap(name => [manifest[name].file, ...(manifest[name].css ?? [])])
      // Chunks can name the same style sheet, so the set counts it once.
      const size = [...new Set(paths)].reduce((sum, path) => sum + sizeOf(path), 0)
      return { owner, size, limit: owner === 'Core' ? Infinity : LIMIT }
    })
    .filter(({ size }) => size >= 1)
    .toSorted((one, other) => other.size - one.size)
}
