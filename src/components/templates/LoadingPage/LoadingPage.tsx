import { memo } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './LoadingPage.module.css'

interface LoadingPageProps {
  srLoadingText?: string
  'data-testid'?: string
}

/** A spinner in the middle of the window while a page is on its way. */
export const LoadingPage = memo(function LoadingPage({
  srLoadingText,
  'data-testid': testId,
}: LoadingPageProps) {
  const label = useLabel()
  return (
    <div className={classNames(styles.loadingPage, 'loading')} aria-live="polite" data-testid={testId}>
      <span className="sr-only">{srLoadingText ?? label('Ref: Loading page content, please wait')}</span>
      <Loader data-testid="loading-page" />
    </div>
  )
})
