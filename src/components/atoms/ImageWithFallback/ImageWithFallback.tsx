import { useState, type ReactNode, type SyntheticEvent } from 'react'
import { partId } from '@/helpers/partId'

export interface ImageInfo {
  src: string
  alt: string
  bgColor?: string
  padding?: string
  /** Called when the image fails to load, which is then neither replaced by `imgElement` nor hidden. */
  onError?: (event: SyntheticEvent<HTMLImageElement>) => void
}

interface ImageWithFallbackProps {
  imgInfo?: ImageInfo
  /** Shown when there is no image, or when it fails to load. */
  imgElement?: ReactNode
  className?: string
  'data-testid'?: string
}

export function ImageWithFallback({
  imgInfo,
  imgElement,
  className,
  'data-testid': testId,
}: ImageWithFallbackProps) {
  const [failedSrc, setFailedSrc] = useState<string>()
  if (!imgInfo || imgInfo.src === failedSrc) return imgElement

  const handleError = (event: SyntheticEvent<HTMLImageElement>) => {
    const frame = event.currentTarget.parentElement
    if (imgInfo.onError) imgInfo.onError(event)
    else if (imgElement) setFailedSrc(imgInfo.src)
    else if (frame) frame.style.display = 'none'
  }

  return (
    <img
      src={imgInfo.src}
      alt={imgInfo.alt}
      className={className}
      style={{ backgroundColor: imgInfo.bgColor, padding: imgInfo.padding }}
      onError={handleError}
      data-testid={partId(testId, 'image-with-fallback')}
    />
  )
}
