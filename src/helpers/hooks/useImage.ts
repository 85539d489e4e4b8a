import { useEffect, useState } from 'react'
import { getAvailableImages, type ImageSource } from '../images/images.helper'
import { toImageAddress } from '../images/toImageAddress'

const waitingIds = new Set<string>()
let nextImages: Promise<ImageSource[]> | undefined

/** The images that a screen asks for in the same moment travel together. */
async function getImageWithOthers(id: string) {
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

const underway = new Map<string, ReturnType<typeof getImageWithOthers>>()

/** Places that show the same image wait for one answer, also those that come a moment later. */
function getImage(id: string) {
  const image = underway.get(id) ?? getImageWithOthers(id).finally(() => underway.delete(id))
  underway.set(id, image)
  return image
}

/** The address of an image, once it is here; one that can't be had stays absent. */
export function useImage(id: string | undefined) {
  const [image, setImage] = useState<Awaited<ReturnType<typeof getImage>>>()

  useEffect(() => {
    if (id) getImage(id).then(setImage, () => undefined)
  }, [id])

  return image?.id === id ? image?.address : undefined
}
