import { useEffect, useEffectEvent, useState } from 'react'

interface FieldText {
  value?: string
  /** Milliseconds of quiet before a change is reported. */
  debounce?: number
  onInputChange?: (text: string) => void
}

/** The text that a field shows, and when its caller hears of it. */
export function useFieldText({ value, debounce, onInputChange }: FieldText) {
  const [typed, setTyped] = useState(value ?? '')
  const [waiting, setWaiting] = useState<{ text: string }>()
  const [lastValue, setLastValue] = useState(value)
  const [reported, setReported] = useState(value)

  if (value !== lastValue) {
    setLastValue(value)
    // A report that comes back as the new value must not undo what was typed since.
    if (value !== reported) {
      setReported(value)
      setTyped(value ?? '')
      setWaiting(undefined)
    }
  }

  const report = (text: string) => {
    setReported(text)
    setWaiting(undefined)
    onInputChange?.(text)
  }

  const reportWaiting = useEffectEvent(report)
  useEffect(() => {
    if (!waiting) return undefined
    const timer = setTimeout(() => reportWaiting(waiting.text), debounce)
    return () => clearTimeout(timer)
  }, [waiting, debounce])

  return {
    text: debounce || value === undefined ? typed : value,
    change: (text: string) => {
      setTyped(text)
      if (debounce) setWaiting({ text })
      else report(text)
    },
    clear: () => {
      setTyped('')
      report('')
    },
  }
}
