/*
 * Completes a cached answer with image addresses after the query has succeeded; if the query
 * fails, nothing happens here.
 */
import { getAvailableImages } from '@/helpers/images/images.helper'
import { toImageAddress } from '@/helpers/images/toImageAddress'
import type { FacilityDataItem } from './api.types'

interface Answer<Data> {
  queryFulfilled: Promise<{ data: Data }>
  updateCachedData: (change: (data: Data) => void) => unknown
}

/** Loads the facilities' images in the background and adds them to the cached answer; null for those that don't arrive. */
export const addPictures = <Data>(
  { queryFulfilled, updateCachedData }: Answer<Data>,
  getFacilities: (data: Data) => FacilityDataItem[],
) =>
  queryFulfilled.then(
    async ({ data }) => {
      // Only a facility's first image is loaded, and an id that several share is requested once.
      const ids = new Set(getFacilities(data).flatMap(({ images: [first] }) => first || []))
      if (ids.size === 0) return
      const images = await getAvailableImages([...ids])
      const addresses = new Map(
        await Promise.all(
          images.map(async ({ id, content }) => [id, await toImageAddress(content)] as const),
        ),
      )
      // The cache may have changed during the download, so the facilities are read from it again
      // and matched by image id. The change function edits the draft in place.
      updateCachedData(current => {
        for (const facility of getFacilities(current)) {
          const src = addresses.get(facility.images[0] ?? '')
          facility.imageInfo = src ? { src, alt: facility.title } : null
        }
      })
    },
    () => undefined,
  )
