import type { ReactNode } from 'react'
import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import styles from './Photo.module.css'

interface PhotoProps {
  /** Null while the photo loads, undefined if there is none. */
  src: string | null | undefined
  title: string
  /** Shown if there is no photo, or if it is damaged. */
  standIn: ReactNode
}

/** A photo that fades in. Until then a quiet surface is in its place, not the drawing for items without a photo. */
export function Photo({ src, title, standIn }: PhotoProps) {
  if (src === undefined) return standIn
  return (
    <span className={styles.frame}>
      {src && <ImageWithFallback imgInfo={{ src, alt: title }} imgElement={standIn} className="fadeIn" />}
    </span>
  )
}
