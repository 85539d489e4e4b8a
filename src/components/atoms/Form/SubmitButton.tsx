import { useEffect, useId, useRef, useState } from 'react'
import { Button, type ButtonProps } from '@/components/atoms/Button/Button'
import { useLabel } from '@/helpers/hooks/useLabel'
import { describeGaps } from './describeGaps'

/** Sends a form. While it is disabled, screen readers say what the form still needs. */
export function SubmitButton(props: ButtonProps) {
  const { disabled } = props
  const label = useLabel()
  const id = useId()
  const description = useRef<HTMLSpanElement>(null)
  const [gaps, setGaps] = useState('')

  useEffect(() => {
    const page = description.current?.closest('[role=dialog], main')
    if (!disabled || !page) return undefined
    const look = () => setGaps(describeGaps(page, label))
    look()
    // The form judges a change only after its event.
    const lookAgain = () => setTimeout(look)
    const watch = new AbortController()
    for (const event of ['input', 'focusin'])
      document.addEventListener(event, lookAgain, { signal: watch.signal })
    return () => watch.abort()
  }, [disabled, label])

  return (
    <>
      <Button {...props} aria-describedby={disabled ? id : undefined} />
      {/* A label, as texts on a page stand there once. */}
      <span ref={description} id={id} hidden aria-label={gaps} />
    </>
  )
}
// Bars of buttons dress it like any other.
SubmitButton.displayName = Button.displayName
