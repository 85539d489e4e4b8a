import { memo, useEffect, useState } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import { classNames } from '@/helpers/classNames'
import { useLabel } from '@/helpers/hooks/useLabel'
import styles from './LoadingPage.module.css'

/** Until then nobody needs to hear of the wait, and the region has become one that is listened to. */
const NOTICEABLE_WAIT = 500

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
  const [isLong, setIsLong] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), NOTICEABLE_WAIT)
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
