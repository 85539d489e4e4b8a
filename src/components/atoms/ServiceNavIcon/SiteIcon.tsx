import { useMemo } from 'react'
import { normaliseSvgSize, sanitizeSvg } from '@/helpers/misc/sanitize'
import styles from './ServiceNavIcon.module.css'

/** A site's own drawing. Few sites have any, so the purifier that makes them safe comes with this file only. */
export default function SiteIcon({ markup }: { markup: string }) {
  const safeMarkup = useMemo(() => sanitizeSvg(normaliseSvgSize(markup, 20)), [markup])
  return <span className={styles.CustomServiceIcon} dangerouslySetInnerHTML={{ __html: safeMarkup }} />
}
