import { getImageSrcFromInfo } from '@/helpers/misc/format'
import { decodeImageSource } from './decodeImageSource'
import { toImageAddress } from './toImageAddress'

/** An image that is part of an article or event. */
export interface ImageRecord {
  id: string
  mimeType: string
  /** Base64, or a complete data URL. */
  content: string
}

/** The `src` of such an image; undefined if it has no content. */
export const getRecordAddress = (image: ImageRecord | null | undefined) =>
  image?.content ? toImageAddress(decodeImageSource(getImageSrcFromInfo(image))) : undefined
