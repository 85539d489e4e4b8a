import { useState } from 'react'
import { isDeepEqual } from '../isDeepEqual'

/** A local state that is reset whenever the content of the given value changes. */
export function useSyncedState<Value>(value: Value) {
  const [state, setState] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  if (!isDeepEqual(value, lastValue)) {
    setLastValue(value)
    setState(value)
  }
  return [state, setState] as const
}
