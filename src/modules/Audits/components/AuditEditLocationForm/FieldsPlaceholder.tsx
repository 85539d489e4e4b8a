/*
 * Stands in for the location form until its survey is there, with one pair of skeletons for each
 * of the three fields.
 */
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { Card } from '@/components/molecules/Card/Card'
import styles from '../FormFields/fields.module.css'

export const FieldsPlaceholder = () => (
  <Card>
    <div className={styles.fields} aria-busy data-testid="place-loading">
      {['location', 'asset', 'asset name'].map(field => (
        <div key={field} className={styles.placeholder}>
          <Skeleton width="40%" />
          <Skeleton />
        </div>
      ))}
    </div>
  </Card>
)
