import { classNames } from '@/helpers/classNames'
import styles from './Dot.module.css'

/** Hidden from screen readers, as the text beside it says the same. */
export const Dot = ({ isGood }: { isGood: boolean }) => (
  <span aria-hidden className={classNames(styles.dot, isGood && styles.good)} />
)
