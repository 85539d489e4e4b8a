import { useEffect, useState } from 'react'
import { getAvailableImages, type ImageSource } from '../images/images.helper'
import { toImageAddress } from '../images/toImageAddress'

const waitingIds = new Set<string>()
let nextImages: Promise<ImageSource[]> | undefined

/** Batches the ids that a screen requests in the same tick into one call. */
async function getImageInBatch(id: string) {
  waitingIds.add(id)
  nextImages ??= Promise.resolve().then(() => {
    const ids = [...waitingIds]
    waitingIds.clear()
    nextImages = undefined
    return getAvailableImages(ids)
  })
  const images = await nextImages
  const image = images.find(image => image.id === id)
  return { id, address: image && (await toImageAddress(image.content)) }
}

const inFlight = new Map<string, ReturnType<typeof getImageInBatch>>()

/** Shares the call in flight between components that show the same image. */
function getImage(id: string) {
  const image = inFlight.get(id) ?? getImageInBatch(id).finally(() => inFlight.delete(id))
  inFlight.set(id, image)
  return image
}

/** The `src` of an image; null while it loads, undefined if there is no `id` or if the image can't be had. */
export function useImage(id: string | null | undefined) {
  const [image, setImage] = useState<Awaited<ReturnType<typeof getImage>>>()

  useEffect(() => {
    if (id) getImage(id).then(setImage, () => setImage({ id, address: undefined }))
  }, [id])

  if (!id) return undefined
  return image?.id === id ? image.address : null
}
