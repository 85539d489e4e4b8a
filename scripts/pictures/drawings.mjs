import { readFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { createElement } from 'react'
import { prerender } from 'react-dom/static'
import { createServer } from 'vite'

const STYLES = ['src/styles/tokens.css', 'src/assets/drawings.css']

/** The client's placeholder pictures as markup, in the colours of the default theme. */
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
    /** The name is that of the file in `scenes/`: the component around it loads the scene only in a browser. */
    async markup(name) {
      const { default: Scene } = await server.ssrLoadModule(`/src/assets/pictures/scenes/${name}.tsx`)
      const frame = { xmlns: 'http://www.w3.org/2000/svg', viewBox: '0 0 400 300', fill: 'none' }
      const { prelude } = await prerender(createElement('svg', frame, createElement(Scene)))
      return `<style>${style}</style>${await new Response(prelude).text()}`
    },
    close: () => server.close(),
  }
}
