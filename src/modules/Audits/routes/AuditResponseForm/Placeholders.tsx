import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { Card } from '@/components/molecules/Card/Card'
import styles from './AuditResponseForm.module.css'

export const TitleSkeleton = () => (
  <div className={styles.lines} aria-busy>
    <Skeleton width="25%" />
    <Skeleton width="50%" />
    <Skeleton width="50%" />
  </div>
)

/**
 * Ten cards, whatever the real number of questions. The list never changes order, so the index
 * will do as key.
 */
export const QuestionsSkeleton = () => (
  <div className={styles.questions} aria-busy data-testid="questions-loading">
    {Array.from({ length: 10 }, (_, index) => (
      <Card key={index}>
        <div className={styles.lines}>
          <Skeleton width="60%" />
          <Skeleton width="30%" />
          <Skeleton width="30%" />
          <Skeleton width="30%" />
        </div>
      </Card>
    ))}
  </div>
)
