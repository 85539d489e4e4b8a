/*
 * Shows whether the device is online and lets the user synchronise the audits by hand. The
 * connection decides the dot, the text and whether the button can be used, while `useSync`
 * supplies the action and its progress.
 */
import { OperationsRefreshIcon } from '@/assets/icons/legacy/OperationsRefreshIcon'
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { classNames } from '@/helpers/classNames'
import { useIsOnline } from '@/helpers/hooks/useIsOnline'
import type { Label } from '@/helpers/hooks/useLabel'
import { Dot } from '../../components/Dot/Dot'
import { useSync } from '../../hooks/useSync'
import styles from './SyncBar.module.css'

export function SyncBar({ label }: { label: Label }) {
  const isOnline = useIsOnline()
  const { onFetchData, isLoading } = useSync(label)
  // The status is an `output`, which screen readers announce when the connection changes. The
  // button is disabled offline and during a run, so that a second tap cannot start another one;
  // meanwhile the `turning` class is set around it.
  return (
    <div className={styles.bar}>
      <output className={`bodySBold ${styles.status}`}>
        <Dot isGood={isOnline} />
        <span>{label(isOnline ? 'Ref: connected' : 'Ref: not connected')}</span>
      </output>
      <span className={classNames(styles.synchronise, isLoading && styles.turning)}>
        <Button
          look={ButtonLook.TERTIARY}
          disabled={isLoading || !isOnline}
          onClick={onFetchData}
          affix={OperationsRefreshIcon}
          data-testid="audits-list-refresh"
        >
          {label('Ref: synchronise data')}
        </Button>
      </span>
    </div>
  )
}
