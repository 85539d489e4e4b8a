import { useEffect, useRef } from 'react'

/**
 * Lets a press through unless the button's last one is still being answered, so that nothing is sent twice:
 * until the promise that its handler returned settles, and until the loading state that it set off ends.
 */
export function usePressGuard(isRefused: boolean, isLoading: boolean) {
  const isPressed = useRef(false)
  const isAnswering = useRef(false)

  useEffect(() => {
    if (!isLoading) isPressed.current = false
  }, [isLoading])

  const takesPress = () => !isRefused && !isAnswering.current && !(isLoading && isPressed.current)

  const press = (handle: () => unknown) => {
    if (!takesPress()) return
    isPressed.current = true
    const answer = handle()
    if (!(answer instanceof Promise)) return
    isAnswering.current = true
    answer.finally(() => {
      isAnswering.current = false
    })
  }

  return { takesPress, press }
}
