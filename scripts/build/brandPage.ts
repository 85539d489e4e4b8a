/*
 * Puts the brand's name and colour in place of the placeholders in the HTML. The handler relies on
 * the settings that `configResolved` has kept before.
 */
import type { Plugin } from 'vite'
import { BRANDS } from '../pictures/marks.mjs'

interface ThemeSetting {
  key: string
  value: string
}

/**
 * The theme's `mainColor` comes first, then the `ground` colour of the brand's entry in `BRANDS`;
 * a brand without an entry takes that of `Kestra`.
 */
const findBrandColour = (brand: string, theme: string) =>
  (JSON.parse(theme) as ThemeSetting[]).find(({ key }) => key === 'mainColor')?.value ??
  (BRANDS[brand as keyof typeof BRANDS] ?? BRANDS.Kestra).ground

/** Fills the brand's name and colour into `index.html`. */
export function brandPage(): Plugin {
  let settings: Partial<Record<string, string>>
  return {
    name: 'brand-page',
    configResolved: config => void (settings = config.env as typeof settings),
    transformIndexHtml: {
      order: 'pre',
      handler: html => {
        const brand = settings.APP_NAME || 'Kestra'
        return html
          .replaceAll('%BRAND%', brand)
          .replaceAll('%BRAND_COLOUR%', findBrandColour(brand, settings.DEFAULT_THEME_JSON || '[]'))
      },
    },
  }
}
