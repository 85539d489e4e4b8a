import { parseTime } from '@/components/molecules/TimePicker/timeOfDay'

/** The full minute that a pick makes of a date: a day keeps the time, "HH:mm" keeps the day, an empty time both. */
export function applyPick(date: Date, picked: Date | string) {
  const changed = new Date(date)
  changed.setSeconds(0)
  if (picked instanceof Date) {
    changed.setFullYear(picked.getFullYear(), picked.getMonth(), picked.getDate())
  } else if (picked) {
    const { hours, minutes } = parseTime(picked)
    changed.setHours(hours, minutes)
  }
  return changed
}
