/*
 * Makes Vite's preview server answer over HTTPS with Brotli-compressed files from the build's
 * folder. The middleware handles the types in `TYPES` and passes other requests on.
 */
import basicSsl from '@vitejs/plugin-basic-ssl'
import { existsSync, readFileSync } from 'node:fs'
import { extname, join } from 'node:path'
import { brotliCompressSync } from 'node:zlib'

const TYPES = { '.js': 'text/javascript', '.css': 'text/css', '.html': 'text/html', '.svg': 'image/svg+xml' }

/** Serves the client's files compressed, as real hosts do. */
function compress({ middlewares, config }) {
  // Each file is compressed on its first request and then kept in memory, so a rebuild shows only
  // after the server restarts.
  const compressed = new Map()
  const readCompressed = file => {
    if (!compressed.has(file)) compressed.set(file, brotliCompressSync(readFileSync(file)))
    return compressed.get(file)
  }
  middlewares.use((request, response, next) => {
    const path = request.url.split('?', 1)[0]
    // A navigation to a path such as `/audits/12` has no file of its own and gets `index.html`.
    const isPage = request.headers['sec-fetch-dest'] === 'document'
    const file = join(config.root, config.build.outDir, isPage ? 'index.html' : path)
    const type = TYPES[extname(file)]
    if (type && existsSync(file)) {
      response.writeHead(200, { 'content-type': type, 'content-encoding': 'br' })
      response.end(readCompressed(file))
    } else next()
  })
}

/** Plugins for a preview over HTTP/2. */
export const servedLikeAHost = () => [
  basicSsl(),
  { name: 'compressed-files', configurePreviewServer: compress },
]
