/*
 * Fills the list with ten rows of two grey bars while the contacts are awaited. The rows use the
 * style sheet of the real contacts, and aria-busy marks the list as loading.
 */
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { Card } from '@/components/molecules/Card/Card'
import { classNames } from '@/helpers/classNames'
import styles from './ContactItem.module.css'

const COUNT = 10

export const ContactPlaceholders = () => (
  <Card>
    <ul aria-busy>
      {Array.from({ length: COUNT }, (_, index) => (
        <li key={index} className={classNames(styles.contact, styles.awaited)}>
          <Skeleton width="40%" />
          <Skeleton width="75%" />
        </li>
      ))}
    </ul>
  </Card>
)
