/*
 * Checks calendar files by parsing them with ical.js and comparing the event with the entry that
 * went in. Both tests use `read`, which decodes the file and takes out its event.
 */
import ICAL from 'ical.js'
import { expect, test } from 'vitest'
import { createCalendarFile } from './calendarFile'

/**
 * The semicolon, commas, backslashes and line break have a meaning of their own in iCalendar text,
 * so they read back correctly only if they were escaped.
 */
const entry = {
  id: 'event-2-2022-11-28',
  title: 'Yoga; at noon, for all',
  location: 'C:\\Garden, floor 2',
  notes: 'Bring a towel.\r\nSee online: https://example.com/events/event-2/details',
  url: 'https://example.com/events/event-2/details',
  categories: ['Sport, outside', 'Health'],
  start: new Date(2022, 10, 28, 14, 6),
  end: new Date(2022, 10, 28, 19, 6),
}

const read = async (file: Blob) => {
  // Decoding drops the byte order mark, which is why the first test looks for it in the raw bytes.
  const text = new TextDecoder().decode(await file.arrayBuffer())
  return { text, event: new ICAL.Component(ICAL.parse(text)).getFirstSubcomponent('vevent')! }
}

test('a calendar reads back what was written, at the same time of day in every zone', async () => {
  const file = createCalendarFile(entry)
  expect([...new Uint8Array(await file.slice(0, 3).arrayBuffer())]).toEqual([0xef, 0xbb, 0xbf])

  const { event } = await read(file)
  const { summary, location, description, startDate, duration } = new ICAL.Event(event)
  expect([summary, location]).toEqual([entry.title, entry.location])
  expect(description).toBe(entry.notes.replace('\r', ''))
  expect([startDate.toString(), startDate.zone]).toEqual(['2022-11-28T14:06:00', ICAL.Timezone.localTimezone])
  // From 14:06 to 19:06 is five hours, written as `PT300M`.
  expect(duration.toSeconds()).toBe(300 * 60)
  expect(event.getFirstProperty('categories')?.getValues()).toEqual(entry.categories)
  expect(event.getFirstPropertyValue('url')).toBe(entry.url)
})

test('long lines are folded between characters', async () => {
  // Characters of one, two and four bytes make the 75-byte limit fall inside a character on some
  // lines. The vertical tab is a control character, which the file replaces with a space.
  const notes = `${'Größe 🎉 '.repeat(40)}\u000B${'ü'.repeat(80)}`
  const { text, event } = await read(createCalendarFile({ ...entry, notes, categories: [] }))
  const lines = text.split('\r\n').map(line => new TextEncoder().encode(line).length)
  expect(Math.max(...lines)).toBeLessThanOrEqual(75)
  expect(new ICAL.Event(event).description).toBe(notes.replace('\u000B', ' '))
})
