import type { ReactNode } from 'react'
import styles from './MiniWidgetContainer.module.css'

interface MiniWidgetContainerProps {
  id?: string
  children?: ReactNode
  'data-testid'?: string
}

/** The home page's column with the greeting and the mini widgets. */
export function MiniWidgetContainer({
  id,
  children,
  'data-testid': testId = 'miniWidgetContainer',
}: MiniWidgetContainerProps) {
  return (
    <div id={id} className={styles.container} data-testid={testId}>
      {children}
    </div>
  )
}
