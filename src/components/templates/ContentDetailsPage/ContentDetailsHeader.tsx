import { useState, type ReactNode } from 'react'
import { DefaultContentImage } from '@/assets/pictures/DefaultContentImage'
import { Picture } from '@/components/molecules/Picture/Picture'
import { classNames } from '@/helpers/classNames'
import styles from './ContentDetailsHeader.module.css'

export interface ContentDetailsHeaderProps {
  /** Stands in place of a picture. */
  imageNode?: ReactNode
  imageSrc?: string | null
  imageAlt?: string
  /** Drawn where there is no picture, or only a damaged one. */
  StandIn?: typeof DefaultContentImage
  /** The text beside or below the picture. */
  children?: ReactNode
  className?: string
  'data-testid'?: string
}

/** What a details page is about: its picture, or a stand-in for it, and the first words. */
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
  const picture =
    imageSrc && imageSrc !== damagedSrc ? (
      <Picture src={imageSrc} title={imageAlt} onError={() => setDamagedSrc(imageSrc)} />
    ) : (
      <StandIn aria-hidden className={styles.placeholder} data-testid="default-content-image" />
    )
  return (
    <header
      className={classNames(styles.header, imageSrc !== undefined && styles.headerResponsive, className)}
      data-testid={testId}
    >
      <div className={styles.picture}>{imageNode ?? picture}</div>
      <div className={styles.text}>{children}</div>
    </header>
  )
}
