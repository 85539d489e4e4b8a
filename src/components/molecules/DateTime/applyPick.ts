import { parseTime } from '@/components/molecules/TimePicker/timeOfDay'

/**
 * Applies a picked day or "HH:mm" to a date and sets its seconds to 0. A day keeps the time, a time keeps the day, and
 * an empty time changes neither.
 */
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
