import { type ReactNode, useEffect, useRef } from 'react'
import { announce } from '../announce'

/** Tells those who listen a text that comes or changes before the others' eyes; what is there at first they read. */
export function useAnnouncement(text: ReactNode) {
  const last = useRef(text)
  useEffect(() => {
    if (text && typeof text === 'string' && text !== last.current) announce(text)
    last.current = text
  }, [text])
}
