/*
 * Shows the reactions an item has received as a row of icons, with each count in the tooltip, and
 * the total after them.
 */
import { classNames } from '@/helpers/classNames'
import type { ReactionCounts } from '@/helpers/reactions.helpers'
import { ReactionIcon } from './ReactionIcon'
import styles from './Reactions.module.css'

interface ReactionsSummaryProps extends Pick<ReactionCounts, 'reactions' | 'total'> {
  className?: string
  'data-testid'?: string
}

export function ReactionsSummary({
  reactions,
  total,
  className,
  'data-testid': testId = 'reactions-summary',
}: ReactionsSummaryProps) {
  // The total isn't summed up from `reactions`, so the caller has to keep both in step. With 0,
  // nothing is rendered.
  if (!total) return null
  return (
    <div className={classNames(styles.summary, className)} data-testid={testId}>
      <div className={styles.circles}>
        {reactions.map(({ type, count }) => (
          <ReactionIcon
            key={type}
            reaction={type}
            content={String(count)}
            useCustomAriaLabel
            data-testid="reactions-summary-icon"
          />
        ))}
      </div>
      <b>{total}</b>
    </div>
  )
}
