import type { Plugin } from 'vite'

const DEFAULT_COLOUR = '#283897'
const FIRST_FONT = /open-sans-latin-400-normal-.*\.woff2$/

interface ThemeSetting {
  key: string
  value: string
}

const findBrandColour = (theme = '[]') =>
  (JSON.parse(theme) as ThemeSetting[]).find(({ key }) => key === 'mainColor')?.value ?? DEFAULT_COLOUR

/** Fills the build's brand into the page, and has the first text's font fetched along with the first script. */
export function brandPage(): Plugin {
  let settings: Partial<Record<string, string>>
  return {
    name: 'brand-page',
    configResolved: config => void (settings = config.env as typeof settings),
    transformIndexHtml(html, { bundle = {} }) {
      const page = html
        .replaceAll('%BRAND%', settings.APP_NAME || 'Kestra')
        .replaceAll('%BRAND_COLOUR%', findBrandColour(settings.DEFAULT_THEME_JSON || undefined))
      const font = Object.keys(bundle).find(name => FIRST_FONT.test(name))
      const attrs = { rel: 'preload', as: 'font', type: 'font/woff2', crossorigin: true, href: `/${font}` }
      return { html: page, tags: font ? [{ tag: 'link', attrs }] : [] }
    },
  }
}
