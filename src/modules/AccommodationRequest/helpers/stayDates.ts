import { applyPick } from '@/components/molecules/DateTime/applyPick'
import { addDays, toLocalDate } from '@/helpers/dateTime'
import type { StayDates } from '../types/requestForm'

export const dateTypeValues = { arrival: 'arrival', departure: 'departure' } as const
export type DateTypeValue = (typeof dateTypeValues)[keyof typeof dateTypeValues]

export const getTomorrowDate = (date = new Date()) => addDays(date, 1)

export const getDateWithoutTime = (date: Date) => toLocalDate(date)

const isSameDay = (date: Date, other: Date) =>
  getDateWithoutTime(date).getTime() === getDateWithoutTime(other).getTime()

function getNoonAfter(arrival: Date) {
  const departure = getTomorrowDate(arrival)
  departure.setHours(12, 0, 0)
  return departure
}

/** A stay that begins now and ends tomorrow at noon. */
export const getNextNight = (now = new Date()): StayDates => ({
  arrivalDate: now,
  departureDate: getNoonAfter(now),
})

/** The earliest that a user can pick now. */
export function getEarliest({ arrivalDate }: StayDates) {
  const now = new Date()
  return {
    arrivalDay: now,
    /** Only its time of day counts. */
    arrivalTime: isSameDay(arrivalDate, now) ? now : getDateWithoutTime(now),
    departureDay: getTomorrowDate(arrivalDate),
  }
}

/** Moves one end of the stay. An arrival today is not before now, and takes a departure that it passes along. */
export function changeStay(
  { arrivalDate, departureDate }: StayDates,
  type: DateTypeValue,
  picked: Date | string,
): StayDates {
  if (type === dateTypeValues.departure)
    return { arrivalDate, departureDate: applyPick(departureDate, picked) }

  const now = new Date()
  const moved = applyPick(arrivalDate, picked)
  const isOverToday = picked instanceof Date && isSameDay(moved, now) && moved < now
  const arrival = isOverToday ? now : moved
  const staysOvernight = getDateWithoutTime(arrival) < getDateWithoutTime(departureDate)
  return { arrivalDate: arrival, departureDate: staysOvernight ? departureDate : getNoonAfter(arrival) }
}

/** What was entered yesterday is not asked for in the past, though the form stayed open overnight. */
export const fromTodayOn = (stay: StayDates) =>
  stay.arrivalDate < getDateWithoutTime(new Date())
    ? changeStay(stay, dateTypeValues.arrival, new Date())
    : stay
