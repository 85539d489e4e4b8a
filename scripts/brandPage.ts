import { readdirSync, rmSync } from 'node:fs'
import type { Plugin } from 'vite'

const DEFAULT_COLOUR = '#283897'

interface ThemeSetting {
  key: string
  value: string
}

const findBrandColour = (theme: string) =>
  (JSON.parse(theme) as ThemeSetting[]).find(({ key }) => key === 'mainColor')?.value ?? DEFAULT_COLOUR

/** Fills the build's brand into the page, and leaves the icons of the others out. */
export function brandPage(): Plugin {
  let settings: Partial<Record<string, string>>
  const getBrand = () => settings.APP_NAME || 'Kestra'
  return {
    name: 'brand-page',
    configResolved: config => void (settings = config.env as typeof settings),
    writeBundle({ dir }) {
      const others = readdirSync(`${dir}/favicon`).filter(folder => folder !== getBrand())
      for (const folder of others) rmSync(`${dir}/favicon/${folder}`, { recursive: true })
    },
    transformIndexHtml: {
      order: 'pre',
      handler: html =>
        html
          .replaceAll('%BRAND%', getBrand())
          .replaceAll('%BRAND_COLOUR%', findBrandColour(settings.DEFAULT_THEME_JSON || '[]')),
    },
  }
}
