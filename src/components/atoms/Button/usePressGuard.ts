import { useEffect, useRef } from 'react'
import { findFormRun, useSingleRun } from '@/helpers/hooks/useSingleRun'
import type { ButtonProps } from './Button'

interface PressGuardProps extends Pick<ButtonProps, 'onClick' | 'loading'> {
  isRefused: boolean
}

/**
 * Lets a press through unless the button's last one is still being answered, so that nothing is sent twice:
 * until the promise that its handler returned settles, and until the loading state that it set off ends.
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
