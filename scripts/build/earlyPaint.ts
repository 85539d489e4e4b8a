import type { Plugin } from 'vite'

const STYLE_SHEET = /\s*<link rel="stylesheet"[^>]*>/g
const FIRST_FONT = /open-sans-latin-400-normal-.*\.woff2$/

/**
 * At the end of the body style sheets don't block the launch screen, which needs none, but still the client's script.
 */
function putStyleSheetsLast(html: string) {
  const styleSheets = html.match(STYLE_SHEET) ?? []
  return html.replaceAll(STYLE_SHEET, '').replace(/\s*<\/body>/, `${styleSheets.join('')}\n  </body>`)
}

/** Shortens the time to first paint: style sheets no longer block the launch screen, and the text font is preloaded. */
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
