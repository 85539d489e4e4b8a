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

/** The earliest dates that can be picked. */
export function getEarliest({ arrivalDate }: StayDates) {
  const now = new Date()
  return {
    arrivalDay: now,
    /** Only its time of day counts. */
    arrivalTime: isSameDay(arrivalDate, now) ? now : getDateWithoutTime(now),
    departureDay: getTomorrowDate(arrivalDate),
  }
}

/**
 * Changes the arrival or the departure. An arrival earlier today becomes now. A departure that is not on a
 * later day than the arrival moves to the next day at noon.
 */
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

/** Moves a stay that would begin before today, because the form was left open overnight, to now. */
export const fromTodayOn = (stay: StayDates) =>
  stay.arrivalDate < getDateWithoutTime(new Date())
    ? changeStay(stay, dateTypeValues.arrival, new Date())
    : stay
