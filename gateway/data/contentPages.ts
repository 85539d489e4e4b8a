import { pages } from '@/modules/ContentPage/mocks/pages'
import { photo } from './pictures.ts'

/** Each page has an image, and a map if it has an address. */
export const CONTENT_PAGES = pages.map(page => ({
  ...page,
  contentImageId: photo(page.name ?? ''),
  mapImageId: page.addressLine1 ? photo(`Map of ${page.name}`) : null,
}))
