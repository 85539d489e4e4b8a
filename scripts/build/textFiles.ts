import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { Plugin } from 'vite'
import { FALLBACK_LANGUAGE } from '../../src/config/constants.ts'

const SHARED = 'src/languages'
const MODULES = 'src/modules'

const namespaces = [
  { name: 'languages', folder: SHARED },
  ...readdirSync(MODULES).map(name => ({ name, folder: `${MODULES}/${name}/languages` })),
].filter(({ folder }) => existsSync(folder))

const languages = readdirSync(SHARED).flatMap(file => /^(.+)\.json$/.exec(file)?.[1] ?? [])

/** Every language gets a file for every module, if need be with English texts: the client takes a 404 for an update. */
const listCatalogues = () =>
  namespaces.flatMap(({ name, folder }) =>
    languages.map(language => {
      const own = `${folder}/${language}.json`
      const file = existsSync(own) ? own : `${folder}/${FALLBACK_LANGUAGE}.json`
      const texts = JSON.stringify(JSON.parse(readFileSync(file, 'utf8')))
      return { path: `${language}/${name}.js`, source: `export default ${texts}` }
    }),
  )

/**
 * Emits each text catalogue at a URL made of a common hash, its language and its module. With a hash of its own for
 * each file, the first screen would have to load a list of 475 URLs, 6 kB.
 */
export function textFiles(): Plugin {
  const catalogues = listCatalogues()
  const version = createHash('sha256').update(JSON.stringify(catalogues)).digest('hex').slice(0, 8)
  return {
    name: 'text-files',
    config: () => ({
      define: {
        TEXT_FOLDER: `'/texts/${version}'`,
        TEXT_MODULES: JSON.stringify(namespaces.map(({ name }) => name)),
        TEXT_LANGUAGES: JSON.stringify(languages),
      },
    }),
    generateBundle() {
      for (const { path, source } of catalogues)
        this.emitFile({ type: 'asset', fileName: `texts/${version}/${path}`, source })
    },
  }
}
