import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { createElement } from 'react'
import { prerender } from 'react-dom/static'
import { createServer } from 'vite'

const STYLES = ['src/styles/tokens.css', 'src/assets/drawings.css']

/** The client's drawings as markup, in the colours of the default theme. */
export async function openDrawings() {
  const server = await createServer({
    configFile: false,
    appType: 'custom',
    server: { middlewareMode: true, ws: false, watch: null },
    optimizeDeps: { noDiscovery: true },
    resolve: { alias: { '@': resolve('src') } },
  })
  const style = STYLES.map(path => readFileSync(path, 'utf8')).join('')
  return {
    async markup(folder, name) {
      const module = await server.ssrLoadModule(`/src/assets/${folder}/${name}.tsx`)
      const { prelude } = await prerender(createElement(module[name]))
      return `<style>${style}</style>${await new Response(prelude).text()}`
    },
    close: () => server.close(),
  }
}
