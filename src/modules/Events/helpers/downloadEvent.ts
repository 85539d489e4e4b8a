/*
 * Turns one day of an event into a calendar entry and hands it to the native bridge, with a link
 * to the event's page in the notes.
 */
import { addDays } from '@/helpers/dateTime'
import type { Label } from '@/helpers/hooks/useLabel'
import { getPublicAddress } from '@/helpers/misc/urls'
import { bridge } from '@/native'
import { getEventDetailsLink } from '../frontDoor'
import type { EventDetails } from '../types/event'
import { getTimesOn } from './eventTimes'

/** Adds one day of the event to the user's calendar. */
export async function downloadEvent(event: EventDetails, day: string, label: Label) {
  const { id, name, description, location, preferences } = event
  // Both times fall on `day`. A missing end becomes the start, so the entry has no length.
  const { start, end = start } = getTimesOn(day, event)
  // `useCalendarExport` catches this and shows a message.
  if (!start || !end) throw new Error('Nobody knows when the event begins')

  const url = getPublicAddress(getEventDetailsLink(id))
  await bridge.addToCalendar({
    id: `${id}-${day}`,
    title: name,
    location,
    notes: `${description}\n${label('See online:', { end: 'whitespace' })}${url}`,
    url,
    categories: preferences.flatMap(preference => preference.name || []),
    start,
    // An event may end after midnight.
    end: end < start ? addDays(end, 1) : end,
  })
}
