import { useState } from 'react'
import type { Event } from '../../types/event'

const noEvents: Event[] = []

/** The site's events from the last answer that contained any. */
export function useLastEvents(siteId: string, answer = noEvents) {
  const [last, setLast] = useState({ siteId, events: answer })
  const isOutdated = siteId !== last.siteId || (answer.length > 0 && answer !== last.events)
  if (isOutdated) setLast({ siteId, events: answer })
  return isOutdated ? answer : last.events
}
