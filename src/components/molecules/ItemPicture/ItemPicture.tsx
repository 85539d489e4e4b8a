import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { useImage } from '@/helpers/hooks/useImage'

interface ItemPictureProps {
  imageId?: string | undefined
  title: string
}

/** The picture of an article's or event's tile, or what stands in for it. */
export function ItemPicture({ imageId, title }: ItemPictureProps) {
  const src = useImage(imageId)
  return (
    <ImageWithFallback
      key={src}
      imgInfo={src ? { src, alt: title } : undefined}
      imgElement={<DefaultContentImage aria-hidden />}
    />
  )
}
