import { type ReactNode, useEffect, useRef } from 'react'
import { announce } from '../announce'

/** Announces changes of a text to screen readers, but not its initial value, which they read with the page. */
export function useAnnouncement(text: ReactNode) {
  const last = useRef(text)
  useEffect(() => {
    if (text && typeof text === 'string' && text !== last.current) announce(text)
    last.current = text
  }, [text])
}
