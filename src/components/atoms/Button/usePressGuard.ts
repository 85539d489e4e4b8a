import { useEffect, useRef } from 'react'
import { useSingleRun } from '@/helpers/hooks/useSingleRun'

/**
 * Lets a press through unless the button's last one is still being answered, so that nothing is sent twice:
 * until the promise that its handler returned settles, and until the loading state that it set off ends.
 */
export function usePressGuard(isRefused: boolean, isLoading: boolean) {
  const { isRunning, run } = useSingleRun()
  const isPressed = useRef(false)

  useEffect(() => {
    if (!isLoading) isPressed.current = false
  }, [isLoading])

  const takesPress = () => !isRefused && !isRunning() && !(isLoading && isPressed.current)

  const press = (handle: () => unknown) => {
    if (!takesPress()) return
    isPressed.current = true
    run(handle)
  }

  return { takesPress, press }
}
