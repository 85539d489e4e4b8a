/*
 * Keeps a boolean that returns to `initial` whenever that argument changes, with actions that stay
 * the same between renders.
 */
import { useMemo } from 'react'
import { useSyncedState } from './useSyncedState'

export function useToggle(initial = false) {
  const [state, setState] = useSyncedState(initial)
  const actions = useMemo(
    () => ({
      toggle: () => setState(current => !current),
      toggleOff: () => setState(false),
      toggleOn: () => setState(true),
    }),
    [setState],
  )
  return { state, ...actions }
}
