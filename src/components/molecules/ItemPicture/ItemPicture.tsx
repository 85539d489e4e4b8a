import type { ReactNode } from 'react'
import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { useImage } from '@/helpers/hooks/useImage'

interface ItemPictureProps {
  imageId?: string | null | undefined
  title: string
  /** Stands in for a picture that is missing. */
  standIn?: ReactNode
}

/** The picture of an item's tile. */
export function ItemPicture({
  imageId,
  title,
  standIn = <DefaultContentImage aria-hidden />,
}: ItemPictureProps) {
  const src = useImage(imageId ?? undefined)
  return <ImageWithFallback imgInfo={src ? { src, alt: title } : undefined} imgElement={standIn} />
}
