import { useEffect, useEffectEvent, useState } from 'react'

interface FieldText {
  value?: string
  /** Debounce time of `onInputChange`, in milliseconds. */
  debounce?: number
  onInputChange?: (text: string) => void
}

/** The text of a field, with a debounced `onInputChange`. */
export function useFieldText({ value, debounce, onInputChange }: FieldText) {
  const [typed, setTyped] = useState(value ?? '')
  const [waiting, setWaiting] = useState<{ text: string }>()
  const [lastValue, setLastValue] = useState(value)
  const [reported, setReported] = useState(value)
  /** Phone keyboards keep a word open while it is typed. They would add it once more to a text that replaces it. */
  const [isWordOpen, setIsWordOpen] = useState(false)

  if (value !== lastValue) {
    setLastValue(value)
    // When the caller passes a reported text back as `value`, it must not overwrite what was typed since.
    if (value !== reported) {
      setReported(value)
      if (!isWordOpen) {
        setTyped(value ?? '')
        setWaiting(undefined)
      }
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
    text: debounce || value === undefined || isWordOpen ? typed : value,
    change: (text: string) => {
      setTyped(text)
      if (debounce) setWaiting({ text })
      else report(text)
    },
    onCompositionStart: () => setIsWordOpen(true),
    onCompositionEnd: () => setIsWordOpen(false),
    clear: () => {
      // Browsers don't tell the end of a word that is emptied.
      setIsWordOpen(false)
      setTyped('')
      report('')
    },
  }
}
