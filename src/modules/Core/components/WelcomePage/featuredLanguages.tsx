/*
 * Builds the language lists of the welcome page from the app's `languages`: a few with an image
 * for the tiles, and nearly all for the modal.
 */
import type { ReactNode } from 'react'
import { NetworkIcon } from '@/assets/icons/legacy/NetworkIcon'
import { DEFlagIcon } from '@/assets/icons/line/DEFlagIcon'
import { ESFlagIcon } from '@/assets/icons/line/ESFlagIcon'
import { FRFlagIcon } from '@/assets/icons/line/FRFlagIcon'
import { UKFlagIcon } from '@/assets/icons/line/UKFlagIcon'
import { USFlagIcon } from '@/assets/icons/line/USFlagIcon'
import { languages } from '../../languages'

/**
 * Serves as the key of the last image, as the tile's text key and as the mark by which
 * LanguageTileList recognizes the tile.
 */
export const OTHER = 'Other'

interface LanguageChoice {
  name: string
  image: ReactNode
  /** Empty for the tile that opens the list of all languages. */
  code: string
}

/**
 * The keys must equal the names in `languages` exactly, since the codes are found through them.
 * Their order here is the order of the tiles.
 */
const images: Record<string, ReactNode> = {
  'English (United Kingdom)': <UKFlagIcon />,
  'English (United States)': <USFlagIcon />,
  Deutsch: <DEFlagIcon />,
  Español: <ESFlagIcon />,
  Français: <FRFlagIcon />,
  [OTHER]: <NetworkIcon width={40} height={32} />,
}

export const featuredLanguages: LanguageChoice[] = Object.entries(images).map(([name, image]) => ({
  name,
  image,
  code: languages.find(language => language.name === name)?.code ?? '',
}))

/** All languages except the one that shows text keys. */
export const offeredLanguages = languages.filter(({ code }) => code !== 'keys')

export const isFeatured = (code: string) => featuredLanguages.some(language => language.code === code)
