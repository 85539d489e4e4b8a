import { useEffect, useEffectEvent, useRef } from 'react'
import { Loader } from '@/components/atoms/Loader/Loader'
import styles from './ContentList.module.css'

interface InfiniteScrollProps {
  /** Called when the user scrolls near the end of the list. */
  onReached: () => void
  /** Whether further items have loaded; a spinner shows until they are rendered. */
  hasMore: boolean
}

export function InfiniteScroll({ onReached, hasMore }: InfiniteScrollProps) {
  const end = useRef<HTMLDivElement>(null)
  const reach = useEffectEvent(onReached)

  useEffect(() => {
    const observer = new IntersectionObserver(entries => {
      if (entries.some(entry => entry.isIntersecting)) reach()
    })
    if (end.current) observer.observe(end.current)
    return () => observer.disconnect()
  }, [])

  return (
    <>
      <div ref={end} className={styles.nearEnd} />
      {hasMore && (
        <div className={styles.loader}>
          <Loader />
        </div>
      )}
    </>
  )
}
