import { readFileSync } from 'node:fs'
import type { Plugin } from 'vite'

const FILE = 'workers/scripts/idb-keyval.js'
const source = readFileSync(new URL('../../node_modules/idb-keyval/dist/umd.js', import.meta.url), 'utf8')

/** Serves idb-keyval as a file for the worker that persists the state: files of `public/` are not bundled. */
export const storageScript = (): Plugin => ({
  name: 'storage-script',
  configureServer({ middlewares }) {
    middlewares.use(`/${FILE}`, (_request, response) => {
      response.setHeader('content-type', 'text/javascript').end(source)
    })
  },
  generateBundle() {
    this.emitFile({ type: 'asset', fileName: FILE, source })
  },
})
