import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const SHARED = 'src/languages'
const MODULES = 'src/modules'

const namespaces = [
  { name: 'languages', folder: SHARED },
  ...readdirSync(MODULES).map(name => ({ name, folder: `${MODULES}/${name}/languages` })),
].filter(({ folder }) => existsSync(folder))

const listCatalogues = () =>
  namespaces.flatMap(({ name, folder }) =>
    readdirSync(folder)
      .filter(file => file.endsWith('.json'))
      .map(file => {
        const texts = JSON.stringify(JSON.parse(readFileSync(`${folder}/${file}`, 'utf8')))
        return { path: `${file.replace('.json', '')}/${name}.js`, source: `export default ${texts}` }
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
