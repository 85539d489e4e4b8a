import type { ReactNode } from 'react'
import styles from './SideBar.module.css'

interface SideBarHeaderProps {
  /** Undefined if there is no room for it. */
  title?: string | undefined
  /** The button that closes or collapses the side bar. */
  children: ReactNode
}

export const SideBarHeader = ({ title, children }: SideBarHeaderProps) => (
  <div className={styles.header}>
    {title && (
      <span className={styles.brand}>
        <span className="brandMark" aria-hidden />
        <span className={styles.title}>{title}</span>
      </span>
    )}
    {children}
  </div>
)
