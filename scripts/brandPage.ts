/*
 * Fills the brand's name and colour into the HTML before other transformations. Vite calls
 * `configResolved` first, which keeps the settings that the handler reads.
 */
import type { Plugin } from 'vite'

const DEFAULT_COLOUR = '#283897'

interface ThemeSetting {
  key: string
  value: string
}

/**
 * The theme is a JSON list: `[{"key":"mainColor","value":"#112233"}]` gives `#112233`, and a list
 * without that key gives the default.
 */
const findBrandColour = (theme: string) =>
  (JSON.parse(theme) as ThemeSetting[]).find(({ key }) => key === 'mainColor')?.value ?? DEFAULT_COLOUR

/** Fills the build's brand into the page. */
export function brandPage(): Plugin {
  let settings: Partial<Record<string, string>>
  return {
    name: 'brand-page',
    configResolved: config => void (settings = config.env as typeof settings),
    transformIndexHtml: {
      order: 'pre',
      handler: html =>
        html
          .replaceAll('%BRAND%', settings.APP_NAME || 'Kestra')
          .replaceAll('%BRAND_COLOUR%', findBrandColour(settings.DEFAULT_THEME_JSON || '[]')),
    },
  }
}
