/*
 * Shows one text in a styled block, to which a caller can add a class name; without a `data-cy` of
 * its own it is marked `hint-message`.
 */
import { classNames } from '@/helpers/classNames'
import { partId } from '@/helpers/partId'
import styles from './Hint.module.css'

interface HintProps {
  text: string
  className?: string
  'data-cy'?: string
  'data-testid'?: string
}

export function Hint({
  text,
  className,
  'data-cy': dataCy = 'hint-message',
  'data-testid': testId,
}: HintProps) {
  return (
    <div
      className={classNames(styles.hint, className)}
      data-cy={dataCy}
      data-testid={partId(testId, 'hint-message')}
    >
      {text}
    </div>
  )
}
