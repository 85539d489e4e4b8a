import { useSyncExternalStore } from 'react'
import { MINUTE } from '@/config/constants'
import { toIsoDateString } from '@/helpers/dateTime'

const readToday = () => toIsoDateString(new Date())

/** A timer set for midnight would be late on a device that slept. */
function watchClock(onTick: () => void) {
  const timer = setInterval(onTick, MINUTE)
  document.addEventListener('visibilitychange', onTick)
  return () => {
    clearInterval(timer)
    document.removeEventListener('visibilitychange', onTick)
  }
}

/** The current day, "2024-08-05"; a screen that stays open overnight is drawn anew with the next one. */
export const useToday = () => useSyncExternalStore(watchClock, readToday)
