/*
 * Maps the path of each module's text file, except those of Core, to a function that imports its
 * texts on demand.
 */
import type { TextCatalogue } from './loadCatalogue'

export const files = import.meta.glob<TextCatalogue>(
  ['../modules/*/languages/*.json', '!../modules/Core/**'],
  { import: 'default' },
)
