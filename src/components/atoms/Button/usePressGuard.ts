import { useEffect, useRef } from 'react'
import { findFormRun, useSingleRun } from '@/helpers/hooks/useSingleRun'
import type { ButtonProps } from './Button'

interface PressGuardProps extends Pick<ButtonProps, 'onClick' | 'loading'> {
  isRefused: boolean
}

/**
 * Ignores presses while the last one is still being handled, so that nothing is sent twice: until the promise that
 * `onClick` returned settles, and until the `loading` state that it caused ends.
 */
export function usePressGuard({ isRefused, loading, onClick }: PressGuardProps) {
  const ownRun = useSingleRun()
  const isPressed = useRef(false)

  useEffect(() => {
    if (!loading) isPressed.current = false
  }, [loading])

  const getRun = () => findFormRun(onClick) ?? ownRun
  const takesPress = () => !isRefused && !getRun().isRunning() && !(loading && isPressed.current)

  const press = (handle: () => unknown) => {
    if (!takesPress()) return
    isPressed.current = true
    getRun().run(handle)
  }

  return { takesPress, press }
}
