import { useState } from 'react'
import { isDeepEqual } from '../isDeepEqual'

/** A local state that starts over whenever the given value changes in content. */
export function useSyncedState<Value>(value: Value) {
  const [state, setState] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  if (!isDeepEqual(value, lastValue)) {
    setLastValue(value)
    setState(value)
  }
  return [state, setState] as const
}
