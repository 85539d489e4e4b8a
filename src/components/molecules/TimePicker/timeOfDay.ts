import { twoDigits } from '@/helpers/dateTime'

export interface TimeOfDay {
  hours: number
  minutes: number
}

const clamp = (value: number, min: number, max: number) => Math.min(Math.max(value, min), max)

/** Reads "HH:mm"; a missing part counts as 0. */
export function parseTime(text: string): TimeOfDay {
  const [hours, minutes] = text.split(':').map(part => Number.parseInt(part, 10))
  return { hours: hours || 0, minutes: minutes || 0 }
}

export const formatTimeOfDay = ({ hours, minutes }: TimeOfDay) => `${twoDigits(hours)}:${twoDigits(minutes)}`

/** The lowest minute of an hour: that of the earliest time in its hour, 0 in later ones. */
export const minuteFloor = (hours: number, earliest: TimeOfDay) =>
  hours === earliest.hours ? earliest.minutes : 0

export function fitTime(time: TimeOfDay, earliest: TimeOfDay): TimeOfDay {
  const hours = clamp(time.hours, earliest.hours, 23)
  return { hours, minutes: clamp(time.minutes, minuteFloor(hours, earliest), 59) }
}
