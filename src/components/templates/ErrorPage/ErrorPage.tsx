/*
 * Composes the page for a failed flow from `SimplePage` and `ResultColumns`, without a back link
 * or navigation bar.
 */
import type { ReactNode } from 'react'
import { DefaultFailIllustration } from '@/assets/illustrations/DefaultFailIllustration'
import { ErrorPageIllustration } from '@/assets/illustrations/ErrorPageIllustration'
import { ResultColumns } from '../ResultColumns/ResultColumns'
import { RESULT_HEADING } from '../ResultColumns/ResultHeading'
import { SimplePage } from '../SimplePage/SimplePage'
import styles from './ErrorPage.module.css'

/** The last page of a flow that has failed. */
export function ErrorPage({ title, children }: { title?: string; children?: ReactNode }) {
  // `DefaultPage` treats a page with this heading id as a notice, which may take the focus even
  // when it is the first page of the visit.
  return (
    <SimplePage headingId={RESULT_HEADING} title={title} hasBackLink={false} withNavBar={false}>
      <ResultColumns illustration={<DefaultFailIllustration />}>
        <ErrorPageIllustration className={styles.narrowOnly} />
        {children}
      </ResultColumns>
    </SimplePage>
  )
}
