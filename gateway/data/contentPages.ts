import { pages } from '@/modules/ContentPage/mocks/pages'
import { photo } from './pictures.ts'

/** The pages below the sites' navigation items; the one with an address has a map. */
export const CONTENT_PAGES = pages.map(page => ({
  ...page,
  contentImageId: photo(page.name ?? ''),
  mapImageId: page.addressLine1 ? photo(`Map of ${page.name}`) : null,
}))
