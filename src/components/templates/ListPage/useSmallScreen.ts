/*
 * Re-renders its users when the `SMALL_SCREEN` media query starts or stops matching, with
 * `isSmallScreen` supplying the current answer.
 */
import { useSyncExternalStore } from 'react'
import { isSmallScreen, SMALL_SCREEN } from '@/helpers/isSmallScreen'

function listen(onChange: () => void) {
  const query = window.matchMedia(SMALL_SCREEN)
  query.addEventListener('change', onChange)
  return () => query.removeEventListener('change', onChange)
}

export const useSmallScreen = () => useSyncExternalStore(listen, isSmallScreen)
