import { useSyncExternalStore } from 'react'
import { MINUTE } from '@/config/constants'
import { toIsoDateString } from '@/helpers/dateTime'

const readToday = () => toIsoDateString(new Date())

/** Checks regularly, because a timer until midnight would be late on a device that has slept. */
function watchClock(onTick: () => void) {
  const timer = setInterval(onTick, MINUTE)
  document.addEventListener('visibilitychange', onTick)
  return () => {
    clearInterval(timer)
    document.removeEventListener('visibilitychange', onTick)
  }
}

/** The current day, such as "2024-08-05". Components render again when the day changes. */
export const useToday = () => useSyncExternalStore(watchClock, readToday)
