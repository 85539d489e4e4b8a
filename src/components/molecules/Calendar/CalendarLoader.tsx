import { Loader } from '@/components/atoms/Loader/Loader'
import styles from './CalendarLoader.module.css'

/** Takes the place of a month while the control is fetched; a short wait goes by without it. */
export const CalendarLoader = () => (
  <div className={styles.month}>
    <Loader />
  </div>
)
