import { useEffect, useId, useRef, useState } from 'react'
import { Button, type ButtonProps } from '@/components/atoms/Button/Button'
import { useLabel } from '@/helpers/hooks/useLabel'
import { describeGaps, focusGap } from './describeGaps'

interface SubmitButtonProps extends ButtonProps {
  /** Called when the button is pressed while it is disabled. The user is then led to what is missing or invalid. */
  onRefused?: () => void
}

const findPage = (element: Element | null) => element?.closest('[role=dialog], main')

/** The submit button of a form. While it is disabled, its accessible description lists what is missing or invalid. */
export function SubmitButton({ onRefused, ...props }: SubmitButtonProps) {
  const { disabled } = props
  const label = useLabel()
  const id = useId()
  const description = useRef<HTMLSpanElement>(null)
  const [gaps, setGaps] = useState('')

  useEffect(() => {
    const page = findPage(description.current)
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

  function refuse() {
    onRefused?.()
    const page = findPage(description.current)
    if (page) focusGap(page, label)
  }

  return (
    <>
      <Button
        {...props}
        {...(disabled && onRefused && { isClickDisabled: true, onClick: refuse })}
        aria-describedby={disabled ? id : undefined}
      />
      {/* In an `aria-label`, because the page's text would otherwise contain the fields' messages twice. */}
      <span ref={description} id={id} hidden aria-label={gaps} />
    </>
  )
}
// `ActionsBar` recognises buttons by this name.
SubmitButton.displayName = Button.displayName
