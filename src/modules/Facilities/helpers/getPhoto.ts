import type { FacilityDataItem } from '../api/api.types'

/** The `src` of a facility's photo; null while it loads, undefined if there is none. */
export function getPhoto({ images, imageInfo }: FacilityDataItem) {
  if (imageInfo) return imageInfo.src
  return images[0] && imageInfo === undefined ? null : undefined
}
