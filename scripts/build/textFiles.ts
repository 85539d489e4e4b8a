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

/** The client asks for every module's texts in every language: a missing file would count as a removed one. */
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
 * Gives each catalogue an address that follows from its language and module. A list of hundreds of addresses would be
 * part of the first screen.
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
      },
    }),
    generateBundle() {
      for (const { path, source } of catalogues)
        this.emitFile({ type: 'asset', fileName: `texts/${version}/${path}`, source })
    },
  }
}
