/*
 * Shows a country's flag and name; the flag is hidden from screen readers, which read the name.
 */
import { getFlagClassName } from '@/helpers/getFlagClassName'
import styles from './GeographySelector.module.css'

export const GeographyName = ({ name, code }: { name: string; code: string }) => (
  <span className={styles.name}>
    <span aria-hidden className={getFlagClassName(code)} />
    <span>{name}</span>
  </span>
)
