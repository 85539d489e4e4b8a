import { useState, type ReactNode } from 'react'
import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { Picture } from '@/components/molecules/Picture/Picture'
import { classNames } from '@/helpers/classNames'
import styles from './ContentDetailsHeader.module.css'

export interface ContentDetailsHeaderProps {
  /** Shown instead of an image. */
  imageNode?: ReactNode
  /** Null while the image loads. */
  imageSrc?: string | null | undefined
  imageAlt?: string
  /** Shown if there is no image, or if it fails to load. */
  StandIn?: typeof DefaultContentImage
  /** The text beside or below the image. */
  children?: ReactNode
  className?: string
  'data-testid'?: string
}

/** The image and introduction of a details page. */
export function ContentDetailsHeader({
  imageNode,
  imageSrc,
  imageAlt,
  StandIn = DefaultContentImage,
  children,
  className,
  'data-testid': testId = 'content-header',
}: ContentDetailsHeaderProps) {
  const [damagedSrc, setDamagedSrc] = useState<string>()
  const isMissing = imageSrc === undefined || imageSrc === damagedSrc
  const standIn = <StandIn aria-hidden className={styles.placeholder} data-testid="default-content-image" />
  const picture = imageSrc && (
    <Picture src={imageSrc} title={imageAlt} onError={() => setDamagedSrc(imageSrc)} />
  )
  return (
    <header
      className={classNames(styles.header, imageSrc !== undefined && styles.headerResponsive, className)}
      data-testid={testId}
    >
      <div className={styles.picture}>{imageNode ?? (isMissing ? standIn : picture)}</div>
      <div className={styles.text}>{children}</div>
    </header>
  )
}
