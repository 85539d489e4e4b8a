/*
 * Shows the brand mark, hidden from screen readers, beside the title.
 */
import styles from './SideBar.module.css'

export const SideBarTitle = ({ title }: { title: string }) => (
  <span className={styles.brand}>
    <span className="brandMark" aria-hidden />
    <span className={styles.title}>{title}</span>
  </span>
)
