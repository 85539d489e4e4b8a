import { useMemo } from 'react'
import { normaliseSvgSize, sanitizeSvg } from '@/helpers/misc/sanitize'
import styles from './ServiceNavIcon.module.css'

/** A custom SVG icon. In a file of its own, because few sites have one and the sanitiser is large. */
export default function SiteIcon({ markup }: { markup: string }) {
  const safeMarkup = useMemo(() => sanitizeSvg(normaliseSvgSize(markup, 20)), [markup])
  return <span className={styles.CustomServiceIcon} dangerouslySetInnerHTML={{ __html: safeMarkup }} />
}
