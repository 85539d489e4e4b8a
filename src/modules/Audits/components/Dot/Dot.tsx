import { classNames } from '@/helpers/classNames'
import styles from './Dot.module.css'

/** Green or red, beside the words that say the same. */
export const Dot = ({ isGood }: { isGood: boolean }) => (
  <span aria-hidden className={classNames(styles.dot, isGood && styles.good)} />
)
