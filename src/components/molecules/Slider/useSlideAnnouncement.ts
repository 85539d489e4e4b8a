import { useEffect, useRef } from 'react'
import { announce } from '@/helpers/announce'

/** Tells screen readers the headings of the slides that the carousel has moved to. Returns the ref of its track. */
export function useSlideAnnouncement(index: number) {
  const track = useRef<HTMLDivElement>(null)
  const lastIndex = useRef(index)
  useEffect(() => {
    if (index === lastIndex.current) return
    lastIndex.current = index
    const headings = track.current?.querySelectorAll(':scope > :not([inert]) h2') ?? []
    announce([...headings].map(({ textContent }) => textContent).join(', '))
  }, [index])
  return track
}
