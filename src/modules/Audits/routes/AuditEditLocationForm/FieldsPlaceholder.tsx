/*
 * Fills the location page with grey shapes while the survey loads, in the same two columns as the
 * form, so that little moves when it arrives.
 */
import { AuditFormIllustration } from '@/assets/illustrations/AuditFormIllustration'
import { Skeleton } from '@/components/atoms/Skeleton/Skeleton'
import { Card } from '@/components/molecules/Card/Card'
import { Column } from '@/components/templates/Column/Column'
import { Container } from '@/components/templates/Container/Container'
import styles from '../../components/FormFields/fields.module.css'

/**
 * The names in the array serve only as keys. `aria-busy` tells assistive technology that the
 * content is still loading.
 */
export const FieldsPlaceholder = () => (
  <Container>
    <Column.Main>
      <Card>
        <div className={styles.fields} aria-busy>
          {['location', 'asset', 'asset name'].map(field => (
            <div key={field} className={styles.placeholder}>
              <Skeleton width="40%" />
              <Skeleton />
            </div>
          ))}
        </div>
      </Card>
    </Column.Main>
    <Column.Complementary>
      <AuditFormIllustration />
    </Column.Complementary>
  </Container>
)
