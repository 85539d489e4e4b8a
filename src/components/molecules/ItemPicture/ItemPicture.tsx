import type { ReactNode } from 'react'
import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { useImage } from '@/helpers/hooks/useImage'

interface ItemPictureProps {
  imageId?: string | null | undefined
  title: string
  /** Shown when the item has no image, or when it fails to load. */
  standIn?: ReactNode
}

export function ItemPicture({
  imageId,
  title,
  standIn = <DefaultContentImage aria-hidden />,
}: ItemPictureProps) {
  const src = useImage(imageId ?? undefined)
  return <ImageWithFallback imgInfo={src ? { src, alt: title } : undefined} imgElement={standIn} />
}
