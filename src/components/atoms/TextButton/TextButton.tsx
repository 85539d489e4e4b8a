import type { ReactNode, Ref } from 'react'
import styles from './TextButton.module.css'

interface TextButtonProps {
  onClick: () => void
  ref?: Ref<HTMLButtonElement>
  children: ReactNode
}

/** A button within text that looks like a link. */
export const TextButton = ({ onClick, ref, children }: TextButtonProps) => (
  <button ref={ref} type="button" className={styles.button} onClick={onClick}>
    {children}
  </button>
)
