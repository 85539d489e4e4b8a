import type { Plugin } from 'vite'

const STYLE_SHEET = /\s*<link rel="stylesheet"[^>]*>/g
const FIRST_FONT = /open-sans-latin-400-normal-.*\.woff2$/

/** The launch screen needs no style sheet and need not wait for one; the client's script still does. */
function putStyleSheetsLast(html: string) {
  const styleSheets = html.match(STYLE_SHEET) ?? []
  return html.replaceAll(STYLE_SHEET, '').replace(/\s*<\/body>/, `${styleSheets.join('')}\n  </body>`)
}

/** Lets the launch screen paint at once, and the first text in its own font. */
export const earlyPaint = (): Plugin => ({
  name: 'early-paint',
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle = {} }) {
      const font = Object.keys(bundle).find(name => FIRST_FONT.test(name))
      const attrs = { rel: 'preload', as: 'font', type: 'font/woff2', crossorigin: true, href: `/${font}` }
      return { html: putStyleSheetsLast(html), tags: font ? [{ tag: 'link', attrs }] : [] }
    },
  },
})
