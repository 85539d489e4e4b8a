/*
 * Turns an item's image id into a picture, with a default picture for items without a source.
 */
import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { useImage } from '@/helpers/hooks/useImage'
import type { FeedItem } from '../../types/content'

/** The picture of a tile, or what stands in for it. */
export function ContentPicture({ item: { imageId, title } }: { item: FeedItem }) {
  // The source is also the key, so a new one remounts the image and drops state kept for the old.
  const src = useImage(imageId)
  return (
    <ImageWithFallback
      key={src}
      imgInfo={src ? { src, alt: title } : undefined}
      imgElement={<DefaultContentImage aria-hidden />}
    />
  )
}
