/*
 * Gives each brand its own colours for the two theme ids that sites refer to, and finds a theme by
 * brand and id.
 */
import type { Theme } from '@/modules/Core/types/coreState'

const theme = (id: string, name: string, main: string, second: string, third: string): Theme => ({
  id,
  name,
  settings: [
    { key: 'mainColor', value: main },
    { key: 'secondaryColorA', value: second },
    { key: 'secondaryColorB', value: third },
  ],
})

/**
 * Each brand has a theme under this same id, so a site keeps its `themeId` whatever the brand.
 */
export const WATERSIDE = 'e0a2f1d4-3b86-4b0a-9f0c-6d2c7b5a1e01'
export const INLAND = 'e0a2f1d4-3b86-4b0a-9f0c-6d2c7b5a1e02'

/** The themes of the sites, by brand. */
const THEMES: Record<string, Theme[]> = {
  Kestra: [
    theme(WATERSIDE, 'River', '#1D5D9B', '#2A7F62', '#F3A728'),
    theme(INLAND, 'Brick', '#9C3B2E', '#2C6E6B', '#E8C547'),
  ],
  Pelio: [
    theme(WATERSIDE, 'Lagoon', '#2F7D86', '#3E5C8A', '#F2B544'),
    theme(INLAND, 'Fern', '#3B7A5C', '#8A4B2F', '#F0C24B'),
  ],
  Lumora: [
    theme(WATERSIDE, 'Heather', '#7C3A86', '#1F7A7A', '#F2A65A'),
    theme(INLAND, 'Berry', '#97304F', '#3E5C8A', '#E8C547'),
  ],
}

/**
 * The id of `WATERSIDE` gives 'River' for Kestra but 'Lagoon' for Pelio; an unknown brand or id
 * gives undefined.
 */
export const findTheme = (brand: string, themeId?: string) => THEMES[brand]?.find(({ id }) => id === themeId)
