import { getImageSrcFromInfo } from '@/helpers/misc/format'
import { decodeImageSource } from './decodeImageSource'
import { toImageAddress } from './toImageAddress'

/** An image as the answer for one article or event holds it. */
export interface ImageRecord {
  id: string
  mimeType: string
  /** Base64, or a whole data address. */
  content: string
}

/** The `src` for an image that is part of an answer. */
export const getRecordAddress = (image: ImageRecord | null | undefined) =>
  image?.content ? toImageAddress(decodeImageSource(getImageSrcFromInfo(image))) : undefined
