import { useEffect, useId, useRef, useState } from 'react'
import { Button, type ButtonProps } from '@/components/atoms/Button/Button'
import { useLabel } from '@/helpers/hooks/useLabel'
import { describeGaps } from './describeGaps'

/** The submit button of a form. While it is disabled, its accessible description lists what is missing or invalid. */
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
    // The form validates only after the event.
    const lookAgain = () => setTimeout(look)
    const watch = new AbortController()
    for (const event of ['input', 'focusin'])
      document.addEventListener(event, lookAgain, { signal: watch.signal })
    return () => watch.abort()
  }, [disabled, label])

  return (
    <>
      <Button {...props} aria-describedby={disabled ? id : undefined} />
      {/* In an `aria-label`, because the page's text would otherwise contain the fields' messages twice. */}
      <span ref={description} id={id} hidden aria-label={gaps} />
    </>
  )
}
// `ActionsBar` recognises buttons by this name.
SubmitButton.displayName = Button.displayName
