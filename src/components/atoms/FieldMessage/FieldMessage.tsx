import type { ComponentProps } from 'react'
import styles from './FieldMessage.module.css'

/**
 * The message below a field. The live region is there before it has a message, because screen readers announce only
 * changes in an existing one. Its id is that of the region: a field described by an empty region has no description,
 * while one without `aria-describedby` is described by its `title`, which repeats the name.
 */
export const FieldMessage = ({ id, children, ...line }: ComponentProps<'p'>) => (
  <div id={id} className={styles.region} aria-live="polite">
    {children && <p {...line}>{children}</p>}
  </div>
)
