import type { ReactNode } from 'react'
import { useLastHeight } from '@/components/molecules/Widget/useLastHeight'
import { isAwaited, type QueryState } from '@/helpers/screenQuery'
import styles from './MiniWidgetSpace.module.css'

interface MiniWidgetSpaceProps {
  /** Left out while the widget itself loads. */
  query?: QueryState
  children?: ReactNode
}

/**
 * The place of the mini widget below the greeting. Until its query has an answer, it is as high as at the last visit; so
 * it takes no room on a site that has nothing to show there.
 */
export function MiniWidgetSpace({ query = { isError: false }, children }: MiniWidgetSpaceProps) {
  const { height, space } = useLastHeight('mini_widget', query)
  return (
    <div {...space} className={styles.space}>
      {(height || !isAwaited(query)) && children}
    </div>
  )
}
