import { useMemo } from 'react'
import { normaliseSvgSize, sanitizeSvg } from '@/helpers/misc/sanitize/sanitize'
import { logError } from '@/telemetry/logError'
import styles from './ServiceNavIcon.module.css'

/** An icon that can't be read must not take down the pages that show it. */
function readIcon(markup: string) {
  try {
    return sanitizeSvg(normaliseSvgSize(markup, 20))
  } catch (error) {
    logError('An icon can’t be read', error)
    return ''
  }
}

/** A custom SVG icon. In a file of its own, because few sites have one and the sanitiser is large. */
export default function SiteIcon({ markup }: { markup: string }) {
  const safeMarkup = useMemo(() => readIcon(markup), [markup])
  return <span className={styles.CustomServiceIcon} dangerouslySetInnerHTML={{ __html: safeMarkup }} />
}
