/*
 * Renders a loading mark without visible text: its "Loading..." label is there for screen readers
 * only.
 */
import { partId } from '@/helpers/partId'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './Loader.module.css'

export function Loader({ 'data-testid': testId }: { 'data-testid'?: string }) {
  const label = useLabel()
  return (
    <span className={styles.loader} data-testid={partId(testId, 'loader')}>
      <span className="sr-only">{label('Loading...')}</span>
    </span>
  )
}
