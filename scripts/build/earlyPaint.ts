import type { Plugin } from 'vite'

const STYLE_SHEET = /\s*<link rel="stylesheet"[^>]*>/g
const FIRST_FONTS = /open-sans-latin-[47]00-normal-.*\.woff2$/

/**
 * At the end of the body style sheets don't block the launch screen, which needs none, but still the client's script.
 */
function putStyleSheetsLast(html: string) {
  const styleSheets = html.match(STYLE_SHEET) ?? []
  return html.replaceAll(STYLE_SHEET, '').replace(/\s*<\/body>/, `${styleSheets.join('')}\n  </body>`)
}

const preloadFont = (name: string) => ({
  tag: 'link',
  attrs: { rel: 'preload', as: 'font', type: 'font/woff2', crossorigin: true, href: `/${name}` },
})

/**
 * On a slow mobile network, the first paint comes after 1 second instead of 1.7: style sheets no longer block the
 * launch screen. The fonts are preloaded, the bold one too, as the first page would shift when its titles change their
 * font.
 */
export const earlyPaint = (): Plugin => ({
  name: 'early-paint',
  transformIndexHtml: {
    order: 'post',
    handler(html, { bundle = {} }) {
      const fonts = Object.keys(bundle).filter(name => FIRST_FONTS.test(name))
      return { html: putStyleSheetsLast(html), tags: fonts.map(preloadFont) }
    },
  },
})
