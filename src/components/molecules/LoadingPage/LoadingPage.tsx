import { memo, useEffect, useState } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './LoadingPage.module.css'

/**
 * The delay of the announcement for screen readers. Short waits need none, and a live region has to exist before its
 * text changes.
 */
const ANNOUNCEMENT_DELAY = 500

interface LoadingPageProps {
  srLoadingText?: string
  'data-testid'?: string
}

/** A spinner in the middle of the window, for pages that are loading. */
export const LoadingPage = memo(function LoadingPage({
  srLoadingText,
  'data-testid': testId,
}: LoadingPageProps) {
  const label = useLabel()
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), ANNOUNCEMENT_DELAY)
    return () => clearTimeout(timer)
  }, [])
  return (
    <div className={classNames(styles.loadingPage, 'loading')} aria-live="polite" data-testid={testId}>
      <span className="sr-only">
        {isLong && (srLoadingText ?? label('Ref: Loading page content, please wait'))}
      </span>
      <Loader data-testid="loading-page" />
    </div>
  )
})
